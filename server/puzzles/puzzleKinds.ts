import { TARGET_LESSON_IDS, type TargetLessonId } from '../../contract/targetLessons';
import { balance } from './kinds/balance';
import { continueRow } from './kinds/continueRow';
import { countAndCompare } from './kinds/countAndCompare';
import { findShadow } from './kinds/findShadow';
import { gridPattern } from './kinds/gridPattern';
import { mirror } from './kinds/mirror';
import { numberRiddle } from './kinds/numberRiddle';
import { oddOneOut } from './kinds/oddOneOut';
import { sortByFeature } from './kinds/sortByFeature';
import { sudoku } from './kinds/sudoku';
import { sums } from './kinds/sums';
import { whatIsMissing } from './kinds/whatIsMissing';
import type { Generator } from './Puzzle';
import { en, type PuzzleName } from './questions/en';

/** All kinds of puzzles. The `id` of a kind is a part of its problems' ids, so it must never change. */
const GENERATORS: readonly { id: number; key: PuzzleName; generate: Generator }[] = [
  { id: 1, key: 'oddOneOut', generate: oddOneOut },
  { id: 2, key: 'continueRow', generate: continueRow },
  { id: 3, key: 'findShadow', generate: findShadow },
  { id: 4, key: 'countAndCompare', generate: countAndCompare },
  { id: 5, key: 'whatIsMissing', generate: whatIsMissing },
  { id: 6, key: 'sortByFeature', generate: sortByFeature },
  { id: 7, key: 'gridPattern', generate: gridPattern },
  { id: 8, key: 'mirror', generate: mirror },
  { id: 9, key: 'balance', generate: balance },
  { id: 10, key: 'sudoku', generate: sudoku },
  { id: 11, key: 'sums', generate: sums },
  { id: 12, key: 'numberRiddle', generate: numberRiddle },
];

export interface PuzzleKind {
  id: number;
  key: PuzzleName;
  /** In English. */
  name: string;
  targetLessons: readonly TargetLessonId[];
  generate: Generator;
}

export const PUZZLE_KINDS: readonly PuzzleKind[] = GENERATORS.map(kind => ({
  ...kind,
  name: en.names[kind.key],
  targetLessons: TARGET_LESSON_IDS,
}));
