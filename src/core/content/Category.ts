import type { CategoryRecord } from '#contract/problem';
import { File } from './File';
import { fill } from './fill';

/** A kind of puzzles. */
export class Category {
  color = '';
  icon = 0;
  id = 0;
  isEnabled = false;
  isNew = false;
  isMixedCourse = false;
  name = '';
  weight = 0;
  progress = 0;
  totalCompleted = 0;
  totalMistakes = 0;
  totalGiveUp = 0;
  totalProblems = 0;
  isComingSoon = false;
  preview?: File;
  view?: { courseImage?: File };
  childCategories?: Category[];
  /** The category above this one. */
  category?: Category;

  constructor(record?: Partial<CategoryRecord & { category: CategoryRecord }>) {
    if (!record) return;
    fill(this, record);
    if (record.preview) this.preview = new File(record.preview);
    if (record.view) {
      this.view = { ...record.view, courseImage: record.view.courseImage && new File(record.view.courseImage) };
    }
    if (record.childCategories) this.childCategories = record.childCategories.map(child => new Category(child));
    if (record.category) this.category = new Category(record.category);
  }
}
