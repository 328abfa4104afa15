import { showAlert } from '#/platform/alert';
import { NetInfoWatcher } from './NetInfoWatcher';
import { checkServer, noteLoss, noteOutage } from './serverState';

jest.mock('#/platform/alert');
jest.useFakeTimers();

const PROFILE = '/user/common-profile.json';
const askForPuzzles = jest.fn<Promise<Response>, []>();
globalThis.fetch = askForPuzzles;

const answer = (status: number, type = 'application/json') =>
  askForPuzzles.mockImplementation(async () => new Response('', { status, headers: { 'Content-Type': type } }));
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const closeAlert = () => jest.mocked(showAlert).mock.lastCall?.[2]?.[0].onPress?.();

beforeEach(async () => {
  answer(403);
  await pass(60_000);
  closeAlert();
  jest.clearAllMocks();
});

test('an outage is told once, however often it refuses, and ends some seconds after the server is back', async () => {
  answer(503);
  for (let time = 0; time < 120; time += 12) {
    noteOutage(PROFILE);
    await pass(12_000);
    closeAlert();
  }
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(NetInfoWatcher.isOffline).toBe(true);
  answer(403);
  await pass(4000);
  expect(NetInfoWatcher.isOffline).toBe(false);
  await pass(60_000);
  noteOutage(PROFILE);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

test('where a service fails but puzzles come, the server isn’t gone; failed statistics aren’t even told', async () => {
  noteOutage('/service/analytics/api/activity');
  await pass(0);
  expect(askForPuzzles).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
  noteOutage(PROFILE);
  await pass(0);
  expect(askForPuzzles).toHaveBeenCalled();
  expect(NetInfoWatcher.isOffline).toBe(false);
});

test('the sign-in page of a hotel’s Wi-Fi doesn’t count as the server', async () => {
  answer(200, 'text/html');
  checkServer();
  await pass(0);
  expect(NetInfoWatcher.isOffline).toBe(true);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a server that no longer answers counts as gone after some seconds, but not after a moment', async () => {
  askForPuzzles.mockRejectedValue(new TypeError('Failed to fetch'));
  noteLoss();
  await pass(3000);
  answer(403);
  await pass(1000);
  expect(NetInfoWatcher.isOffline).toBe(false);
  askForPuzzles.mockRejectedValue(new TypeError('Failed to fetch'));
  noteLoss();
  await pass(4000);
  expect(NetInfoWatcher.isOffline).toBe(true);
  expect(showAlert).not.toHaveBeenCalled();
});
