import type { NarrationRecord } from '#contract/problem';
import { fill } from './fill';

/** A spoken text. */
export class Narration {
  id = 0;
  /** Addresses; the first one is played. */
  audio: string[] = [];
  itemId = 0;
  itemType = '';
  locale = '';
  ssml = '';

  constructor(record: Partial<NarrationRecord>) {
    fill(this, record);
  }

  /** The version of the sound file, which its address carries. */
  static getHash(address = ''): string | undefined {
    return /(?:mp3|ogg)\?h=(.*)$/s.exec(address)?.[1];
  }

  /** Name of the copy kept on the device. A sound without a version shares one name for all its versions. */
  static getLocalFileName(id: number, hash = ''): string {
    return `${id}-${hash}.mp3`;
  }

  get hash(): string | undefined {
    return Narration.getHash(this.audio[0]);
  }

  getLocalFileName(): string {
    return Narration.getLocalFileName(this.id, this.hash);
  }
}
