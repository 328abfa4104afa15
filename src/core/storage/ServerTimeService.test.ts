import { keyValueStore } from '#/platform/keyValueStore';
import { ApiClient } from '../http/ApiClient';
import { GlobalApi } from '../http/GlobalApi';
import { ServerTimeService } from './ServerTimeService';

const HOUR = 3600_000;
let now = 1_800_000_000_000;

beforeEach(() => {
  now = 1_800_000_000_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
});
afterEach(() => jest.restoreAllMocks());

it.each([
  ['without a network the known difference is kept', { ahead: HOUR, way: null, known: HOUR }, HOUR],
  ['a right clock stays right, however slow the answer is', { ahead: 0, way: 8000, known: 0 }, 0],
  ['a wrong clock is noticed', { ahead: HOUR, way: 100, known: 0 }, HOUR],
  ['a clock that was put right is noticed', { ahead: 0, way: 0, known: HOUR }, 0],
])('%s', async (_, { ahead, way, known }, difference) => {
  await keyValueStore.setItem('serverTimeStorageKey', String(known));
  jest.spyOn(GlobalApi, 'getServerTime').mockImplementation(async () => {
    if (way === null) throw new Error('No network');
    now += way;
    // The server has read its clock at once: all the time was spent on the way back.
    return { serverTime: now - way - ahead };
  });
  await ServerTimeService.configure();
  expect(ServerTimeService.getTimeDiff()).toBe(difference);
});

it('follows both clocks while the app is open: the device’s at once when it is put back, the others by any answer', () => {
  let passed = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => passed);
  const wait = (ms: number) => {
    passed += ms;
    now += ms;
  };
  const seeAnswer = (date = now) => ApiClient.emit('answered', { askedAt: now, date });
  seeAnswer(now - HOUR);
  const difference = ServerTimeService.getTimeDiff();
  expect(Math.abs(difference - HOUR)).toBeLessThanOrEqual(2000);
  wait(5000);
  now -= HOUR;
  expect(ServerTimeService.getTimeDiff()).toBe(0);
  seeAnswer();
  expect(ServerTimeService.getTimeDiff()).toBe(0);

  now += HOUR;
  seeAnswer(now - HOUR);
  expect(ServerTimeService.getTimeDiff()).toBe(difference);
  // The server's clock is put right.
  seeAnswer();
  expect(ServerTimeService.getTimeDiff()).toBe(0);
});
