/*
 * Drives the motion object without drawing a component: fake timers move the springs on, and the
 * app's store shows when the clothes are put on. The tests share that store, so its skin is reset
 * before each of them.
 */
import { appStore } from '#/core/store/appStore';
import { resetSkin } from '#/core/store/dressUpActions';
import { createMotion, createValues } from './usePersonMotion';

jest.useFakeTimers();
beforeEach(() => appStore.dispatch(resetSkin()));
const getSkin = () => appStore.getState().dressUp.skin;

test('all that is chosen while the figure sinks is put on at its lowest point, and it breathes on', () => {
  const values = createValues();
  const motion = createMotion(values, false);
  const react = jest.fn();
  motion.change({ hat: 1 }, react);
  motion.change({ shoes: 2 }, react);
  // A look around that ends now calls this, too. It must not interrupt the change of clothes.
  motion.breathe();
  expect(getSkin()).toMatchObject({ hat: null, shoes: null });
  jest.advanceTimersByTime(400);
  expect(getSkin()).toMatchObject({ hat: 1, shoes: 2 });
  expect(react).toHaveBeenCalledTimes(1);

  motion.change({ hat: 5 }, react);
  // The hat that is still waiting counts as the present one, so going back to 1 is a change and
  // replaces the 5. Compared with the store alone, 1 would seem to be worn already and 5 would be
  // put on.
  motion.change({ hat: 1 }, react);
  jest.advanceTimersByTime(400);
  expect(getSkin().hat).toBe(1);

  react.mockClear();
  motion.change({ hat: 1 }, react);
  jest.advanceTimersByTime(5000);
  expect(react).not.toHaveBeenCalled();
  const before = values.headY.get();
  jest.advanceTimersByTime(300);
  expect(values.headY.get()).not.toBe(before);
  motion.stop();
});

test('who wants no motion sees the new clothes at once', () => {
  const values = createValues();
  createMotion(values, true).change({ bag: 3 }, () => {});
  expect(getSkin().bag).toBe(3);
  jest.advanceTimersByTime(400);
  expect(values.headY.get()).toBe(0);
});
