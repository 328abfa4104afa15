import type { BlockProgressRecord } from '#contract/exercise';
import { fill } from './fill';
import type { Passing } from './Passing';

/** The child's progress through one block. */
export class BlockProgress {
  /** Sent with every answer of the block. */
  id?: number;
  amountOfMistakes = 0;
  /** The block was completed before this visit: answers count no more. */
  finished = false;
  problems: BlockProgressRecord['problems'] = {};

  constructor(record: Partial<BlockProgressRecord>) {
    fill(this, record);
  }

  applyPassing(problemId: number, passing: Passing): void {
    if (this.finished) return;
    const entry = this.problems[problemId] ?? { problemId, amountOfMistakes: 0, stars: 0, isFinal: false };
    if (entry.isFinal) return;
    const next = passing.isCorrect
      ? { ...entry, isFinal: true, stars: passing.stars ?? 0 }
      : { ...entry, amountOfMistakes: entry.amountOfMistakes + 1 };
    this.problems = { ...this.problems, [problemId]: next };
  }
}
