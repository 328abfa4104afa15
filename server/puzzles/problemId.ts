import {
  COMPLEXITY_IDS,
  type ComplexityId,
  TARGET_LESSON_IDS,
  type TargetLessonId,
} from '../../contract/targetLessons';
import { PUZZLE_KINDS } from './puzzleKinds';

/** A problem's id says everything that is needed to make it again, so none is ever stored. */
export interface ProblemPlan {
  kind: number;
  targetLesson: TargetLessonId;
  complexity: ComplexityId;
  seed: number;
}

const SEEDS = 1_000_000;
/** Keeps clear of the small ids, which belong to problems made by hand. */
const FIRST_SEED = 1000;

export function makeProblemId({ kind, targetLesson, complexity, seed }: Record<keyof ProblemPlan, number>): number {
  return ((seed % SEEDS) + FIRST_SEED) * 10_000 + kind * 100 + targetLesson * 10 + complexity;
}

export function readProblemId(id: number): ProblemPlan | null {
  const seed = Math.floor(id / 10_000) - FIRST_SEED;
  const kind = Math.floor(id / 100) % 100;
  const targetLesson = (Math.floor(id / 10) % 10) as TargetLessonId;
  const complexity = (id % 10) as ComplexityId;
  const isKnown =
    Number.isInteger(id) &&
    seed >= 0 &&
    seed < SEEDS &&
    PUZZLE_KINDS.some(known => known.id === kind) &&
    TARGET_LESSON_IDS.includes(targetLesson) &&
    COMPLEXITY_IDS.includes(complexity);
  return isKnown ? { kind, targetLesson, complexity, seed } : null;
}
