import { Image } from 'react-native';
import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { ExerciseService } from '#/core/training/ExerciseService';
import { getCardPicture } from '#/shared/catalogue/getCardPicture';

/** A server that keeps giving solved exercises is asked for another only so often. */
const MOST_TRIES = 4;

const isSolved = ({ exercise }: Exercise) =>
  exercise.length > 0 && exercise.every(({ boxState }) => boxState === BOX_STATE.COMPLETED);

async function loadUnsolved(tl: number, complexity: number, regenerate: boolean): Promise<Exercise> {
  let exercise = await ExerciseService.loadExercise(tl, complexity, { regenerate });
  for (let tries = 1; isSolved(exercise); tries += 1) {
    if (tries === MOST_TRIES) throw new Error(`Only solved exercises for level ${tl}, complexity ${complexity}`);
    exercise = await ExerciseService.loadExercise(tl, complexity, { regenerate: true });
  }
  return exercise;
}

let early: { owner: string; exercise: Promise<Exercise> } | undefined;

const getOwner = (tl: number, complexity: number) => `${Storage.userId}:${tl}:${complexity}`;

/** Asks for the child's exercise while the splash or the first run still shows, and for the pictures it will see first. */
export async function preloadExercise(): Promise<void> {
  const { tl, complexity } = appStore.getState().course;
  early = { owner: getOwner(tl, complexity), exercise: loadUnsolved(tl, complexity, false) };
  const { exercise } = await early.exercise;
  // The track opens with the next card in its middle. All the others' pictures would hold up the rest of the screen.
  const next = Math.max(
    0,
    exercise.findIndex(({ boxState }) => boxState !== BOX_STATE.COMPLETED),
  );
  const seen = exercise.slice(Math.max(0, next - 1), next + 3);
  await Promise.all(seen.map(({ preview }) => preview && Image.prefetch(getCardPicture(preview))));
}

/** The next exercise to solve. */
export async function bringExercise(tl: number, complexity: number, regenerate: boolean): Promise<Exercise> {
  const started = early;
  early = undefined;
  if (started?.owner !== getOwner(tl, complexity)) return loadUnsolved(tl, complexity, regenerate);
  return started.exercise.catch(() => loadUnsolved(tl, complexity, regenerate));
}
