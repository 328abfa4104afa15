import { Image } from 'react-native';
import { rewardSolvedCards } from '#/core/collections/rewardSolvedCards';
import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import { deviceEvents } from '#/core/deviceEvents';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { ExerciseService } from '#/core/training/ExerciseService';
import { getCardPicture } from '#/shared/catalogue/getCardPicture';
import { hasPresentLeft } from './trackItems';

/** How often an exercise is asked for while the server keeps sending solved ones. */
const MOST_TRIES = 4;

/** Whether nothing is left to do in the exercise: no card to solve or to show as solved, and no present to open. */
const isDone = (exercise: Exercise) =>
  exercise.exercise.length > 0 &&
  exercise.exercise.every(({ boxState }) => boxState === BOX_STATE.COMPLETED) &&
  !hasPresentLeft(exercise);

const load = (tl: number, complexity: number, regenerate: boolean) =>
  ExerciseService.loadExercise(tl, complexity, { regenerate });

let early: { owner: string; exercise: Promise<Exercise> } | undefined;
// When a card is booked as solved while the splash still shows, the exercise that was loaded before is out of date.
deviceEvents.subscribe('refresh-course', () => {
  early = undefined;
});

const getOwner = (tl: number, complexity: number) => `${Storage.userId}:${tl}:${complexity}`;

/**
 * Asks for the child's exercise while the splash or the first run still shows, and for the pictures it will see first.
 */
export async function preloadExercise(): Promise<void> {
  const { tl, complexity } = appStore.getState().course;
  early = { owner: getOwner(tl, complexity), exercise: load(tl, complexity, false) };
  const { exercise } = await early.exercise;
  // The track opens with the next card in its middle. All the others' pictures would hold up the rest of the screen.
  const next = Math.max(
    0,
    exercise.findIndex(({ boxState }) => boxState !== BOX_STATE.COMPLETED),
  );
  const seen = exercise.slice(Math.max(0, next - 1), next + 3);
  await Promise.all(seen.map(({ preview }) => preview && Image.prefetch(getCardPicture(preview))));
}

/** Loads the exercise that the child goes on with. An exercise in which nothing is left to do is skipped. */
export async function bringExercise(tl: number, complexity: number, regenerate: boolean): Promise<Exercise> {
  const started = early?.owner === getOwner(tl, complexity) ? early.exercise : undefined;
  early = undefined;
  let exercise = await (started?.catch(() => load(tl, complexity, regenerate)) ?? load(tl, complexity, regenerate));
  rewardSolvedCards(exercise.solvedHere);
  for (let tries = 1; isDone(exercise); tries += 1) {
    if (tries === MOST_TRIES) throw new Error(`Only solved exercises for level ${tl}, complexity ${complexity}`);
    exercise = await load(tl, complexity, true);
  }
  return exercise;
}
