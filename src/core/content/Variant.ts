import type { VariantRecord } from '#contract/problem';
import { cachedFile } from './cachedFile';
import type { File } from './File';
import { fill } from './fill';

/** One answer card of a problem. */
export class Variant {
  id = 0;
  content: string | null = null;
  image: File | null = null;
  backgroundColor = '';
  isRight?: boolean;
  /** Look of a card of a hand-built scene. */
  style?: object;

  constructor(record: Partial<VariantRecord>) {
    fill(this, record);
    if (record.image) this.image = cachedFile(record.image, 'variant');
    if (this.content) this.content = this.content.replace(/<[^>]*>?/g, '').replaceAll('&nbsp;', '');
  }
}
