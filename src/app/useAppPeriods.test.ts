import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { appStore } from '#/core/store/appStore';
import { setSessionAward } from '#/core/store/globalActions';
import { useAppPeriods } from './useAppPeriods';

const MINUTE = 60_000;
let turn: (state: AppStateStatus) => void;

function start() {
  const reports = jest.spyOn(Analytics, 'reportEvent').mockResolvedValue();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    turn = listener;
    return { remove: () => {} };
  });
  const remount = jest.fn();
  renderHook(() => useAppPeriods({ current: 'Memory' }, 0, remount));
  return { reports, remount };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('each period is reported with its own length and awards', () => {
  const { reports } = start();
  appStore.dispatch(setSessionAward(3, 'stars'));
  jest.advanceTimersByTime(10_000);
  turn('background');
  jest.advanceTimersByTime(MINUTE);
  turn('active');
  appStore.dispatch(setSessionAward(1, 'stars'));
  jest.advanceTimersByTime(5000);
  turn('background');
  const params = reports.mock.calls.map(([, given]) => given);
  expect(params).toEqual([
    expect.objectContaining({ screen: 'Memory', seconds: 10, stars: 3, last_activity: 'none' }),
    expect.objectContaining({ seconds: 5, stars: 1 }),
  ]);
});

test('only after more than five minutes away the app starts again', () => {
  const { remount } = start();
  turn('background');
  jest.advanceTimersByTime(5 * MINUTE - 1000);
  turn('active');
  jest.runAllTimers();
  expect(remount).not.toHaveBeenCalled();
  turn('background');
  jest.advanceTimersByTime(5 * MINUTE + 1000);
  turn('active');
  jest.runAllTimers();
  expect(remount).toHaveBeenCalledTimes(1);
});
