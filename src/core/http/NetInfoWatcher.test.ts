import NetInfo, { type NetInfoChangeHandler } from '@react-native-community/netinfo';
import { NetInfoWatcher } from './NetInfoWatcher';

let isReachable = true;
let tell: NetInfoChangeHandler;
const events: string[] = [];

const report = (now: boolean) => {
  isReachable = now;
  tell({ isInternetReachable: now } as never);
};

beforeAll(() => {
  jest.useFakeTimers();
  jest.spyOn(NetInfo, 'refresh').mockImplementation(async () => ({ isInternetReachable: isReachable }) as never);
  jest.spyOn(NetInfo, 'addEventListener').mockImplementation(listener => {
    tell = listener;
    return () => {};
  });
  NetInfoWatcher.start('http://localhost/server-time.php');
  for (const name of ['show', 'close', 'back'] as const) NetInfoWatcher.subscribe(name, () => events.push(name));
});

beforeEach(() => {
  events.length = 0;
});

test('a short loss of the network is not shown, but its end is told like that of a longer one', async () => {
  report(true);
  expect(events).toEqual(['close']);
  report(false);
  await jest.advanceTimersByTimeAsync(3000);
  report(true);
  await jest.advanceTimersByTimeAsync(6000);
  expect(events).toEqual(['close', 'back', 'close']);
  report(false);
  await jest.advanceTimersByTimeAsync(5000);
  report(true);
  expect(events.slice(3)).toEqual(['show', 'back', 'close']);
});

test('a lost connection is told only when the child has left a game that needs none', async () => {
  const leave = NetInfoWatcher.hideOfflineState();
  report(false);
  await jest.advanceTimersByTimeAsync(6000);
  expect(events).toEqual([]);
  leave();
  await jest.advanceTimersByTimeAsync(0);
  expect(events).toEqual(['show']);
  report(true);
});

test('an outage of the server shows at once, and its end is told like that of a loss of the network', async () => {
  NetInfoWatcher.setIsServerReachable(false);
  await jest.advanceTimersByTimeAsync(0);
  expect(events).toEqual(['show']);
  expect(NetInfoWatcher.isOffline).toBe(true);
  NetInfoWatcher.setIsServerReachable(true);
  await jest.advanceTimersByTimeAsync(0);
  expect(events).toEqual(['show', 'back', 'close']);
});

test('waiting requests go out in their order when the network is back', async () => {
  const sent: string[] = [];
  const answers: unknown[] = [];
  report(false);
  for (const name of ['first', 'second']) {
    const resend = async () => {
      sent.push(name);
      return name;
    };
    NetInfoWatcher.addPendingRequest(result => answers.push(result), resend);
  }
  report(true);
  report(true);
  expect(sent).toEqual(['first', 'second']);
  expect(await Promise.all(answers)).toEqual(['first', 'second']);
  // The monitor hasn't noticed this loss. An answer of the server tells that it is over.
  events.length = 0;
  NetInfoWatcher.addPendingRequest(
    () => {},
    async () => {},
  );
  NetInfoWatcher.processPendingRequests();
  expect(events).toEqual(['back']);
});

test('a request that fails again after a good answer is sent again soon, however long the outage was', async () => {
  let attempts = 0;
  let isLost = true;
  const resend = async () => {
    attempts += 1;
    if (isLost) NetInfoWatcher.addPendingRequest(() => {}, resend);
  };
  NetInfoWatcher.addPendingRequest(() => {}, resend);
  await jest.advanceTimersByTimeAsync(20_000);
  attempts = 0;
  NetInfoWatcher.processPendingRequests();
  isLost = false;
  await jest.advanceTimersByTimeAsync(1000);
  expect(attempts).toBe(2);
});
