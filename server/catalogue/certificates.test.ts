import { drawCertificate } from '../documents/certificate';
import { drawName } from '../documents/drawText';
import { type Device, startBackend, type TestBackend } from '../testing/startBackend';

jest.mock('../documents/certificate', () => ({
  drawCertificate: jest.fn(() => '<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"/>'),
}));

const DAY = 24 * 3600_000;

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const open = (address: string) => fetch(address, { redirect: 'manual' });

async function makeOut(child: Device): Promise<string> {
  await child.post('/user/certificate/save-request.json', { certificate_id: 41, name: 'Mia' });
  const { manager } = await child.get('/user/certificate/list.json');
  const { token } = await child.get('/user/user-token.json');
  return `${backend.address}/user/certificate/download/${manager.requests[0].id}?a-token=${token}`;
}

test('a certificate keeps the day on which the course was finished, and its address opens nothing else', async () => {
  const { refresh_token } = await backend.newDevice().post('/__control/user', { target_lessons: 4, solved: 90 });
  const finished = Date.now();
  await backend.newDevice().post('/__control/clock', { offset_ms: 3 * DAY });
  const child = await backend.newDevice().signIn(refresh_token);
  const answer = await open(await makeOut(child));
  await child.post('/__control/clock', { offset_ms: 0 });

  // What the browser shows, and parents share, has no token of the account.
  const address = answer.headers.get('location')!;
  expect([answer.status, address]).toEqual([302, expect.stringMatching(/^\/certificate\/\w{48}\.pdf$/)]);
  const file = await open(backend.address + address);
  expect(file.headers.get('content-disposition')).toContain('Certificate%20Mia.pdf');
  const [{ child: name, finishedAt }] = jest.mocked(drawCertificate).mock.lastCall!;
  expect(name).toBe('Mia');
  expect(Math.abs(finishedAt - finished)).toBeLessThan(DAY);
  expect((await open(`${backend.address}/certificate/.pdf`)).status).toBeGreaterThanOrEqual(400);
});

test('a name is drawn with the letters that there are, and fits', async () => {
  const place = { x: 0, y: 0, size: 50, room: 700, color: '#000' };
  const draw = (name: string) => drawName(name, place);
  expect(await draw('Zoe\u0301')).toBe(await draw('Zoé'));
  expect(await draw('Mia \u0378Sun')).toBe(await draw('Mia Sun'));
  const ends = (await draw('W'.repeat(40))).match(/-?[\d.]+/g)!.map(Number);
  expect(Math.max(...ends)).toBeLessThanOrEqual(351);
});
