/*
 * Checks where the track scrolls to and what it does next, on tracks written as short strings.
 * `lay` turns each sign into one item, so a position in the string is also the index in the items.
 * The second table runs the same kind of track under different experiments, because these decide
 * whether cards open one by one.
 */
import { User } from '#/core/account/User';
import { BOX_STATE } from '#/core/content/boxState';
import { Exercise } from '#/core/content/Exercise';
import { ExerciseItem } from '#/core/content/ExerciseItem';
import { appStore } from '#/core/store/appStore';
import { setUser } from '#/core/store/authActions';
import { clearStore } from '#/core/store/clearStore';
import { setAppConfig } from '#/core/store/globalActions';
import { findNextStep, findPlaceToShow } from './nextStep';
import { PresentBox } from './PresentBox';
import { ItemType, type TrackItem } from './trackItems';

const STATES = {
  '-': BOX_STATE.UNAVAILABLE,
  o: BOX_STATE.AVAILABLE,
  x: BOX_STATE.COMPLETED,
  '!': BOX_STATE.CHANGE_STATE,
};

/** "x" solved, "!" just solved, "o" open, "-" locked; P is a locked present, p one that is done. */
const lay = (track: string): TrackItem[] =>
  [...track].map(sign => {
    // Both present signs are caught here; any other sign has to be a key of STATES, since the cast
    // hides a wrong one from the compiler.
    if (sign.toLowerCase() !== 'p') {
      return { type: ItemType.Logic, item: new ExerciseItem({ boxState: STATES[sign as keyof typeof STATES] }) };
    }
    const item = new PresentBox('claim');
    item.boxState = sign === 'P' ? BOX_STATE.UNAVAILABLE : BOX_STATE.COMPLETED;
    return { type: ItemType.Present, item };
  });

// User and experiments live in the store, so one row's mode would otherwise carry over to the
// next.
beforeEach(() => {
  appStore.dispatch(clearStore());
});

test.each([
  ['what was just solved, before the open card', 'x!o-', 1, true],
  ['the open card', 'xxo-', 2, false],
  ['a card that will open', 'xx--', 2, false],
  ['nothing in a finished track', 'xxx', -1, false],
])('the track shows %s', (_, track, index, isSolved) => {
  expect(findPlaceToShow(lay(track))).toEqual({ index, isSolved });
});

const ONE_BY_ONE = 'rewardsInLevelTrack';

// In "xxP" all cards are solved, yet the present wins over the next exercise. The place -1 is
// never looked up, as those rows expect neither a present nor a card.
test.each([
  ['a present comes before the next card', ONE_BY_ONE, 'xxP-', 'present', 2],
  ['a present also ends an exercise', ONE_BY_ONE, 'xxP', 'present', 2],
  ['behind a present the next card opens', ONE_BY_ONE, 'xxp--', 'card', 3],
  ['when all is solved the next exercise comes', ONE_BY_ONE, 'xxp', 'exercise', -1],
  ['open cards wait for the child', '', 'xoo', undefined, -1],
  ['in one go the present of the next exercise waits behind the last card', 'inOneGo', 'xxP', 'present', 2],
  ['in one go no card has to be opened', 'inOneGo', 'xo', undefined, -1],
])('%s', (_, mode, track, to, place) => {
  // Playing in one go is set on the user, while the one-by-one mode is read from the app config.
  const kOnePuzzleInBlock = mode === 'inOneGo';
  appStore.dispatch(setUser(new User({ userId: 1, experiments: { kOnePuzzleInBlock, mobile: {} } })));
  appStore.dispatch(setAppConfig({ experiments: { [mode]: { inCohort: true, value: true } } } as never));
  const items = lay(track);
  const exercise = new Exercise({});
  // Presents are no part of the exercise, so "xxp" counts as finished by its two cards alone.
  exercise.exercise = items.flatMap(({ type, item }) => (type === ItemType.Logic ? item : []));

  const next = findNextStep(items, exercise);
  expect(next?.to).toBe(to);
  if (next?.to === 'present') expect(next.box).toBe(items[place].item);
  if (next?.to === 'card') expect(next.card).toBe(items[place].item);
});
