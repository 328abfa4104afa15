import { ApiClient } from './ApiClient';
import { NetInfoWatcher } from './NetInfoWatcher';
import { webSocketClient } from './webSocketClient';

class FakeSocket {
  static readonly OPEN = 1;
  static all: FakeSocket[] = [];
  readyState = 0;
  sent: string[] = [];
  onopen = async () => {};
  onclose = () => {};
  onmessage = (_event: { data: string }) => {};

  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }

  async accept(): Promise<void> {
    this.readyState = FakeSocket.OPEN;
    await this.onopen();
  }

  send(frame: string): void {
    this.sent.push(JSON.parse(frame.replace('json:', '')).name);
  }

  close(): void {
    this.readyState = 3;
    this.onclose();
  }
}

const last = () => FakeSocket.all[FakeSocket.all.length - 1];
const say = (name: string, args: object) =>
  last().onmessage({ data: `json:${JSON.stringify({ name, arguments: args })}` });

beforeEach(() => {
  jest.useFakeTimers();
  FakeSocket.all = [];
  globalThis.WebSocket = FakeSocket as never;
  jest.spyOn(ApiClient, 'getAccessToken').mockResolvedValue('token');
  jest.spyOn(ApiClient, 'getTokenExpDate').mockImplementation(() => Date.now() + 60_000);
});

afterEach(() => {
  webSocketClient.close();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('sends the access token first, then the requests that waited, and later the next token in time', async () => {
  webSocketClient.open();
  webSocketClient.sendRequest('getNewAchievements');
  webSocketClient.sendRequest('updateCounts');
  await last().accept();
  expect(last().sent).toEqual(['auth', 'getNewAchievements', 'updateCounts']);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(last().sent.slice(3)).toEqual(['auth']);
});

it('comes back after every loss and keeps its listeners', async () => {
  const listener = jest.fn();
  webSocketClient.open();
  webSocketClient.listen('updateCounts', listener);
  await last().accept();
  last().close();
  webSocketClient.sendRequest('updateCounts');
  await jest.advanceTimersByTimeAsync(2000);
  expect(FakeSocket.all).toHaveLength(2);
  await last().accept();
  expect(last().sent).toEqual(['auth', 'updateCounts']);
  say('updateCounts', { messagesApp: 3 });
  expect(listener.mock.calls).toEqual([[{ messagesApp: 3 }]]);
});

it('tells its listeners that the profile has changed whenever it may have missed that event', async () => {
  const listener = jest.fn();
  webSocketClient.open();
  webSocketClient.listen('zendry_by.profileUpdated', listener);
  await last().accept();
  expect(listener).toHaveBeenCalledTimes(0);
  last().close();
  await jest.advanceTimersByTimeAsync(2000);
  await last().accept();
  expect(listener).toHaveBeenCalledTimes(1);
  // The network is back, while the connection doesn't know yet that it has died.
  await jest.advanceTimersByTimeAsync(20_000);
  NetInfoWatcher.emit('back', undefined);
  await last().accept();
  expect([FakeSocket.all.length, listener.mock.calls.length]).toEqual([3, 2]);
});

it('forgets the listeners and the connection of one child before the next', async () => {
  const listener = jest.fn();
  webSocketClient.open();
  webSocketClient.listen('updateCounts', listener);
  const former = last();
  webSocketClient.close();
  webSocketClient.open();
  await last().accept();
  former.onmessage({ data: 'json:{"name":"updateCounts"}' });
  say('updateCounts', {});
  await jest.advanceTimersByTimeAsync(5000);
  expect(listener).not.toHaveBeenCalled();
  expect(FakeSocket.all).toHaveLength(2);
});
