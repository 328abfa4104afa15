/*
 * Checks which presses on a card lead to the training screen, which only show the way, and which
 * have to wait. Navigation is replaced by a spy, and the real store carries the open card from one
 * press to the next. Calls are therefore compared as whole lists, so an extra one fails the test.
 */
import { BOX_STATE } from '#/core/content/boxState';
import { ExerciseItem } from '#/core/content/ExerciseItem';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { clearStore } from '#/core/store/clearStore';
import { setActiveExerciseItem } from '#/core/store/courseActions';
import { setActivityState } from '#/core/store/globalActions';
import { openCard } from './openCard';

const OPEN = { boxState: BOX_STATE.AVAILABLE, index: 2, exerciseComplexity: 1, threadId: 7 };

// The last column is the argument that showWay gets; undefined stands for a call without
// arguments.
test.each<[string, Partial<ExerciseItem>, boolean | undefined]>([
  ['locked', { boxState: BOX_STATE.UNAVAILABLE }, false],
  ['of an exercise to come', { ...OPEN, isPredict: true }, true],
  ['of an exercise that is over', { ...OPEN, disabled: true }, undefined],
])('a card %s shows the way', (_, card, withHand) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const showWay = jest.fn();
  openCard(new ExerciseItem(card), undefined, showWay);
  expect(showWay.mock.calls).toEqual([withHand === undefined ? [] : [withHand]]);
  expect(navigate).not.toHaveBeenCalled();
});

test('two quick presses open one card, and none opens when the time is up', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const press = () => openCard(new ExerciseItem(OPEN), undefined, jest.fn());
  appStore.dispatch(clearStore());
  press();
  // The first press has put its card into the store, so this one finds a card open and goes no
  // further.
  press();
  const block = { exerciseBlockNumber: 3, complexity: 1, threadId: 7 };
  expect(navigate.mock.calls).toEqual([['Training', expect.objectContaining(block)]]);

  appStore.dispatch(clearStore());
  appStore.dispatch(setActivityState('cooldown'));
  press();
  // The spy still holds the call from the first half, so one means that nothing was added. Other
  // screens are left out of the count.
  expect(navigate.mock.calls.filter(([screen]) => screen === 'Training')).toHaveLength(1);
});

test('a card that is pressed while the one before is still sliding away opens after it, once', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  navigate.mockClear();
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: '', name: 'Dashboard' });
  appStore.dispatch(clearStore());
  appStore.dispatch(setActiveExerciseItem(new ExerciseItem(OPEN)));
  // The second press replaces the waiting first one, so index 4 opens as block 5.
  for (const index of [3, 4]) openCard(new ExerciseItem({ ...OPEN, index }), undefined, jest.fn());
  expect(navigate).not.toHaveBeenCalled();
  appStore.dispatch(setActiveExerciseItem(null));
  // The waiting card became the active one when it opened. Closing it too would open it again if
  // the subscription were still alive.
  appStore.dispatch(setActiveExerciseItem(null));
  expect(navigate.mock.calls).toEqual([['Training', expect.objectContaining({ exerciseBlockNumber: 5 })]]);
});
