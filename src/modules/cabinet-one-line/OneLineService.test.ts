import { ONE_LINE_PASSING_STORAGE_KEY } from '#/core/launchers/oneLinePassed';
import { Storage } from '#/core/storage/Storage';
import { keyValueStore } from '#/platform/keyValueStore';
import { BOX_STATE } from './Level';
import { OneLineService } from './OneLineService';

const { LOCKED, AVAILABLE, COMPLETED } = BOX_STATE;
const getStates = async () => (await OneLineService.list()).map(({ boxState }) => boxState);

beforeEach(async () => {
  await Storage.setUser({ userId: 1 });
  await OneLineService.resetProgress();
});

test('the levels follow each other by number, without the 96th', async () => {
  const levels = await OneLineService.list();
  expect(levels).toHaveLength(179);
  const next = Object.fromEntries(levels.map(({ id, nextLevel }) => [id, nextLevel?.id]));
  expect(next).toMatchObject({ 1: 2, 9: 10, 95: 97, 179: 180, 180: undefined });
});

test.each([
  [[], [AVAILABLE, LOCKED, LOCKED, LOCKED]],
  [
    [1, 2, 3],
    [COMPLETED, COMPLETED, COMPLETED, AVAILABLE],
  ],
  [
    [1, 3],
    [COMPLETED, AVAILABLE, COMPLETED, LOCKED],
  ],
])('who has passed %j finds the next one open', async (passed, states) => {
  for (const id of passed) await OneLineService.storeLocalPassing(id);
  expect((await getStates()).slice(0, 4)).toEqual(states);
  expect((await getStates()).slice(4)).toEqual(Array(175).fill(LOCKED));
});

test('a level that a full device has refused stays passed, and is kept with the next one', async () => {
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('Full'));
  await expect(OneLineService.storeLocalPassing(1)).rejects.toThrow('Full');
  expect((await getStates()).slice(0, 2)).toEqual([COMPLETED, AVAILABLE]);
  await OneLineService.storeLocalPassing(2);
  expect(await Storage.getItem(ONE_LINE_PASSING_STORAGE_KEY)).toEqual({ 1: true, 2: true });
});

test('each child has its own progress, and begins anew after the last level', async () => {
  const ids = (await OneLineService.list()).map(({ id }) => id);
  await Storage.setItem(ONE_LINE_PASSING_STORAGE_KEY, Object.fromEntries(ids.slice(1).map(id => [id, true])));
  await Storage.setUser({ userId: 2 });
  expect(await OneLineService.hasPassing(5)).toBe(false);
  await Storage.setUser({ userId: 1 });
  expect(await OneLineService.hasPassing(5)).toBe(true);
  await OneLineService.storeLocalPassing(5);
  expect(await OneLineService.hasPassing(5)).toBe(true);
  await OneLineService.storeLocalPassing(1);
  expect(await getStates()).toEqual([AVAILABLE, ...Array(178).fill(LOCKED)]);
});
