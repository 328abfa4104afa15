import type { FileRecord } from '#contract/file';
import { BOX_STATE, type BoxStateProps } from './boxState';
import { File } from './File';
import { fill } from './fill';
import { Problem, type ProblemInput } from './Problem';

type BlockInput = Partial<Omit<Block, 'problems' | 'preview' | 'customResultImage'>> & {
  problems?: (ProblemInput | Problem)[];
  preview?: FileRecord;
  customResultImage?: FileRecord;
};

/** A row of problems that the child solves in one go. */
export class Block {
  static readonly BOX_STATE = BOX_STATE;

  id?: number;
  /** Placeholders (`isLoaded` false) at first; each is replaced when its problem is ready. */
  problems: Problem[];
  problemPromises: Record<number, Promise<Problem>> = {};
  preview: File | null;
  customResultImage: File | null;
  boxState: BoxStateProps = BOX_STATE.UNAVAILABLE;
  targetLessonId = 0;
  categoryId = 0;
  complexity = 0;
  level = 0;
  name = '';
  levelWeight = 0;
  customResultText = '';
  customResultButtonText = '';
  completed = false;
  skipped = false;
  isAvailable = false;
  index = 0;
  isProcessed = false;
  shouldChangeState = false;
  isAdditional = false;
  hasMistakes = false;
  mistakeProblemIds: number[] = [];

  constructor({ problems = [], preview, customResultImage, ...record }: BlockInput) {
    this.problems = problems.map(problem => (problem instanceof Problem ? problem : new Problem(problem)));
    this.preview = preview ? new File(preview) : null;
    this.customResultImage = customResultImage ? new File(customResultImage) : null;
    fill(this, record);
  }

  isCompleted(): boolean {
    return this.completed;
  }

  isSkipped(): boolean {
    return this.skipped;
  }

  isCompletedState(): boolean {
    return this.completed || this.skipped;
  }
}
