/*
 * Checks how an exercise or a page of later ones is cut into cards, presents and a lesson number,
 * and which of them are open. `makeRecord` builds server data, the real classes read it, and
 * `draw` turns the laid-out items back into a string that can be compared at a glance. Experiments
 * and stickers are set in the store before the layout, which reads them as it runs.
 */
import type { Collection } from '#/core/collections/Collection';
import { BOX_STATE } from '#/core/content/boxState';
import { Exercise } from '#/core/content/Exercise';
import { ExercisePredict } from '#/core/content/ExercisePredict';
import { appStore } from '#/core/store/appStore';
import { clearStore } from '#/core/store/clearStore';
import { setAppConfig, setCollections } from '#/core/store/globalActions';
import { LogicRewardService } from '#/core/training/LogicRewardService';
import { ItemType, isStep, layOutEntry, type TrackItem } from './trackItems';

const CLOSED_STICKER = { cards: [{ state: -1 }] } as Collection;

function setExperiments(...names: string[]): void {
  const experiments = Object.fromEntries(names.map(name => [name, { inCohort: true, value: true }]));
  appStore.dispatch(setAppConfig({ experiments } as never));
}

const makeRecord = (cards: number, solved = 0, seqNumber = 1) => ({
  seqNumber,
  exercise: Array.from({ length: cards }, (_, index) => ({
    items: [{ problemId: index + 1 }],
    isCompleted: index < solved,
  })),
});

const SIGNS = {
  [BOX_STATE.UNAVAILABLE]: '-',
  [BOX_STATE.AVAILABLE]: 'o',
  [BOX_STATE.COMPLETED]: 'x',
  [BOX_STATE.CHANGE_STATE]: '!',
};

/** "x" solved, "o" open, "-" locked; presents in brackets, lessons by number. */
const draw = (items: TrackItem[]) =>
  items
    .map(entry => {
      if (!isStep(entry)) return ` ${entry.item.seqNumber} `;
      const sign = SIGNS[entry.item.boxState];
      return entry.type === ItemType.Present ? `(${sign})` : sign;
    })
    .join('');

beforeEach(() => {
  appStore.dispatch(clearStore());
  appStore.dispatch(setCollections([CLOSED_STICKER]));
  // The count of received presents is kept on the service and not in the store, so clearing the
  // store isn't enough.
  LogicRewardService.progress = null;
});

// Without the reward experiment there is no order to keep, so every unsolved card of an exercise
// opens. The number 5 appears because that exercise isn't the first on the track.
test('all cards of the exercise are open, and those of later exercises are locked', () => {
  expect(draw(layOutEntry(new Exercise(makeRecord(4, 1) as never), true))).toBe('xooo');
  expect(draw(layOutEntry(new Exercise(makeRecord(4, 0, 5) as never), false))).toBe(' 5 oooo');
  const page = new ExercisePredict({ exercises: [makeRecord(3, 0, 2)] } as never);
  expect(draw(layOutEntry(page, false))).toBe(' 2 ---');
});

// With 9 cards presents go in at 2, 6 and 11, counted with the presents already added; 8 cards get
// a single one at the end. In the row with 3 solved and none received, the first present still
// counts as done, because the card behind it is solved.
test.each([
  [9, 1, 0, 'xo(-)---(-)----(-)'],
  [9, 2, 0, 'xx(o)---(-)----(-)'],
  [9, 2, 1, 'xx(x)o--(-)----(-)'],
  [9, 3, 0, 'xx(x)xo-(-)----(-)'],
  [12, 0, 0, 'o-(-)---(-)----(-)---'],
  [8, 8, 0, 'xxxxxxxx(o)'],
])('with presents between %d cards, %d solved and %d received: %s', (cards, solved, received, expected) => {
  setExperiments('rewardsInLevelTrack');
  const exercise = new Exercise(makeRecord(cards, solved) as never);
  // Each call stands for one opened present of this exercise, which lets the next card open.
  for (let count = 0; count < received; count += 1) LogicRewardService.onRewardReceive(exercise.id!);
  expect(draw(layOutEntry(exercise, true))).toBe(expected);
});

test('no presents without a sticker to win', () => {
  setExperiments('rewardsInLevelTrack');
  appStore.dispatch(setCollections([]));
  expect(draw(layOutEntry(new Exercise(makeRecord(9) as never), true))).toBe('o--------');
});
