import { keyValueStore } from '#/platform/keyValueStore';
import { GlobalApi } from '../http/GlobalApi';
import { ServerTimeService } from './ServerTimeService';

const HOUR = 3600_000;

it.each([
  ['a right clock stays right, however slow the answer is', { ahead: 0, way: 8000, known: 0 }, 0],
  ['a wrong clock is noticed', { ahead: HOUR, way: 100, known: 0 }, HOUR],
  ['a clock that was put right is noticed', { ahead: 0, way: 0, known: HOUR }, 0],
  ['without a network the known difference is kept', { ahead: HOUR, way: null, known: HOUR }, HOUR],
])('%s', async (_, { ahead, way, known }, difference) => {
  await keyValueStore.setItem('serverTimeStorageKey', String(known));
  let now = 1_800_000_000_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(GlobalApi, 'getServerTime').mockImplementation(async () => {
    if (way === null) throw new Error('No network');
    now += way;
    // The server has read its clock at once: all the time was spent on the way back.
    return { serverTime: now - way - ahead };
  });
  await ServerTimeService.configure();
  expect(ServerTimeService.getTimeDiff()).toBe(difference);
  jest.restoreAllMocks();
});
