import { createHmac } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { CHILD_EXPERIMENTS } from '../../contract/experiments';
import { Clock } from '../Clock';
import { DAY } from '../dates';
import { openDatabase } from '../storage/openDatabase';
import { type Device, startBackend, type TestBackend } from '../testing/startBackend';
import { Accounts } from './Accounts';
import { accountsMigrations } from './migrations';
import { Tokens } from './Tokens';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const profileOf = async (device: Device) => (await device.get('/user/common-profile.json')).common_profile;

test('only a living token of this backend opens a profile', async () => {
  const child = await backend.newDevice().register();
  const [head, own, signature] = child.accessToken.split('.');
  const { sub, sid } = JSON.parse(Buffer.from(own, 'base64url').toString());
  const claims = Buffer.from(JSON.stringify({ sub, sid, iat: 0, exp: 9_999_999_999 })).toString('base64url');
  const foreign = createHmac('sha256', 'another secret').update(`${head}.${claims}`).digest('base64url');
  const open = (token: string) => child.call('GET', '/user/common-profile.json', undefined, { token });
  for (const token of ['', 'x', `${head}.${claims}.${signature}`, `${head}.${claims}.${foreign}`, child.refreshToken]) {
    expect((await open(token)).status).toBe(403);
  }
  expect((await open(child.accessToken)).status).toBe(200);

  await child.call('POST', '/__control/clock', { offset_ms: 3_601_000 });
  expect((await open(child.accessToken)).status).toBe(403);
  await child.call('POST', '/__control/clock', { offset_ms: 0 });

  const askAs = (token: string) => child.call('GET', '/api/user/gettoken?type=jwt', undefined, { token });
  expect(await askAs('')).toEqual({ status: 200, body: {} });
  expect(await askAs('f'.repeat(64))).toMatchObject({ status: 403, body: expect.any(Object) });
  await child.call('GET', '/auth/logout', undefined, { token: child.refreshToken });
  expect((await open(child.accessToken)).status).toBe(403);
});

test('each new data folder begins with another child’s id, one that has had children goes on counting', () => {
  const folder = mkdtempSync(join(tmpdir(), 'zendry-'));
  const { service, steps } = accountsMigrations;
  const addChild = (name: string, stepsThere = steps.length) => {
    const database = openDatabase(join(folder, name), [{ service, steps: steps.slice(0, stepsThere) }]);
    const accounts = new Accounts(database, new Clock());
    const id = accounts.addFamily();
    database.close();
    return id;
  };
  const first = addChild('first');
  expect(first).toBeGreaterThan(99_999);
  expect(addChild('first')).toBe(first + 1);
  expect(Math.abs(addChild('second') - first)).toBeGreaterThan(1);
  expect([addChild('older', 2), addChild('older')]).toEqual([1, 2]);
  rmSync(folder, { recursive: true });
});

test('children of an earlier version get the experiments of all families, and the arrow that sends answers', () => {
  const folder = mkdtempSync(join(tmpdir(), 'zendry-'));
  const { service, steps } = accountsMigrations;
  const open = (stepsThere?: number) => openDatabase(folder, [{ service, steps: steps.slice(0, stepsThere) }]);
  const old = open(4);
  const accounts = new Accounts(old, new Clock());
  const child = accounts.addFamily({
    webAutoAnswerEnabled: true,
    experiments: { mobile: {} },
  });
  old.close();
  const database = open();
  const profile = new Accounts(database, new Clock()).getProfile(child);
  expect(profile).toMatchObject({ webAutoAnswerEnabled: false, experiments: CHILD_EXPERIMENTS });
  database.close();
  rmSync(folder, { recursive: true });
});

