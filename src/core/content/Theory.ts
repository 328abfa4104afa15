import { modifyHtmlSpaces } from '#/core/utilities/modifyHtmlSpaces';
import type { TheoryRecord } from '#contract/problem';
import { Category } from './Category';
import { File } from './File';
import { fill } from './fill';

/** A hint: a short explanation with a picture, perhaps spoken. */
export class Theory {
  id = 0;
  name = '';
  body = '';
  category: Category;
  emoji = '';
  image: File | null;
  isCommon = false;
  settings = { imagePlacement: 'image-bottom' };
  status = 0;
  technicalName = '';
  weight = 0;
  narration?: TheoryRecord['narration'];
  audio?: TheoryRecord['audio'];

  constructor({ category, image, ...record }: Partial<TheoryRecord>) {
    this.category = new Category(category);
    this.image = image ? new File(image) : null;
    fill(this, record);
    this.body = modifyHtmlSpaces(this.body);
  }
}
