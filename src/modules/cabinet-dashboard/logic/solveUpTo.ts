/*
 * Solves the cards up to a chosen one through the server, then moves each to the state of a card
 * just solved. The cards run side by side, and the caller gets control back before they are done.
 */
import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import { Passing } from '#/core/content/Passing';
import { ExerciseApi } from '#/core/training/ExerciseApi';
import { PassingApi } from '#/core/training/PassingApi';
import { captureException } from '#/platform/crashReports';

async function solve(card: ExerciseItem, targetLesson: number, complexity: number): Promise<void> {
  const exerciseBlockNumber = card.index + 1;
  await ExerciseApi.buy(targetLesson, complexity, exerciseBlockNumber);
  const answers = card.items.map(({ problemId }) => {
    if (!problemId) return undefined;
    const passing = new Passing(problemId);
    passing.rightAnswerRequested = true;
    return PassingApi.store({ problemId, complexity, exerciseBlockNumber, targetLesson }, passing);
  });
  await Promise.all(answers);
  // Reached only when the purchase and all answers went through; after a failure the card keeps
  // its state.
  card.changeState(BOX_STATE.CHANGE_STATE);
}

/** For developers: solves all cards up to this one. */
export function solveUpTo(last: ExerciseItem, { exercise }: Exercise, tl: number, complexity: number): void {
  // A card that isn't in the exercise gives index -1, hence an empty slice, and nothing is solved.
  const cards = exercise.slice(0, exercise.indexOf(last) + 1);
  for (const card of cards) {
    if (card.boxState !== BOX_STATE.COMPLETED) solve(card, tl, complexity).catch(captureException);
  }
}
