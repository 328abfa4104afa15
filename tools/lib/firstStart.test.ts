import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Begins with an empty folder and, as the real one may, ends for no signal that asks. */
const NPM = `
  const { appendFileSync, mkdirSync, rmSync, writeFileSync } = require('node:fs');
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => {});
  rmSync('node_modules', { recursive: true, force: true });
  writeFileSync('worker', String(process.ppid));
  appendFileSync('log', 'begun ');
  setTimeout(() => {
    mkdirSync('node_modules/one', { recursive: true });
    writeFileSync('node_modules/one/package.json', '{ "version": "1.0.0" }');
    appendFileSync('log', 'installed ');
  }, 1000);`;

/** Builds one step, or is killed at its end. */
const BUILD = `
  import { appendFileSync } from 'node:fs';
  import { workOnChanged } from './tools/lib/sources.mjs';
  await workOnChanged([{ name: 'app', sources: [], output: 'log' }], () => {
    appendFileSync('log', 'built ');
    if (process.env.KILLED) process.kill(process.pid, 'SIGKILL');
  });`;

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'zendry-'));
  cpSync(__dirname, join(folder, 'tools/lib'), { recursive: true });
  cpSync(join(__dirname, '../install.mjs'), join(folder, 'tools/install.mjs'));
  mkdirSync(join(folder, 'npm'));
  writeFileSync(join(folder, 'npm/npm-cli.js'), NPM);
  writeFileSync(join(folder, 'build.mjs'), BUILD);
  writeFileSync(
    join(folder, 'package-lock.json'),
    '{ "packages": { "node_modules/one": {}, "node_modules/other-system": {} } }',
  );
});
afterEach(() => rmSync(folder, { recursive: true, force: true }));

const run = (script: string, env = {}): ChildProcess =>
  spawn(process.execPath, [script], {
    cwd: folder,
    env: { ...process.env, npm_execpath: join(folder, 'npm/npm-cli.js'), ...env },
    stdio: 'ignore',
  });
const finish = async (...scripts: ChildProcess[]) =>
  expect(await Promise.all(scripts.map(script => once(script, 'exit')))).toEqual(scripts.map(() => [0, null]));

function takeLog(): string {
  const log = readFileSync(join(folder, 'log'), 'utf8');
  writeFileSync(join(folder, 'log'), '');
  return log;
}

async function beginInstallation(): Promise<ChildProcess> {
  const script = run('tools/install.mjs');
  while (!existsSync(join(folder, 'log'))) await new Promise(resolve => setTimeout(resolve, 20));
  return script;
}

test.each(['SIGINT', 'SIGTERM', 'SIGKILL'] as const)('an installation ends with its script: %s', async signal => {
  (await beginInstallation()).kill(signal);
  await finish(run('tools/install.mjs'));
  expect(takeLog()).toBe('begun begun installed ');
});

test('where all scripts are killed but npm, the next one waits for it', async () => {
  const script = await beginInstallation();
  const worker = Number(readFileSync(join(folder, 'worker'), 'utf8'));
  process.kill(worker, 'SIGSTOP');
  script.kill('SIGKILL');
  process.kill(worker, 'SIGKILL');
  await finish(run('tools/install.mjs'));
  expect(takeLog()).toBe('begun installed begun installed ');
});

test('packages are installed by one script at a time, and again only when some are missing or old', async () => {
  await finish(run('tools/install.mjs'), run('tools/install.mjs'));
  expect(takeLog()).toBe('begun installed ');

  for (const change of [
    () => writeFileSync(join(folder, 'node_modules/one/package.json'), '{ "version": "0.9.0" }'),
    () => rmSync(join(folder, 'node_modules/one'), { recursive: true }),
  ]) {
    change();
    await finish(run('tools/install.mjs'));
    expect(takeLog()).toBe('begun installed ');
  }
});

test('a build that was broken off is done anew, even when it would fit what was built before', async () => {
  writeFileSync(join(folder, 'log'), '');
  await finish(run('build.mjs'));
  await finish(run('build.mjs'));
  expect(takeLog()).toBe('built ');

  await once(run('build.mjs', { KILLED: '1', EXPO_PUBLIC_API_URL: 'http://elsewhere' }), 'exit');
  await finish(run('build.mjs'));
  expect(takeLog()).toBe('built built ');
});