test('after a return to an earlier copy of the database, later tokens open nobody’s account', () => {
  const folder = mkdtempSync(join(tmpdir(), 'zendry-'));
  const database = openDatabase(folder, [accountsMigrations]);
  const [accounts, tokens] = [new Accounts(database, new Clock()), new Tokens(database, new Clock())];
  const addChild = () => tokens.signIn(accounts.addFamily()).accessToken;
  addChild();
  database.exec('BEGIN');
  const younger = addChild();
  database.exec('ROLLBACK');
  expect(tokens.identify(addChild())).not.toBeNull();
  expect(tokens.identify(younger)).toBeNull();
  database.close();
  rmSync(folder, { recursive: true });
});

test('a family that registers with another company’s sign-in finds the app in its language', async () => {
  const device = backend.newDevice();
  const proof = { idToken: 'nobody has shown it before' };
  const { authorization } = await device.post('/auth/social-network-app/google?locale=de', proof);
  expect(await profileOf(await device.signIn(authorization))).toMatchObject({ locale: 'de' });
});

test('a device account is saved under an e-mail and found again with its password', async () => {
  const [first, second] = [await backend.newDevice().register(), await backend.newDevice().register()];
  await first.save({ settingType: 0, targetLessons: 4, gradeId: 10, goal: 10, firstName: 'Anna' });
  await first.save({ settingsType: 4, targetLessons: 5 });
  expect(await profileOf(first)).toMatchObject({ name: 'Anna', target_lessons: 5, goal: 10, anonymous: true });

  expect(await first.save({ settingType: 9, email: 'anna@example.org' })).toEqual({});
  expect(await first.save({ settingType: 5, password: 'secret horse' })).toEqual({});
  expect((await second.save({ settingType: 9, email: 'Anna@Example.org' })).error_messages.email).toHaveProperty(
    'not_unique',
  );
  const check = async (device: Device, email: string) =>
    Object.keys((await device.post('/api/check-email', { email })).error_messages.email ?? {});
  expect(await check(first, 'anna@example.org')).toEqual([]);
  expect(await check(second, 'anna@example.org')).toEqual(['not_unique']);
  for (const email of ['anna', 'anna@example', 'o’x@example.com<script>']) {
    expect(await check(second, email)).toEqual(['email_address_invalid_format']);
  }
  expect(await check(second, " anne.o'neill+school@münchen.example ")).toEqual([]);

  const newPhone = backend.newDevice();
  expect(await newPhone.post('/auth/authenticate.json', { login: 'anna@example.org', password: 'secret' })).toEqual({});
  const { user_id } = await profileOf(first);
  for (const login of ['anna@example.org', String(user_id)]) {
    const { refresh_token } = await newPhone.post('/auth/authenticate.json', { login, password: 'secret horse' });
    expect(await profileOf(await newPhone.signIn(refresh_token))).toMatchObject({ user_id, anonymous: false });
  }
});

test('the setting that was chosen last holds, whichever request arrives first', async () => {
  const child = await backend.newDevice().register();
  const { user_id } = await profileOf(child);
  const limit = `/service/analytics/api/preferences/${user_id}`;
  const bans = '/service/training/side-courses/api/user/banned-activity';
  const save = (body: object, age = 0) =>
    child.call('POST', '/user/settings.json', body, { token: child.refreshToken, age });
  const choose = async (isSecond: boolean, age = 0) => {
    const [id, other] = isSecond ? ['one', 'two'] : ['two', 'one'];
    await save({ settingType: 0, targetLessons: isSecond ? 4 : 2, goal: isSecond ? 4 : 2, firstName: id }, age);
    await child.call('PUT', limit, { max_active_time: isSecond ? 60 : 15 }, { age });
    await child.call('POST', bans, { banned: [id], unbanned: [other] }, { age });
    await child.call('POST', '/service/profiles/api/avatars', { user_id, avatar_id: isSecond ? 4 : 2 }, { age });
  };
  const read = async () => {
    const { name, target_lessons, goal, avatar } = await profileOf(child);
    const [{ data }, { data: banned }] = [await child.get(limit), await child.get(bans)];
    return [
      name,
      target_lessons,
      goal,
      avatar.match(/(\d).svg/)[1],
      data.max_active_time,
      banned[0].activity_id,
    ].join();
  };
  const [first, second] = ['two,2,2,2,15,two', 'one,4,4,4,60,one'];
  await choose(true);
  // The tablet had no network when the parent chose on it, an hour before.
  await choose(false, 3600_000);
  expect(await read()).toBe(second);
  await choose(false);
  expect(await read()).toBe(first);

  // A choice that was noted half an hour ahead, by a wrong clock, doesn't stop those that follow.
  await child.post('/__control/clock', { offset_ms: 1800_000 });
  await choose(true);
  await child.post('/__control/clock', { offset_ms: 0 });
  await choose(false);
  expect(await read()).toBe(first);

  // Earlier apps send all switches in one form, with the age level that the device had loaded: only one was touched.
  await save({ settingsType: 4, targetLessons: 5, audio: { sound: true, music: false } });
  await save({ settingsType: 4, targetLessons: 5, audio: { sound: false, music: true } }, 3600_000);
  expect(await profileOf(child)).toMatchObject({ target_lessons: 2, audio: { sound: false, music: false } });
});

