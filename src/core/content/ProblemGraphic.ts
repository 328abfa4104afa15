import { modifyUrl } from '#/core/http/modifyUrl';
import type { GraphicContent, GraphicDecorator } from '#contract/graphic';
import type { ProblemGraphicRecord } from '#contract/problem';
import { fill } from './fill';

/** The drawing of a problem that the problem page makes playable. */
export class ProblemGraphic {
  id = 0;
  fileKey = '';
  nodeId = '';
  texts: Record<string, string> = {};
  /** Address from which `content` is loaded. */
  url = '';
  content: GraphicContent | null = null;

  constructor(record: Partial<ProblemGraphicRecord>) {
    fill(this, record);
    if (this.url) this.url = modifyUrl(this.url);
  }

  /** Whether the child chooses a part from a list of pictures, which needs room below the graphic. */
  hasVariantsList(): boolean {
    return this.hasDecorator(({ name, options }) => name === 'Replaceable' && options.method === 'list');
  }

  /** Whether the child types digits into a part. */
  hasInputList(): boolean {
    return this.hasDecorator(({ name }) => name === 'Inputable');
  }

  private hasDecorator(test: (decorator: GraphicDecorator) => boolean): boolean {
    return this.content?.items.some(({ decorators }) => decorators.some(test)) ?? false;
  }
}
