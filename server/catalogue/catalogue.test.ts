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

test('each entry of the parents’ list of courses can be told from the others, in their language', async () => {
  const child = await backend.newDevice().register();
  const load = async (locale: string, query: string): Promise<string[]> => {
    const headers = { authorization: `Bearer ${child.accessToken}`, locale };
    const path = `/service/training/side-courses/api/activity?type=course${query}`;
    const { data } = await (await fetch(backend.address + path, { headers })).json();
    return data.map(({ name }: { name: string }) => name);
  };
  const names = await load('de', '&with_banned=true');
  expect(names).toContain('Zahlenpfad\nAb 9 Jahren');
  expect(new Set(names).size).toBe(names.length);
  // On the child's cards the name stands alone.
  expect(await load('de', '')).toContain('Zahlenpfad');
});
