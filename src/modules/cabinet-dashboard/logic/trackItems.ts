import { BOX_STATE, type BoxStateProps } from '#/core/content/boxState';
import { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import type { ExercisePredict } from '#/core/content/ExercisePredict';
import { getExperimentValue, hasAvailableCollectionCards } from '#/core/store/selectors';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { LogicRewardService } from '#/core/training/LogicRewardService';
import { PresentBox } from './PresentBox';

export enum ItemType {
  Logic,
  Separator,
  Present,
}

export type TrackItem =
  | { type: ItemType.Logic; item: ExerciseItem }
  | { type: ItemType.Separator; item: { seqNumber: number } }
  | { type: ItemType.Present; item: PresentBox };

/** A card or a present: what the child goes through one after the other. */
export type TrackStep = Exclude<TrackItem, { type: ItemType.Separator }>;

/** The current exercise, one solved before it, or a page of those to come. */
export type TrackEntry = Exercise | ExercisePredict;

export const isStep = (item: TrackItem): item is TrackStep => item.type !== ItemType.Separator;

const isCompleted = ({ item }: TrackStep) => item.boxState === BOX_STATE.COMPLETED;

/** Where presents stand in a long exercise: behind the second, the fifth and the ninth card. */
const PRESENT_PLACES = [2, 6, 11];
const LONG_EXERCISE = 8;

/** Cuts an entry of the track into its items and opens what the child may play. */
export function layOutEntry(entry: TrackEntry, isFirst: boolean): TrackItem[] {
  const isPredicted = !(entry instanceof Exercise);
  const exercise = isPredicted ? entry.exercises[0] : entry;
  if (!exercise) return [];

  const steps: TrackStep[] = exercise.exercise.map(item => ({ type: ItemType.Logic, item }));
  addPresents(steps, exercise);
  if (!isPredicted) openSteps(steps, exercise.id ?? '');

  const { seqNumber } = exercise;
  const hasSeparator = seqNumber > 0 && (isPredicted || !isFirst);
  return hasSeparator ? [{ type: ItemType.Separator, item: { seqNumber } }, ...steps] : steps;
}

/** Whether the exercise has a present that the child has reached and not opened yet. */
export const hasPresentLeft = (exercise: Exercise): boolean =>
  layOutEntry(exercise, true).some(
    ({ type, item }) => type === ItemType.Present && item.boxState === BOX_STATE.AVAILABLE,
  );

function addPresents(steps: TrackStep[], { id, seqNumber }: Exercise): void {
  if (steps.length === 0 || getExperimentValue('dashboardLogicThreeBG') || !hasAvailableCollectionCards()) return;
  const addAt = (place: number) =>
    steps.splice(place, 0, { type: ItemType.Present, item: new PresentBox(`${id}${place}`) });
  if (isOnePuzzleInBlock()) {
    if (seqNumber > 1) addAt(0);
  } else if (getExperimentValue('rewardsInLevelTrack')) {
    for (const place of steps.length > LONG_EXERCISE ? PRESENT_PLACES : [steps.length]) addAt(place);
  }
}

function openSteps(steps: TrackStep[], exerciseId: string): void {
  const playsAllAtOnce = isOnePuzzleInBlock() || !getExperimentValue('rewardsInLevelTrack');
  if (playsAllAtOnce || getExperimentValue('dashboardLogicThreeBG')) {
    for (const { type, item } of steps) {
      if (type === ItemType.Present) item.boxState = BOX_STATE.COMPLETED;
      else if (item.boxState !== BOX_STATE.COMPLETED) item.boxState = BOX_STATE.AVAILABLE;
    }
    return;
  }

  // One after the other: what lies behind the first open step stays locked.
  let received = LogicRewardService.progress?.[exerciseId] ?? 0;
  for (const [place, step] of steps.entries()) {
    if (step.type === ItemType.Present) {
      const next = steps[place + 1];
      const wasReceived = received > 0 || (next !== undefined && isCompleted(next));
      received -= 1;
      step.item.boxState = wasReceived ? BOX_STATE.COMPLETED : BOX_STATE.AVAILABLE;
    } else if (!isCompleted(step)) {
      step.item.boxState = BOX_STATE.AVAILABLE;
    }
    if (!isCompleted(step)) return;
  }
}

/** The place of the first step in one of these states; the states are tried in their order. */
export function findStep(items: readonly TrackItem[], ...states: BoxStateProps[]): number {
  const places = states.map(state => items.findIndex(entry => isStep(entry) && entry.item.boxState === state));
  return places.find(place => place >= 0) ?? -1;
}
