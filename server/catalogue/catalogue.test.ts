import { startBackend, type TestBackend } from '../testing/startBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

test('letters that parents have switched off are off in each language that has its own', async () => {
  const child = await backend.newDevice().register();
  const side = '/service/training/side-courses/api';
  await child.post(`${side}/user/banned-activity`, { banned: ['game:trace:capitalLetters:en'], unbanned: [] });
  const headers = { authorization: `Bearer ${child.accessToken}`, locale: 'de' };
  const { data } = await (await fetch(`${backend.address}${side}/activity`, { headers })).json();
  const letters = data.map(({ id }: { id: string }) => id).filter((id: string) => id.includes('trace'));
  expect(letters).toContain('game:trace:digits');
  expect(letters).not.toContain('game:trace:capitalLetters:de');
});

test('a course that a parent has switched off leaves the child’s lists, not the parents’, and comes back', async () => {
  const child = await backend.newDevice().register();
  const find = async (path: string, query = '') => {
    const { data } = (await child.get(`${path}/thread${query}`)) as { data: { id: number }[] };
    return data.length;
  };
  for (const [path, id] of [
    ['/service/training/api', 'thread:102'],
    ['/service/training/side-courses/api', 'course:1001'],
  ]) {
    const all = await find(path);
    await child.post(`${path}/user/banned-activity`, { banned: [id], unbanned: [] });
    expect([await find(path), await find(path, '?with_banned=true')]).toEqual([all - 1, all]);
    await child.post(`${path}/user/banned-activity`, { banned: [], unbanned: [id] });
    expect(await find(path)).toBe(all);
  }
});

test.each([
  ['de', ['capitalLetters:de', 'smallLetters:en']],
  ['es-mx', ['capitalLetters:es-mx', 'smallLetters:es-mx']],
  ['fr', ['capitalLetters:en', 'smallLetters:en']],
])('each letter game is there once, in the child’s language if it has that (%s)', async (locale, games) => {
  const child = await backend.newDevice().register();
  const headers = { authorization: `Bearer ${child.accessToken}`, locale };
  const answer = await fetch(`${backend.address}/service/training/side-courses/api/activity`, { headers });
  const ids: string[] = (await answer.json()).data.map(({ id }: { id: string }) => id);
  expect(ids.filter(id => id.includes('Letters'))).toEqual(games.map(game => `game:trace:${game}`));
});

test('each course and certificate in the parents’ lists can be told from the others, in their language', async () => {
  const child = await backend.newDevice().register();
  const headers = { authorization: `Bearer ${child.accessToken}`, locale: 'de' };
  const load = async (path: string) => (await fetch(backend.address + path, { headers })).json();
  const side = '/service/training/side-courses/api';
  const courses = (await load(`${side}/activity?type=course&with_banned=true`)).data;
  const { manager } = await load('/user/certificate/list.json');
  for (const [list, name] of [
    [courses, 'Zahlenpfad\nAb 9 Jahren'],
    [(await load(`${side}/certificate`)).data, 'Zahlenpfad\nAb 9 Jahren'],
    [manager.certificates, 'Logik-Einsteiger\n6 Jahre'],
  ]) {
    const names = list.map((entry: { name?: string; title?: string }) => entry.name ?? entry.title);
    expect(names).toContain(name);
    expect(new Set(names).size).toBe(names.length);
  }
  // On the child's cards the name stands alone.
  const cards = (await load(`${side}/activity?type=course`)).data;
  expect(cards.map(({ name }: { name: string }) => name)).toContain('Zahlenpfad');
});
