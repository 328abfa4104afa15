import { keyValueStore } from '#/platform/keyValueStore';
import { setIdentityReaders } from '../identity';
import { offlineCopies } from '../storage/offlineCopies';
import { Storage } from '../storage/Storage';
import { ApiClient, TokenUnavailableError } from './ApiClient';
import { CANCELED_BY_USER } from './canceled';
import { FakeServer, makeToken } from './fakeServer';

jest.mock('./serverState');

const flush = () => new Promise(resolve => setTimeout(resolve, 5));

let server: FakeServer;

beforeEach(async () => {
  server = new FakeServer();
  ApiClient.resetToken();
  ApiClient.setToken('refresh');
  ApiClient.setCancelToken(undefined);
  await offlineCopies.forgetPersonal();
  ApiClient.resetAccessToken();
});

describe('access token', () => {
  it('is asked for once by requests that go out together, and kept', async () => {
    await Promise.all([ApiClient.get('/a'), ApiClient.get('/b'), ApiClient.get('/c')]);
    await ApiClient.get('/d');
    expect(server.tokenRequests).toEqual(['refresh']);
    for (const { headers } of server.requests) expect(headers.Authorization).toBe(`Bearer ${makeToken()}`);
  });

  it('is renewed five minutes before it ends', async () => {
    server.answerToken(() => ({ body: { token: makeToken('child', 300) } }));
    await ApiClient.get('/a');
    await ApiClient.get('/b');
    expect(server.tokenRequests).toHaveLength(2);
  });

  it('of a former user never serves the next one, however late it comes', async () => {
    let answerFormer = () => {};
    server.answerToken(async refreshToken => {
      if (refreshToken === 'refresh') await new Promise<void>(resolve => (answerFormer = resolve));
      return { body: { token: makeToken(refreshToken) } };
    });
    const waiting = expect(ApiClient.get('/waiting')).rejects.toThrow(CANCELED_BY_USER);
    await flush();
    ApiClient.setToken('next');
    await ApiClient.get('/next');
    answerFormer();
    await waiting;
    await ApiClient.get('/later');
    const owners = server.requests.map(({ headers }) => headers.Authorization);
    expect(new Set(owners)).toEqual(new Set([`Bearer ${makeToken('next')}`]));
  });

  it('goes to our own servers only', async () => {
    await ApiClient.get('https://elsewhere.example/page');
    await ApiClient.get('//elsewhere.example/page');
    for (const { headers } of server.requests) expect(headers.Authorization).toBeUndefined();
  });

  it('that has expired unnoticed is renewed, and the refused request is sent again with the same key', async () => {
    await ApiClient.get('/a');
    server.answerToken(() => ({ body: { token: makeToken('renewed') } }));
    server.answer(({ headers }) => ({ status: headers.Authorization === `Bearer ${makeToken()}` ? 403 : 200 }));
    expect(await ApiClient.post('/answer')).toMatchObject({ status: 200 });
    const [, refused, repeated] = server.requests.map(({ headers }) => headers['Idempotency-Key']);
    expect(repeated).toBe(refused);

    server.answer(() => ({ status: 403 }));
    await expect(ApiClient.post('/forbidden')).rejects.toMatchObject({ response: { status: 403 } });
    expect(server.requests).toHaveLength(5);
    // Nothing tells the server that a deletion comes a second time.
    await expect(ApiClient.delete('/forbidden')).rejects.toMatchObject({ response: { status: 403 } });
    expect(server.requests).toHaveLength(6);
  });

  it.each([
    ['no network' as const],
    [{ status: 400, body: {} }],
    [{ status: 401, body: {} }],
    [{ status: 404, body: {} }],
    [{ status: 429, body: {} }],
    [{ status: 502, body: {} }],
    [{ status: 403, body: null }],
    [{ body: {} }],
    [{ body: { token: 'half.a' } }],
  ])('is missing after the answer %j, which counts as an outage and not as a refusal', async answer => {
    server.answerToken(() => answer);
    server.answer(() => ({ status: 403 }));
    await expect(ApiClient.get('/profile')).rejects.toBeInstanceOf(TokenUnavailableError);
    await expect(ApiClient.findChild('refresh')).rejects.toThrow();
  });

  it('that is refused is asked for a second time before the refusal counts', async () => {
    let refusals = 1;
    server.answerToken(() => (refusals-- > 0 ? { status: 403, body: {} } : { body: { token: makeToken() } }));
    server.answer(({ headers }) => ({ status: headers.Authorization ? 200 : 403 }));
    expect(await ApiClient.get('/profile')).toMatchObject({ status: 200 });
    refusals = 9;
    ApiClient.resetAccessToken();
    await expect(ApiClient.get('/profile')).rejects.toMatchObject({ response: { status: 403 } });
  });
});

