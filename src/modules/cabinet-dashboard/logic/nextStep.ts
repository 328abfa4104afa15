import { BOX_STATE, type BoxStateProps } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { getExperimentValue } from '#/core/store/selectors';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import type { PresentBox } from './PresentBox';
import { findStep, ItemType, isStep, type TrackItem } from './trackItems';

/** The place that the track shows: what has just been solved, then the open step, or the first that will open. */
export function findPlaceToShow(items: readonly TrackItem[]): { index: number; isSolved: boolean } {
  const { CHANGE_STATE, AVAILABLE, UNAVAILABLE } = BOX_STATE;
  const solved = findStep(items, CHANGE_STATE);
  return solved < 0
    ? { index: findStep(items, AVAILABLE, UNAVAILABLE), isSolved: false }
    : { index: solved, isSolved: true };
}

export type NextStep =
  | { to: 'present'; box: PresentBox }
  | { to: 'exercise' }
  /** The card was locked until now, and opens. */
  | { to: 'card'; card: ExerciseItem };

/** What the track does next, after a solved card has got its tick or a present is done. */
export function findNextStep(items: readonly TrackItem[], exercise: Exercise | undefined): NextStep | undefined {
  const playsAllAtOnce = isOnePuzzleInBlock();
  const isNext = (state: BoxStateProps) =>
    playsAllAtOnce ? state !== BOX_STATE.COMPLETED : state === BOX_STATE.UNAVAILABLE;
  const next = items.filter(isStep).find(({ item }) => isNext(item.boxState));

  if (next?.type === ItemType.Present) return { to: 'present', box: next.item };
  if (exercise?.exercise.every(({ boxState }) => boxState === BOX_STATE.COMPLETED)) return { to: 'exercise' };
  const opensOneByOne = getExperimentValue('rewardsInLevelTrack') && !playsAllAtOnce;
  return next && opensOneByOne ? { to: 'card', card: next.item } : undefined;
}