test('a form of an earlier app doesn’t take away the arrow that sends answers', async () => {
  const child = await backend.newDevice().register();
  const form = { settingsType: 4, webAutoAnswerEnabled: true, withProblemsTextsApp: true };
  await child.save(form);
  expect(await profileOf(child)).toMatchObject({ web_auto_answer_enabled: false, with_problems_texts_app: true });
  const options = { token: child.refreshToken, chosenAt: Date.now() };
  await child.call('POST', '/user/settings.json', { settingsType: 4, webAutoAnswerEnabled: true }, options);
  expect(await profileOf(child)).toMatchObject({ web_auto_answer_enabled: true });
});

const YEAR = 365 * 24 * 3600_000;
test.each([
  [
    'spent long on its way',
    [
      ['Ann', 500],
      ['Bob', 2000],
    ],
    'Ann',
  ],
  [
    'follows one that changed nothing',
    [
      ['Ann', 9000],
      ['Ann', 500],
      ['Bob', 2000],
    ],
    'Ann',
  ],
  [
    'is from a clock that is far ahead',
    [
      ['Ann', 500],
      ['Bob', -YEAR],
    ],
    'Bob',
  ],
  [
    'is from a clock that begins in 1970',
    [
      ['Ann', 500],
      ['Bob', 50 * YEAR],
    ],
    'Bob',
  ],
] as const)('the last choice holds when one of them %s', async (_, choices, last) => {
  const child = await backend.newDevice().register();
  for (const [firstName, age] of choices) {
    const options = { token: child.refreshToken, chosenAt: Date.now() - age };
    await child.call('POST', '/user/settings.json', { settingType: 0, firstName }, options);
  }
  expect(await profileOf(child)).toMatchObject({ name: last });
});

test('pupils of one account can be switched, strangers neither read nor changed', async () => {
  const pupils = { name: 'Anna', available_users: [{ name: 'Bob', target_lessons: 2 }] };
  const { refresh_token } = await backend.newDevice().post('/__control/user', pupils);
  const [anna, stranger] = [await backend.newDevice().signIn(refresh_token), await backend.newDevice().register()];
  const { user_id: annaId, available_users } = await profileOf(anna);
  const bobId = available_users[0].user_id;
  const switchTo = (device: Device, userId: number) =>
    device.call('POST', '/auth/switch-user.json', { userId }, { token: device.refreshToken });

  expect((await switchTo(stranger, bobId)).status).toBe(403);
  expect((await stranger.call('GET', `/service/analytics/api/preferences/${annaId}`)).status).toBe(403);
  expect((await stranger.call('POST', '/user/reset-user-progress.json', { cardId: annaId })).status).toBe(403);
  const foreignForm = { settingType: 3, userId: annaId, firstName: 'Eve' };
  expect(
    (await stranger.call('POST', '/user/settings.json', foreignForm, { token: stranger.refreshToken })).status,
  ).toBe(403);

  expect((await switchTo(anna, bobId)).status).toBe(200);
  const bob = await backend.newDevice().signIn(refresh_token);
  expect(await profileOf(bob)).toMatchObject({ user_id: bobId, name: 'Bob', available_users: [{ user_id: annaId }] });

  await bob.post('/user/remove-current-user.json');
  expect(await backend.newDevice().signIn(refresh_token)).toMatchObject({ accessToken: undefined });
  expect((await bob.call('GET', '/user/common-profile.json')).status).toBe(403);
});

