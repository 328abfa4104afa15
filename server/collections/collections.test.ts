import Database from 'better-sqlite3';
import { Accounts } from '../accounts/Accounts';
import { accountsMigrations } from '../accounts/migrations';
import { Clock } from '../Clock';
import { type Device, startBackend, type TestBackend } from '../testing/startBackend';
import { trainingMigrations } from '../training/migrations';
import { Progress } from '../training/Progress';
import { getSeasonCup, getWonCups } from './cups';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

interface Card {
  id: number;
  collection_id: number;
  opened: boolean;
  price: number;
  purchase: { id: number; bought: boolean } | null;
}
const ownedBy = async (device: Device): Promise<Card[]> =>
  (await device.get('/collection/list.json')).collections
    .flatMap((collection: { cards: Card[] }) => collection.cards)
    .filter(({ purchase }: Card) => purchase);

test('a full present gives a closed sticker, which the child opens later', async () => {
  const child = await backend.newDevice().register();
  const ask = (key: string) =>
    child.call('GET', '/collection/card/situational?for_free=true', undefined, { key: `present number ${key}` });
  const { card } = (await ask('1')).body;
  expect(card).toMatchObject({ opened: false, purchase: { bought: true } });
  expect((await ask('1')).body.card.id).toBe(card.id);
  expect((await ownedBy(child)).map(({ id, opened }) => [id, opened])).toEqual([[card.id, false]]);
  expect((await ask('2')).body.card.id).not.toBe(card.id);
  await child.post(`/collection/card/ajax/open/${card.id}`);
  expect((await ownedBy(child)).find(({ id }) => id === card.id)?.opened).toBe(true);
  expect(await ownedBy(await backend.newDevice().register())).toEqual([]);

  // Another device may ask weeks later, after further presents.
  await child.post('/__control/clock', { offsetMs: 30 * 24 * 3600_000 });
  await child.signIn(child.refreshToken);
  await ask('3');
  expect((await ask('1')).body.card.id).toBe(card.id);
  await child.post('/__control/clock', { offsetMs: 0 });
});

test('a sticker is offered for stars the child has, paid once and at most twice a day', async () => {
  const { refresh_token } = await backend.newDevice().post('/__control/user', { stars: 500 });
  const child = await backend.newDevice().signIn(refresh_token);
  const balance = async () => (await child.get('/user/common-profile.json')).common_profile.stars_on_balance;
  const offer = async () => (await child.get('/collection/card/situational')).card as Card | undefined;

  let paid = 0;
  for (const _ of [1, 2]) {
    const card = (await offer())!;
    const order = { purchaseId: card.purchase!.id, loadParams: { shopParts: 4 } };
    expect((await child.post('/cart/add-purchase.json', order)).invalid_cart).toBe(false);
    await child.post('/cart/wait-payment.json');
    await child.post('/cart/wait-payment.json');
    expect((await child.post('/cart/add-purchase.json', order)).invalid_cart).toBe(true);
    paid += card.price;
    expect(await balance()).toBe(500 - paid);
  }
  expect(await offer()).toBeUndefined();
  expect(await (await backend.newDevice().register()).get('/collection/card/situational')).toEqual({});
});

/** Opens a socket like a device. It hasn't sent its `auth` frame yet. */
async function connect() {
  const { WebSocket } = jest.requireActual('ws');
  const socket = new WebSocket(`${backend.address.replace('http', 'ws')}/notification?version=3`);
  const next = () =>
    new Promise<{ name: string; arguments: object }>(resolve =>
      socket.once('message', (data: Buffer) => resolve(JSON.parse(String(data).replace('json:', '')))),
    );
  await new Promise(resolve => socket.once('open', resolve));
  const send = (name: string, args = {}) => socket.send(`json:${JSON.stringify({ name, arguments: args })}`);
  return { socket, next, send };
}

test('the socket tells what the child has earned until it was looked at', async () => {
  const { refresh_token } = await backend.newDevice().post('/__control/user', { solved: 1 });
  const child = await backend.newDevice().signIn(refresh_token);
  const { socket, next, send } = await connect();
  send('getNewAchievements');
  send('auth', { token: child.accessToken });
  send('getNewAchievements');
  const event = await next();
  expect(event).toMatchObject({ name: 'updateAchievements', arguments: { newAchievements: [{ id: 101 }] } });
  await child.post('/user/achievement/look/101.json');
  send('getNewAchievements');
  send('updateCounts');
  expect(await next()).toEqual({ name: 'updateCounts', arguments: { messagesApp: 0 } });

  // The socket stays open after its child is deleted. Its next frame must not end the backend.
  await child.post('/user/remove-current-user.json');
  send('getNewAchievements');
  send('auth', { token: (await backend.newDevice().register()).accessToken });
  send('updateCounts');
  expect((await next()).name).toBe('updateCounts');
  socket.close();
});