describe('keys', () => {
  it('are snake case on the way out and camel case on the way in, lists staying lists', async () => {
    server.answer(() => ({ body: { user_id: 1, list: [{ thread_id: 2 }, [3]], a_1: null } }));
    const { data } = await ApiClient.post(
      '/a',
      { progressOfThreads: true, items: [{ threadId: 1 }] },
      { params: { testLangs: true } },
    );
    expect(server.requests[0].body).toEqual({ progress_of_threads: true, items: [{ thread_id: 1 }] });
    expect(server.requests[0].query).toEqual({ test_langs: true });
    expect(data).toEqual({ userId: 1, list: [{ threadId: 2 }, [3]], a_1: null });
  });

  it('go out as written on request', async () => {
    setIdentityReaders({ getUser: () => null, getDeviceId: async () => 'tablet' });
    await ApiClient.put('/a', { userId: 1 }, { saveCase: true, setDeviceId: true });
    expect(server.requests[0].body).toEqual({ userId: 1, device_id: 'tablet' });
  });
});

describe('failures', () => {
  it('of the server are tried again as the same request, with a fresh token', async () => {
    const statuses = [500, 502, 200];
    server.answer(() => {
      ApiClient.resetAccessToken();
      return { status: statuses.shift() };
    });
    await ApiClient.post('/a', { userId: 1 }, { setDeviceId: true });
    const keys = server.requests.map(({ headers }) => headers['Idempotency-Key']);
    expect(keys).toHaveLength(3);
    expect(new Set(keys)).toEqual(new Set([expect.any(String)]));
    expect(server.requests[2].body).toEqual(server.requests[0].body);
    expect(server.tokenRequests).toHaveLength(3);
  });

  it('end at once when the request allows no retries', async () => {
    server.answer(() => ({ status: 500 }));
    await expect(ApiClient.get('/a', { retries: 0 })).rejects.toThrow();
    expect(server.requests).toHaveLength(1);
  });

  it('for lack of network wait, in their order, for the next good answer', async () => {
    let isOnline = false;
    server.answer(() => (isOnline ? {} : 'no network'));
    const parked = [ApiClient.post('/first', { id: 1 }), ApiClient.get('/second')];
    await expect(ApiClient.get('/now', { ignoreRepeat: true })).rejects.toThrow('Network Error');
    await expect(ApiClient.get('/now', { failOnNetworkError: true })).rejects.toThrow('Network Error');
    isOnline = true;
    await ApiClient.get('/good');
    await Promise.all(parked);
    expect(server.requests.slice(-2).map(({ address }) => address)).toEqual(['/first', '/second']);
    const [lost, sent] = server.to('/first');
    expect(sent.body).toEqual({ id: 1 });
    expect(sent.headers['Idempotency-Key']).toBe(lost.headers['Idempotency-Key']);
  });

  it('never book a waiting change to the next account; it is sent when its own is back', async () => {
    server.answer(() => 'no network');
    // The device's key store has begun to take the next token, which the client doesn't know yet.
    await offlineCopies.forgetPersonal();
    const refused = expect(ApiClient.post('/answer', { id: 1 }, { isKept: true })).rejects.toThrow(CANCELED_BY_USER);
    await flush();
    server.answer(() => ({}));
    ApiClient.setToken('next');
    await ApiClient.get('/good');
    await refused;
    expect(server.to('/answer')).toHaveLength(1);

    ApiClient.setToken('refresh');
    // A second stored request is damaged.
    await keyValueStore.setItem(Storage.getKey('unconfirmed:damaged'), '{"method":"PO');
    // A third one was stored while the device's clock was wrong.
    const early = {
      method: 'POST',
      url: '/early',
      data: { id: 2 },
      headers: {},
      options: {},
      at: Date.parse('2010-01-01'),
    };
    await keyValueStore.setItem(Storage.getKey('unconfirmed:early'), JSON.stringify(early));
    expect(await ApiClient.sendLeft()).toBe(true);
    expect(await ApiClient.sendLeft()).toBe(false);
    expect(server.to('/early')).toHaveLength(1);
    const [lost, sent] = server.to('/answer');
    expect(sent).toMatchObject({ body: { id: 1 }, headers: { 'Idempotency-Key': lost.headers['Idempotency-Key'] } });
  });

  it.each([
    ['never book a change to the next child, even if it is sent while that child is still loading', false],
    ['wait for their child on a full device, too', true],
  ])('%s', async (_, isFull) => {
    const write = jest.spyOn(keyValueStore, 'setItem');
    if (isFull) write.mockRejectedValue(new Error('Full'));
    const turnSession = (userId: number) => {
      server.answerToken(() => ({ body: { token: makeToken(String(userId)) } }));
      ApiClient.resetAccessToken();
    };
    turnSession(1);
    await ApiClient.get('/profile');
    await Storage.setUser({ userId: 1 });
    turnSession(2);
    await expect(ApiClient.post('/answer', {}, { isKept: true })).rejects.toThrow(CANCELED_BY_USER);
    await flush();
    expect(await ApiClient.sendLeft()).toBe(false);
    expect(server.to('/answer')).toEqual([]);
    turnSession(1);
    expect(await ApiClient.sendLeft()).toBe(true);
    Storage.userId = null;
    write.mockRestore();
  });

  it.each([
    [500, true],
    [401, true],
    [403, true],
    [404, true],
    [408, true],
    [429, true],
    [400, false],
    [409, false],
  ])('of the status %i: what was to be sent stays on the device: %s', async (status, isLeft) => {
    server.answer(() => ({ status }));
    await expect(ApiClient.post('/answer', {}, { isKept: true, retries: 0 })).rejects.toThrow();
    await flush();
    server.answer(() => ({}));
    expect(await ApiClient.sendLeft()).toBe(isLeft);
  });

  it('of a full device, which can’t delete an answered request, send it again only after the next start', async () => {
    const remove = jest.spyOn(keyValueStore, 'removeItem').mockRejectedValue(new Error('Full'));
    await ApiClient.post('/answer', {}, { isKept: true });
    await flush();
    expect(await ApiClient.sendLeft()).toBe(false);
    remove.mockRestore();
  });

  it.each([
    ['a lost network', 'no network' as const],
    ['an outage', { status: 503 }],
  ])('by %s leave the request on the device until it ends, but not the token that it needs', async (_what, failure) => {
    server.answer(() => failure);
    const saved = ApiClient.post('/settings', { sound: false }, { isKept: true, withRefreshToken: true });
    await flush();
    const keys = await keyValueStore.getAllKeys();
    const stored = (await Promise.all(keys.map(key => keyValueStore.getItem(key)))).join();
    expect(stored).toContain('sound');
    expect(stored).not.toContain('Bearer');
    server.answer(() => ({}));
    await ApiClient.get('/good');
    await saved;
    expect(server.to('/settings').at(-1)?.headers.Authorization).toBe('Bearer refresh');
  });

  it('include answers that don’t come from the server, which can sign nobody out', async () => {
    for (const status of [200, 403]) {
      server.answer(() => ({ status, body: '<h1>Welcome to the hotel</h1>' }));
      const lost = ApiClient.get('/profile', { ignoreRepeat: true });
      await expect(lost).rejects.toThrow('Something else answered');
    }
  });

  it('of a screen that was left count as canceled; other requests of the app are still answered', async () => {
    const screen = new AbortController();
    ApiClient.setCancelToken(screen);
    server.answer(async () => {
      screen.abort();
      return {};
    });
    const award = ApiClient.put('/award');
    await expect(ApiClient.get('/puzzle', { endsWithScreen: true })).rejects.toThrow(CANCELED_BY_USER);
    expect(await award).toMatchObject({ status: 200 });
  });
});

