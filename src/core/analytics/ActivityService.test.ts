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

beforeEach(async () => {
  jest.useFakeTimers({ now: 1_000_000 });
  post = jest.spyOn(ApiClient, 'post').mockResolvedValue({ data: { id: 5, state: 'active' } });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_name, listener) => {
    changeAppState = listener;
    return { remove: () => {} } as never;
  });
  await wait(MINUTE);
  ActivityService.setActivityType(undefined);
  ActivityService.init();
  await wait(0);
});

afterEach(() => {
  ActivityService.destroy();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('books the time to the screens the child was on', async () => {
  await wait(10_000);
  ActivityService.setActivityType('game:memory');
  await wait(20_000);
  expect(getReports()).toEqual([
    [null, { other: 0 }],
    [5, { other: 10_000, 'game:memory': 20_000 }],
  ]);
  expect(appStore.getState().global.activityState).toBe('active');
});

it('asks at once whether the child who takes over may still play today', async () => {
  await wait(10_000);
  post.mockResolvedValue({ data: { id: 6, state: 'cooldown' } });
  appStore.dispatch(clearStore());
  ActivityService.init();
  await wait(0);
  expect(getReports().at(-1)?.[0]).toBeNull();
  expect(appStore.getState().global.activityState).toBe('cooldown');
});

it('stops a minute after the last tap, but not during a film', async () => {
  ActivityService.setActivityType('video:7');
  await wait(5 * MINUTE);
  expect(getReports()).toHaveLength(11);
  ActivityService.setActivityType('game:memory');
  tap();
  await wait(MINUTE);
  const count = getReports().length;
  await wait(10 * MINUTE);
  expect(getReports()).toHaveLength(count);
  tap();
  await wait(0);
  expect(getReports().slice(count)).toEqual([[5, { 'game:memory': 0 }]]);
});

it.each<[string, () => Promise<void>]>([
  ['lies untouched', () => wait(3 * MINUTE)],
  [
    'sleeps',
    async () => {
      changeAppState('background');
      await wait(3 * MINUTE);
    },
  ],
])('asking for the daily limit counts no time on a device that %s', async (_, rest) => {
  await rest();
  const count = getReports().length;
  post.mockResolvedValue({ data: { id: 5, state: 'cooldown' } });
  ActivityService.sendActivity();
  await wait(10 * MINUTE);
  expect(getReports().slice(count)).toEqual([[5, {}]]);
  expect(appStore.getState().global.activityState).toBe('cooldown');
});

it.each([
  [3, 5],
  [41, null],
])('after %i minutes in the background it goes on with record %s', async (minutes, record) => {
  changeAppState('background');
  await wait(minutes * MINUTE);
  expect(getReports()).toHaveLength(2);
  changeAppState('active');
  await wait(0);
  expect(getReports()[2]).toEqual([record, { other: 0 }]);
});
