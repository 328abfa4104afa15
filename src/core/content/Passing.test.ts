import type { GraphicState } from '#contract/graphic';
import { BlockProgress } from './BlockProgress';
import { Passing } from './Passing';

const CHOSEN: GraphicState = { a: { replaceable: { index: 2 } } };
const UNTOUCHED: GraphicState = { a: { replaceable: { index: -1 } }, b: { replaceable: { index: -1 } } };
const DROPPED: GraphicState = { a: { droppable: { items: ['b'] } } };

test.each([
  ['the last gap is filled', false, CHOSEN, true, { isCompleted: true, isFilled: true }],
  ['a filled one changes', true, CHOSEN, true, { isCompleted: false, isFilled: true }],
  ['nothing was chosen yet', false, UNTOUCHED, true, { isCompleted: false, isFilled: false }],
  ['pieces are dropped again', true, DROPPED, true, { isCompleted: true, isFilled: true }],
  ['a gap is left', true, DROPPED, false, { isCompleted: false, isFilled: false }],
])('tells when a graphic is complete: %s', (_, wasFilled, store, isFilled, expected) => {
  const passing = new Passing(5);
  passing.isFilled = wasFilled;
  const isCompleted = passing.setGraphicState({ state: { store }, isFilled });
  expect({ isCompleted, isFilled: passing.isFilled }).toEqual(expected);
  expect(passing.solution.content.graphicState).toBe(store);
});

test('a judged answer keeps defaults where the server sends nothing', () => {
  const passing = new Passing(5, { id: 9, isCorrect: true, solution: undefined });
  expect(passing).toMatchObject({ problemId: 5, isCorrect: true, stars: null });
  expect(passing.isSolutionIsEmpty()).toBe(true);
});

test('a block counts mistakes until a problem is solved, and nothing once it is finished', () => {
  const wrong = new Passing(7);
  const right = new Passing(7, { isCorrect: true, stars: 3 });
  const progress = new BlockProgress({});
  for (const passing of [wrong, wrong, right, wrong]) progress.applyPassing(7, passing);
  expect(progress.problems[7]).toEqual({ problemId: 7, amountOfMistakes: 2, stars: 3, isFinal: true });

  const finished = new BlockProgress({ finished: true });
  finished.applyPassing(7, right);
  expect(finished.problems).toEqual({});
});