describe('offline copies', () => {
  const offlineKey = '@req:Topics';
  const load = () => ApiClient.get('/topics', { offlineKey });

  it('answer for every kind of failure and tell its status', async () => {
    server.answer(() => ({ body: { topic_id: 7 } }));
    await load();
    server.answer(() => 'no network');
    expect(await load()).toMatchObject({ data: { topicId: 7 }, fromOffline: true, status: undefined });
    server.answer(() => ({ status: 403 }));
    expect(await load()).toMatchObject({ data: { topicId: 7 }, fromOffline: true, status: 403 });
    server.answer(() => ({ body: {} }));
    expect(await load()).toMatchObject({ data: { topicId: 7 }, fromOffline: true, status: undefined });
    expect(await offlineCopies.read(offlineKey)).toEqual({ data: { topicId: 7 } });
  });

  it('answer a request that takes long, and are renewed by its late answer', async () => {
    server.answer(() => ({ body: { topicId: 7 } }));
    await load();
    let answerLate = () => {};
    server.answer(async () => {
      await new Promise<void>(resolve => (answerLate = resolve));
      return { body: { topicId: 8 } };
    });
    expect(await ApiClient.get('/topics', { offlineKey, patience: 5 })).toEqual({
      data: { topicId: 7 },
      fromOffline: true,
    });
    answerLate();
    await flush();
    expect(await offlineCopies.read(offlineKey)).toEqual({ data: { topicId: 8 } });
  });

  it('that can not be read leave the request its own error', async () => {
    await keyValueStore.setItem(offlineKey, '{"topicId":');
    server.answer(() => ({ status: 404 }));
    await expect(load()).rejects.toMatchObject({ response: { status: 404 } });
  });
});