test('a border that is won while no device is connected is announced to the next one', async () => {
  const { refresh_token } = await backend.newDevice().post('/__control/user', { stars: 895 });
  const child = await backend.newDevice().signIn(refresh_token);
  const comeAndHear = async () => {
    const { socket, next, send } = await connect();
    send('auth', { token: child.accessToken });
    send('getNewAchievements');
    const event = await next();
    socket.close();
    await new Promise(resolve => socket.once('close', resolve));
    return event;
  };
  expect((await comeAndHear()).name).toBe('updateAchievements');
  await child.call('PUT', '/service/awards/api/user/welcome-award/1');
  const event = { name: 'zendry-profiles.newAvatarBorderIsAvailable', arguments: { avatar_border_id: 3 } };
  expect(await comeAndHear()).toEqual(event);
  expect((await comeAndHear()).name).toBe('updateAchievements');
});

test('enough puzzles in a month win the cup that the app shows, until its last evening in the child’s time zone', async () => {
  const timezone = 'America/Los_Angeles';
  const evening = Date.parse('2027-01-31T20:00-08:00');
  await backend.newDevice().post('/__control/clock', { offset_ms: evening - Date.now() });
  const cupsOf = async (solved: number) => {
    const { refresh_token } = await backend.newDevice().post('/__control/user', { solved, timezone });
    const child = await backend.newDevice().signIn(refresh_token);
    const { rewards } = (await child.get('/service/rating/api/settings')).seasons.current;
    return { won: (await ownedBy(child)).map(({ id }) => id), now: rewards[0].params.id };
  };
  expect((await cupsOf(5)).won).toEqual([]);
  const { won, now } = await cupsOf(40);
  expect(now).toBe(getSeasonCup('2027-01'));
  expect(won).toEqual([now]);
  await backend.newDevice().post('/__control/clock', { offset_ms: 0 });
});

test('the 50th right answer of a month wins its cup, whatever other months bring and wherever the family goes', () => {
  const database = new Database(':memory:');
  for (const step of [...accountsMigrations.steps, ...trainingMigrations.steps]) database.exec(step);
  const clock = new Clock();
  const accounts = new Accounts(database, clock);
  const progress = new Progress(database, clock, accounts);
  const child = accounts.addFamily({ timezone: 'America/Los_Angeles' });
  let problemId = 0;
  const solve = (count: number, last: string, isCorrect = true) => {
    for (let left = count; left > 0; left--, problemId++) {
      const attempt = { tenant: '', threadId: 1, problemId, isCorrect, isGivenUp: !isCorrect, isQuiz: false } as const;
      progress.add(child, attempt, Date.parse(last) - (left - 1) * 1000);
    }
  };
  solve(50, '2027-03-31T23:59:59-07:00');
  solve(49, '2027-04-01T00:01:00-07:00');
  solve(1, '2027-04-30T12:00:00-07:00', false);
  accounts.followTimezone(child, 'Asia/Tokyo');
  solve(60, '2027-06-01T00:01:00+09:00');
  expect([...getWonCups(database, child)]).toEqual([
    [getSeasonCup('2027-03'), Date.parse('2027-03-31T23:59:59-07:00')],
    [getSeasonCup('2027-06'), Date.parse('2027-06-01T00:00:50+09:00')],
  ]);

  // The cups begin anew after 14 months, and the child still lacks 12 of them.
  const months = Array.from({ length: 12 }, (_, index) => new Date(Date.UTC(2028, 2 + index, 15)).toISOString());
  for (const month of months) solve(50, month);
  expect(getWonCups(database, child).size).toBe(14);
  const atStart = months.map(month => getWonCups(database, child, month.slice(0, 7)));
  expect(atStart.map(({ size }) => size)).toEqual(months.map((_, index) => 2 + index));
  expect(getSeasonCup('2029-03', getWonCups(database, child))).toBeUndefined();
  database.close();
});

test('a cup that was won before the update stays', () => {
  const database = new Database(':memory:');
  for (const step of [...accountsMigrations.steps, ...trainingMigrations.steps.slice(0, 3)]) database.exec(step);
  const wonAt = Date.parse('2026-12-31T23:59:59Z');
  database.exec(`INSERT INTO accounts VALUES (1, NULL, NULL, 0);
    INSERT INTO users VALUES (1, 1, 0, 0, 0, 0, '{}', 0);
    WITH RECURSIVE problem (id) AS (SELECT 1 UNION ALL SELECT id + 1 FROM problem WHERE id < 50)
    INSERT INTO passings SELECT id, 1, '', 101, id, 1, 1, 0, 10, ${wonAt} FROM problem`);
  for (const step of trainingMigrations.steps.slice(3)) database.exec(step);
  expect([...getWonCups(database, 1)]).toEqual([[getSeasonCup('2026-12'), wonAt]]);
  database.close();
});