test('a browser’s cookie gives back the session of its child, to no foreign page and no longer than it lasts', async () => {
  const { refresh_token } = await backend
    .newDevice()
    .post('/__control/user', { name: 'Anna', available_users: [{ name: 'Bob', target_lessons: 2 }] });
  const anna = await backend.newDevice().signIn(refresh_token);
  const ask = (method: string, headers: Record<string, string>, path = '/auth/kept-session') =>
    fetch(backend.address + path, { method, headers });

  const kept = (await ask('PUT', { authorization: `Bearer ${refresh_token}` })).headers.get('set-cookie')!;
  expect(kept).toMatch(/; Path=\/auth\/kept-session; Max-Age=\d{8}; HttpOnly; SameSite=Strict$/);
  const overHttps = { authorization: `Bearer ${refresh_token}`, 'x-forwarded-proto': 'https' };
  expect((await ask('PUT', overHttps)).headers.get('set-cookie')).toMatch(/; Secure$/);

  const [cookie] = kept.split(';');
  const getBack = async () => (await ask('POST', { cookie, origin: backend.address })).json();
  expect(await getBack()).toEqual({ refresh_token });
  expect((await ask('GET', { cookie }, '/user/common-profile.json')).status).toBe(403);
  for (const method of ['POST', 'DELETE']) {
    expect((await ask(method, { cookie, origin: 'http://localhost:1' })).status).toBe(403);
  }

  const bobId = (await profileOf(anna)).available_users[0].user_id;
  await anna.call('POST', '/auth/switch-user.json', { userId: bobId }, { token: refresh_token });
  expect(await profileOf(await backend.newDevice().signIn((await getBack()).refresh_token))).toMatchObject({
    name: 'Bob',
  });

  const authorization = `Bearer ${refresh_token}`;
  expect((await ask('DELETE', { cookie, authorization })).headers.get('set-cookie')).toContain('; Max-Age=0;');
  expect(await getBack()).toEqual({ refresh_token: null });
  expect(await backend.newDevice().signIn(refresh_token)).toMatchObject({ accessToken: undefined });
});

test('the cookie keeps the child of another data folder, whoever signs in and out meanwhile', async () => {
  const stranger = 'f'.repeat(64);
  const [first, second] = [await backend.newDevice().register(), await backend.newDevice().register()];
  let sessions = stranger;
  const ask = async (method: string, token = '') => {
    const headers = { authorization: `Bearer ${token}`, cookie: `session${new URL(backend.address).port}=${sessions}` };
    const answer = await fetch(`${backend.address}/auth/kept-session`, { method, headers });
    sessions = answer.headers.get('set-cookie')?.match(/=([\w.]*)/)?.[1] ?? sessions;
    return answer.json();
  };
  await ask('PUT', first.refreshToken);
  await ask('PUT', second.refreshToken);
  expect(sessions).toBe(`${second.refreshToken}.${stranger}`);
  sessions = `${stranger}.${second.refreshToken}`;
  expect(await ask('POST')).toEqual({ refresh_token: second.refreshToken });
  await ask('DELETE', second.refreshToken);
  await ask('DELETE', second.refreshToken);
  expect(sessions).toBe(stranger);
});