describe.each([
  ['another child of the account', () => offlineCopies.forgetPersonal()],
  ['another account', () => ApiClient.setToken('next')],
  ['nobody', () => ApiClient.resetToken()],
])('once the device belongs to %s', (_whom, change) => {
  const offlineKey = '@req:Topics';

  it.each([
    ['answers', { body: { topicId: 7 } }],
    ['failures', { status: 404 }],
    ['lost connections', 'no network' as const],
  ])('%s to earlier requests are dropped', async (_what, reply) => {
    await keyValueStore.setItem(offlineKey, '{"topicId":1}');
    server.answer(async () => {
      await change();
      return reply;
    });
    const options = { offlineKey, failOnNetworkError: true };
    await expect(ApiClient.get('/topics', options)).rejects.toThrow(CANCELED_BY_USER);
    expect(await offlineCopies.read(offlineKey)).not.toEqual({ data: { topicId: 7 } });
  });

  it('a change that the server has booked for the child before isn’t sent again', async () => {
    server.answer(async () => {
      await change();
      return {};
    });
    await expect(ApiClient.post('/answer', {}, { isKept: true })).rejects.toThrow(CANCELED_BY_USER);
    await flush();
    expect(await ApiClient.sendLeft()).toBe(false);
  });

  it.each([
    ['a sign-in', { disableTokenInjecting: true }],
    ['what concerns everybody', { outlivesChild: true }],
  ])('%s still gets its answer', async (_what, options) => {
    server.answer(async () => {
      await change();
      return { body: { isHere: true } };
    });
    expect(await ApiClient.get('/for-everybody', options)).toMatchObject({ data: { isHere: true } });
  });
});
