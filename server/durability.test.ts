import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { getProblem, makeProblemId } from './puzzles';
import { Device } from './testing/startBackend';

const root = join(__dirname, '..');
const dataFolder = mkdtempSync(join(tmpdir(), 'zendry-'));
let running: ChildProcess | undefined;
afterAll(async () => {
  const ended = new Promise(resolve => running?.once('exit', resolve));
  // Windows lets nobody delete the database before the backend has ended.
  if (running?.kill('SIGKILL')) await ended;
  rmSync(dataFolder, { recursive: true, force: true });
});

function run(port: number, folder = dataFolder): ChildProcess {
  const env = { ...process.env, PORT: String(port), DATA_DIR: folder, WEB_DIR: folder };
  return spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], { cwd: root, env });
}

const nextText = (stream: NodeJS.ReadableStream) =>
  new Promise<string>(resolve => stream.once('data', data => resolve(String(data))));

async function start(): Promise<string> {
  running = run(0);
  const text = await nextText(running.stdout!);
  return text.match(/http:\S+/)![0];
}

test('a killed backend keeps every confirmed answer, each once', async () => {
  const child = await new Device(await start()).register();
  const ids = Array.from({ length: 100 }, (_, seed) =>
    makeProblemId({ kind: 1, targetLesson: 1, complexity: 1, seed }),
  );
  const answer = (device: Device, id: number) => {
    const { selectedVariants } = getProblem(id)!.solution;
    const body = { solution: { content: { selected_variants: selectedVariants } } };
    return device.call('POST', `/service/training/api/problem/${id}/passing`, body, { key: `answer-to-problem-${id}` });
  };

  const confirmed: number[] = [];
  const killed = new Promise(resolve => running!.once('exit', resolve));
  await Promise.all(
    ids.map(id =>
      answer(child, id).then(
        ({ status }) => {
          if (status === 200) confirmed.push(id);
          if (confirmed.length === 40) running!.kill('SIGKILL');
        },
        () => {},
      ),
    ),
  );
  await killed;
  expect(confirmed.length).toBeGreaterThanOrEqual(40);

  const again = await new Device(await start()).signIn(child.refreshToken);
  const stars = async () => (await again.get('/user/common-profile.json')).common_profile.stars;
  const stored = await again.get('/service/training/api/passing/stats?thread=101');
  const solved: number[] = stored.data.map((line: { problem_id: number }) => line.problem_id);
  expect(solved).toEqual(expect.arrayContaining(confirmed));
  expect(await stars()).toBe(solved.length * 10);
  // The app sends all requests again that got no answer, also those that the backend has carried out.
  for (const id of ids) await answer(again, id);
  expect(await stars()).toBe(1000);
}, 60_000);

test('what keeps the backend from starting is told in one sentence', async () => {
  const other = createServer().listen(0);
  await new Promise(resolve => other.once('listening', resolve));
  const { port } = other.address() as { port: number };
  const openFolder = join(dataFolder, 'open');
  const open = run(0, openFolder);
  const openPort = Number((await nextText(open.stdout!)).match(/\d+$/m)![0]);
  for (const [usedPort, folder, reason] of [
    [openPort, openFolder, /^Zendry is open already: http:\/\/localhost:\d+\n/],
    [port, join(dataFolder, 'other'), /^Port \d+ is taken by another program: choose one with the setting PORT\.\n$/],
    [port, join(__filename, 'data'), /^The data folder ".*" can't be used: .*\n$/],
  ] as const) {
    const failed = run(usedPort, folder);
    const exit = new Promise(resolve => failed.once('exit', resolve));
    expect(await nextText(failed.stderr!)).toMatch(reason);
    expect(await exit).toBe(1);
  }
  other.close();
  open.kill();
  await new Promise(resolve => open.once('exit', resolve));
}, 60_000);
