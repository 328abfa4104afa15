import { type ClientRequest, type IncomingMessage, request } from 'node:http';
import type { Socket } from 'node:net';
import { GuessingError, GuessLimits } from './accounts/GuessLimits';
import { startBackend, type TestBackend } from './testing/startBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

type Headers = Record<string, string>;

/** Unlike `fetch` it sends any header, as strangers do. */
const open = (method: string, path: string, headers: Headers): ClientRequest =>
  request(backend.address + path, { method, headers, agent: false });

function send(method: string, path: string, headers: Headers = {}, body = ''): Promise<IncomingMessage> {
  return new Promise((resolve, reject) => {
    const sent = open(method, path, headers);
    sent.on('response', answer => resolve(answer.resume()));
    sent.on('error', reject);
    sent.end(body);
  });
}

const JSON_TYPE = { 'content-type': 'application/json' };

test('a request that can’t be understood is refused as the caller’s mistake, not answered with a failure', async () => {
  const child = await backend.newDevice().register();
  const { user_id } = (await child.get('/user/common-profile.json')).common_profile;
  const requests: [method: string, path: string, headers?: Headers, body?: string][] = [
    ['GET', '/user/common-profile.json?constructor[]=1'],
    ['GET', '/service/analytics/api/user/activity/daily?to=2027-01-02&from=2027-01-01%2023:59:60'],
    ['GET', '/media/constructor.svg'],
    ['GET', '/service/image/proxy?src=%&h=100'],
    ['GET', '/service/image/proxy?src=/media/avatars/1.svg&h=1999'],
    ['POST', '/service/analytics/api/event', JSON_TYPE, '['.repeat(20_000) + ']'.repeat(20_000)],
    ['POST', '/service/profiles/api/avatars', { 'content-type': 'multipart/form-data; boundary=x' }, 'no form'],
    ['PUT', `/service/analytics/api/preferences/${user_id}`, JSON_TYPE, '{"max_active_time":0.5}'],
    ['POST', '/user/certificate/save-request.json', JSON_TYPE, '{"certificate_id":11,"name":"A\\u0001"}'],
    ...['{}', '{"items":{}}', '{"items":[{}]}'].map((zone): [string, string, Headers, string] => [
      'POST',
      '/service/training/api/problem/80322/passing',
      JSON_TYPE,
      `{"solution":{"content":{"graphic_state":{"18:612":{"droppable":${zone}}}}}}`,
    ]),
  ];
  for (const [method, path, headers, body] of requests) {
    const { statusCode } = await send(method, path, { authorization: `Bearer ${child.accessToken}`, ...headers }, body);
    expect(`${path} ${statusCode}`).toMatch(/ 4\d\d$/);
  }
});

const UPGRADE = {
  connection: 'Upgrade',
  upgrade: 'websocket',
  'sec-websocket-version': '13',
  'sec-websocket-key': 'AAAAAAAAAAAAAAAAAAAAAA==',
};

test('the socket survives any frame, and refuses foreign pages', async () => {
  expect((await send('GET', '/notification', { ...UPGRADE, origin: 'http://elsewhere.example' })).statusCode).toBe(403);

  const socket = await new Promise<Socket>(resolve => {
    const opened = open('GET', '/notification', { ...UPGRADE, origin: backend.address });
    opened.on('upgrade', (_, connection) => resolve(connection)).end();
  });
  const sendFrame = (name: string, args: object) => {
    // A text of 126 to 65535 bytes, under a mask of zeros.
    const text = Buffer.from(JSON.stringify({ name, arguments: args }).padEnd(126));
    socket.write(Buffer.concat([Buffer.from([0x81, 0xfe, text.length >> 8, text.length & 0xff, 0, 0, 0, 0]), text]));
  };
  sendFrame('auth', { token: { toString: 1 } });
  const { accessToken } = await backend.newDevice().register();
  sendFrame('auth', { token: accessToken });
  sendFrame('updateCounts', {});
  expect(String(await new Promise(resolve => socket.once('data', resolve)))).toContain('updateCounts');
  socket.destroy();
});

test('the backend stops without waiting for a sleeping tablet', async () => {
  const ending = await startBackend();
  await new Promise(resolve => {
    const sleeper = request(`${ending.address}/notification`, { headers: UPGRADE, agent: false });
    sleeper.on('upgrade', (_, socket) => resolve(socket.pause())).end();
  });
  const start = Date.now();
  await ending.close();
  expect(Date.now() - start).toBeLessThan(3000);
});

test('the routes for tests answer this machine alone, and no foreign page that it shows', async () => {
  const setClock = async (headers: Headers) =>
    (await send('POST', '/__control/clock', headers, '{"offset_ms":0}')).statusCode;
  expect(await setClock(JSON_TYPE)).toBe(200);
  const strangers: Headers[] = [
    { 'x-forwarded-for': '192.168.1.20' },
    { origin: 'http://elsewhere.example' },
    { origin: 'null' },
    { origin: 'http://elsewhere.example', host: 'elsewhere.example' },
  ];
  for (const headers of strangers) expect(await setClock({ ...JSON_TYPE, ...headers })).toBe(403);
});

test('a short link leads to the app, whatever host its maker names', async () => {
  const host = 'elsewhere.example';
  const shorten = async (path: string) => {
    const { body } = await new Promise<{ body: string }>(resolve => {
      const sent = open('POST', '/api/createShortLink', { ...JSON_TYPE, host });
      sent.on('response', async answer => resolve({ body: (await answer.toArray()).join('') }));
      sent.end(JSON.stringify({ link: `http://${host}${path}` }));
    });
    return new URL(JSON.parse(body).link).pathname;
  };
  expect((await send('GET', await shorten('/cabinet?a-token=1'))).headers.location).toBe('/cabinet?a-token=1');
  expect(await shorten('//elsewhere.example/')).toBe('//elsewhere.example/');
});

test('guessing a password is slowed down for the guesser’s address, not for the family', async () => {
  const login = 'ann@example.com';
  await backend.newDevice().post('/__control/user', { name: 'Ann', email: login, password: 'secret of Ann' });
  const signIn = async (password: string, address: string) => {
    const headers = { ...JSON_TYPE, 'x-forwarded-for': address };
    return (await send('POST', '/auth/authenticate.json', headers, JSON.stringify({ login, password }))).statusCode;
  };
  for (let guess = 0; guess < 20; guess += 1) expect(await signIn('secret', '192.168.1.20')).toBe(200);
  expect(await signIn('secret of Ann', '192.168.1.20')).toBe(429);
  expect(await signIn('secret of Ann', '192.168.1.21')).toBe(200);
});

test('while five passwords of a home wait to be checked, it may send no more', async () => {
  const limits = new GuessLimits();
  let end = (_isRight: boolean) => {};
  const checked = new Promise<boolean>(resolve => {
    end = resolve;
  });
  const guess = (address: string) => limits.check('ann@example.com', address, () => checked);
  const waiting = Array.from({ length: 5 }, () => guess('192.168.1.20'));
  await expect(guess('192.168.1.20')).rejects.toThrow(GuessingError);
  waiting.push(guess('192.168.1.21'));
  end(false);
  expect(await Promise.all(waiting)).toEqual(Array(6).fill(false));
});
