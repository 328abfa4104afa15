import { AppState, type AppStateStatus } from 'react-native';
import { deviceEvents } from '../deviceEvents';
import { ApiClient } from '../http/ApiClient';
import { appStore } from '../store/appStore';
import { clearStore } from '../store/clearStore';
import { ActivityService } from './ActivityService';

const MINUTE = 60_000;

let post: jest.SpyInstance;
let changeAppState: (state: AppStateStatus) => void;

/** For each report, the id of the record that it continues and its milliseconds by activity. */
const getReports = () => post.mock.calls.map(([, { id, durationsByType }]) => [id, durationsByType]);
const tap = () => deviceEvents.emit('user:tap', undefined);
const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

/** All the time that was reported. */
const getTotal = () => post.mock.calls.reduce((sum, [, { duration }]) => sum + duration, 0);

// One clock for all tests: it never goes back.
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

beforeEach(async () => {
  post = jest.spyOn(ApiClient, 'post').mockResolvedValue({ data: { id: 5, state: 'active' } });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_name, listener) => {
    changeAppState = listener;
    return { remove: () => {} } as never;
  });
  appStore.dispatch(clearStore());
  ActivityService.setActivityType(undefined);
  ActivityService.init(1);
  await wait(MINUTE);
  tap();
});

afterEach(() => {
  ActivityService.destroy();
  jest.restoreAllMocks();
});

it('books the time from the first touch to the screens the child was on', async () => {
  await wait(10_000);
  ActivityService.setActivityType('game:memory');
  await wait(20_000);
  expect(getReports().at(-1)).toEqual([5, { other: 10_000, 'game:memory': 20_000 }]);
  expect(getTotal()).toBe(30_000);
  expect(appStore.getState().global.activityState).toBe('active');
});

it('asks at once whether the child who takes over may still play today, and books it no time of the one before', async () => {
  await wait(10_000);
  post.mockResolvedValue({ data: { id: 6, state: 'cooldown' } });
  appStore.dispatch(clearStore());
  ActivityService.init(2);
  await wait(MINUTE);
  expect(getReports().slice(2)).toEqual([[null, { other: 0 }]]);
  expect(appStore.getState().global.activityState).toBe('cooldown');
});

it.each<[string, () => void]>([
  ['lies there', () => {}],
  ['loads the profile again and again', () => ActivityService.init(1)],
  ['asks for the daily limit', () => ActivityService.sendActivity()],
  ['is unlocked', () => changeAppState('active')],
])('a device that nobody touches counts one minute while it %s', async (_, stir) => {
  for (let times = 0; times < 25; times += 1) {
    await wait(25_000);
    stir();
  }
  expect(getTotal()).toBe(MINUTE);
  tap();
  await wait(10 * MINUTE);
  expect(getTotal()).toBe(2 * MINUTE);
});

it.each([
  [3, 5],
  [41, null],
])('after %i minutes in the background it goes on with record %s, from the next touch', async (minutes, record) => {
  await wait(10_000);
  changeAppState('background');
  await wait(minutes * MINUTE);
  changeAppState('active');
  await wait(10_000);
  expect(getTotal()).toBe(10_000);
  tap();
  expect(getReports().at(-1)).toEqual([record, { other: 0 }]);
});
