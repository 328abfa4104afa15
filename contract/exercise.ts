import type { HintRecord, ProblemRecord } from './problem';

/** One card of the logic track. */
export interface BoxRecord {
  complexity: number;
  isCompleted: boolean;
  items: { problemId?: number; theoryId?: number; threadId: number }[];
  name: string;
  preview: string;
  previewId: number;
  threadId: number;
  /** Set when the card opens a block of the course in place of its own problems. */
  blockId: number | null;
}

/** The cards that a child of one age level and complexity solves before the next lesson begins. */
export interface ExerciseRecord {
  complexity: number;
  seqNumber: number;
  expireAt: string;
  /** As in `PassingRecord`. */
  solvedHere: number[];
  exercise: BoxRecord[];
}

export interface ExercisePredictRecord {
  exercises: ExerciseRecord[];
  isLast: boolean;
  lastSeqNumber: number;
  total: number;
}

export interface BlockProgressRecord {
  id?: number;
  finished: boolean;
  amountOfMistakes: number;
  problems: Record<string, { problemId: number; amountOfMistakes: number; stars: number; isFinal: boolean }>;
}

/** Answer to opening a card. */
export interface OpenedBoxRecord {
  problems: ProblemRecord[];
  progress: BlockProgressRecord;
  preloadHints: HintRecord[];
}

/** A block of the course, which ends with a result screen. */
export interface CourseBlockRecord {
  block: { id: number; items: { itemType: 'problem'; item: ProblemRecord }[] };
  blockProgress: {
    id: number;
    problemAttempts: Record<string, { solved: boolean; attempts: number; stars: number }>;
  };
  preloadHints: HintRecord[];
}
