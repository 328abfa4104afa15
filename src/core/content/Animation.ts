import { appParts } from '#/core/appParts';
import type { AnimationRecord } from '#contract/problem';
import { File } from './File';
import { fill } from './fill';

/** A reward animation: a short video with a preview picture, perhaps kept on the device. */
export class Animation extends File {
  opened = false;
  weight = 0;
  localImagePath = '';
  localVideoPath = '';
  /** Content id, reported when the child has watched the animation. */
  encodedId?: string;
  file?: File;

  constructor(record: AnimationRecord) {
    super(record as object);
    fill(this, record);
    if (record.file) this.file = new File(record.file);
    const packed = appParts.rewardClips[record.id];
    if (packed) {
      this.localImagePath = packed.previewUrl;
      this.localVideoPath = packed.url;
    }
  }
}