test('the parent’s daily limit stops the child until it gets more time', async () => {
  const child = await backend.newDevice().register();
  const { user_id } = await profileOf(child);
  const play = async (id: number | null, minutes: number, activity = 'game:dressUp', age = 0) => {
    const durations = { duration: minutes * 60_000, durationsByType: { [activity]: minutes * 60_000 } };
    const report = { id, ...durations, isDiffDuration: true };
    return (await child.call('POST', '/service/analytics/api/activity', report, { age })).body;
  };
  const allowMore = async (age = 0) =>
    (await child.call('POST', '/service/analytics/api/time-limit/extra', { extra_time: 600_000 }, { age })).body;
  await child.call('PUT', `/service/analytics/api/preferences/${user_id}`, { max_active_time: 15 * 60_000 });
  const { id, state } = await play(null, 10);
  expect(state).toBe('active');
  // The parent's own time takes nothing from the child.
  expect((await play(id, 20, 'parentZone')).state).toBe('active');
  // What happened yesterday without a network belongs to yesterday.
  expect((await play(id, 10, 'game:dressUp', DAY)).state).toBe('active');
  expect(await play(id, 8)).toEqual({ id, state: 'cooldown' });
  expect(await allowMore(DAY)).toEqual({ state: 'cooldown' });
  expect(await allowMore()).toEqual({ state: 'active' });
  expect((await play(id, 9)).state).toBe('active');
  expect((await play(id, 1)).state).toBe('cooldown');
  const { data } = await child.get(`/service/analytics/api/user/total-time/${user_id}`);
  expect(data.duration_stats).toEqual({ 'game:dress_up': 38 * 60, parent_zone: 20 * 60 });
});

test('a day is one of the child’s by what it plays, not by a parent who looks around', async () => {
  const child = await backend.newDevice().register();
  for (const [activity, expected] of [
    ['parentZone', []],
    ['game:memory', [expect.objectContaining({ is_achieved: true })]],
  ] as const) {
    const durationsByType = { [activity]: 10 * 60_000 };
    await child.post('/service/analytics/api/activity', { id: null, duration: 0, durationsByType });
    const { data } = await child.get('/service/awards/api/user/daily-goal-state?from=2000-01-01&to=2100-01-01');
    expect(data).toEqual(expected);
  }
});

test('days follow the child’s time zone: a child who travels loses no time, and none counts twice', async () => {
  const setClock = (moment: string) =>
    backend.newDevice().post('/__control/clock', { offset_ms: Date.parse(moment) - Date.now() });
  await setClock('2030-05-05T20:00:00Z');
  const child = await backend.newDevice().register();
  const { user_id, timezone } = await profileOf(child);
  child.timezone = 'Nowhere/Island';
  expect(await profileOf(child)).toMatchObject({ timezone });

  const play = async (minutes: number) => {
    const durationsByType = { other: minutes * 60_000 };
    return (await child.post('/service/analytics/api/activity', { id: null, duration: 0, durationsByType })).state;
  };
  const getDays = async () => {
    const path = '/service/analytics/api/user/activity/daily?from=2030-05-01&to=2030-05-09';
    return (await child.get(path)).data.map(({ date, duration }: { date: string; duration: number }) => [
      date.slice(0, 10),
      duration / 60,
    ]);
  };
  child.timezone = 'Asia/Tokyo';
  await child.call('PUT', `/service/analytics/api/preferences/${user_id}`, { max_active_time: 15 * 60_000 });
  expect(await play(15)).toBe('cooldown');
  expect(await getDays()).toEqual([['2030-05-06', 15]]);

  child.timezone = 'America/Los_Angeles';
  expect(await play(0)).toBe('cooldown');
  expect(await getDays()).toEqual([['2030-05-05', 15]]);
  await setClock('2030-05-06T08:00:00Z');
  await child.signIn(child.refreshToken);
  expect(await play(10)).toBe('active');
  expect(await getDays()).toEqual([
    ['2030-05-05', 15],
    ['2030-05-06', 10],
  ]);
  await child.post('/__control/clock', { offset_ms: 0 });
});
