/*
 * Checks which recording getNarration picks from the problem, thread and passing in the store.
 * Each case sets all three anew, so none depends on what the one before left behind.
 */
import { Passing } from '#/core/content/Passing';
import { Problem, type ProblemInput } from '#/core/content/Problem';
import { Thread } from '#/core/content/Thread';
import { appStore } from '#/core/store/appStore';
import { setPassing, setProblem, setThread } from '#/core/store/trainingActions';
import { getNarration } from './narration';

const speak = (id: number) => ({ id, audio: [], itemId: 7, itemType: 'problem', locale: 'en', ssml: '' });

test.each([
  ['the question before an answer', {}, false, 1],
  ['the question again after a mistake, which the child may mend', { id: 5 }, false, 1],
  ['the solution after the right answer', { id: 5, isCorrect: true }, false, 2],
  ['the solution after a mistake in a quiz, where the first answer is the last', { id: 5 }, true, 2],
])('a child hears %s', (_, judged, isQuiz, heard) => {
  // The ids tell the recordings apart: 1 is the question, 2 the solution.
  const problem: ProblemInput = { id: 7, narration: speak(1), solutionNarration: speak(2) };
  appStore.dispatch(setProblem(new Problem(problem)));
  appStore.dispatch(setThread(new Thread({ isQuiz })));
  // The fields of the case are laid over a new Passing, so an empty object leaves it unjudged.
  appStore.dispatch(setPassing(Object.assign(new Passing(7), judged)));
  expect(getNarration()?.id).toBe(heard);
});
