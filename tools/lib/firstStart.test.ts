import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Stands in for npm. Like npm, it first deletes all packages, and it may go on when a signal asks it to end. */
const NPM = `
  if (process.argv[2] === 'ping') process.exit();
  const { appendFileSync, cpSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => {});
  rmSync('node_modules', { recursive: true, force: true });
  writeFileSync('worker', String(process.ppid));
  appendFileSync('log', 'begun ');
  setTimeout(() => {
    cpSync('packages', 'node_modules', { recursive: true });
    const { 'node_modules/other-system': _, ...packages } = JSON.parse(readFileSync('package-lock.json')).packages;
    writeFileSync('node_modules/.package-lock.json', JSON.stringify({ packages }));
    appendFileSync('log', 'installed ');
  }, 1000);`;

const lock = (version: string) =>
  JSON.stringify({
    packages: {
      '': {},
      'node_modules/better-sqlite3': { version },
      'node_modules/other-system': { version, optional: true },
    },
  });

/** A build of one step. With KILLED it is killed before the step is marked as done. */
const BUILD = `
  import { appendFileSync, mkdirSync, writeFileSync } from 'node:fs';
  import { workOnChanged } from './tools/lib/sources.mjs';
  await workOnChanged([{ name: 'app', sources: [] }], ['built'], () => {
    mkdirSync('built', { recursive: true });
    writeFileSync('built/index.html', '');
    writeFileSync('built/script.js', '');
    appendFileSync('log', 'built ');
    if (process.env.KILLED) process.kill(process.pid, 'SIGKILL');
  });`;

/** Needs a file that a virus scanner deletes after each installation. */
const NEEDS_FILE = `
  import './tools/install.mjs';
  import { rmSync } from 'node:fs';
  import { fail } from './tools/lib/run.mjs';
  rmSync('node_modules/better-sqlite3/part.js', { force: true });
  await import('better-sqlite3/part.js').catch(error => fail('It fails.', error));`;

const KEEP = `
  import { markInUse } from './tools/lib/workAlone.mjs';
  await markInUse('packages');
  console.log('kept');
  setInterval(() => {}, 1000);`;

/** Stands in for the backend, which closes its files and ends well when a signal asks it to end. */
const SERVE = `
  import { renameSync, writeFileSync } from 'node:fs';
  process.on('SIGTERM', () => process.exit());
  writeFileSync('part', String(process.pid));
  renameSync('part', 'backend');
  setInterval(() => {}, 1000);`;

/** On Windows nobody can stop a process for a while, or ask it to end. */
const testWithSignals = process.platform === 'win32' ? test.skip : test;

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'zendry-'));
  cpSync(__dirname, join(folder, 'tools/lib'), { recursive: true });
  cpSync(join(__dirname, '../install.mjs'), join(folder, 'tools/install.mjs'));
  cpSync(join(__dirname, '../../package.json'), join(folder, 'package.json'));
  mkdirSync(join(folder, 'npm'));
  writeFileSync(join(folder, 'npm/npm-cli.js'), NPM);
  for (const [name, script] of Object.entries({ build: BUILD, needsFile: NEEDS_FILE, keep: KEEP })) {
    writeFileSync(join(folder, `${name}.mjs`), script);
  }
  mkdirSync(join(folder, 'packages/better-sqlite3'), { recursive: true });
  writeFileSync(join(folder, 'packages/better-sqlite3/package.json'), '{}');
  writeFileSync(join(folder, 'packages/better-sqlite3/index.js'), 'module.exports = class { close() {} };');
  writeFileSync(join(folder, 'packages/better-sqlite3/part.js'), '');
  writeFileSync(join(folder, 'package-lock.json'), lock('1.0.0'));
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

testWithSignals('if all scripts are killed and npm goes on, the next script waits for npm', async () => {
  const script = await beginInstallation();
  const worker = Number(readFileSync(join(folder, 'worker'), 'utf8'));
  process.kill(worker, 'SIGSTOP');
  script.kill('SIGKILL');
  process.kill(worker, 'SIGKILL');
  await finish(run('tools/install.mjs'));
  expect(takeLog()).toBe('begun installed ');
});

test('packages are installed by one script at a time, and again only when something is missing or old', async () => {
  await finish(run('tools/install.mjs'), run('tools/install.mjs'));
  expect(takeLog()).toBe('begun installed ');

  for (const change of [
    () => rmSync(join(folder, 'node_modules/better-sqlite3'), { recursive: true }),
    () => rmSync(join(folder, 'node_modules/better-sqlite3/part.js')),
    () => writeFileSync(join(folder, 'node_modules/.package-lock.json'), '{ "packages": {} }'),
    () => writeFileSync(join(folder, 'package-lock.json'), lock('2.0.0')),
  ]) {
    change();
    await finish(run('tools/install.mjs'));
    expect(takeLog()).toBe('begun installed ');
  }
  await finish(run('tools/install.mjs'));
  expect(takeLog()).toBe('');
});

test('packages that lack a file when it is needed are installed again, but only once in a start', async () => {
  await finish(run('tools/install.mjs'));
  expect(await once(run('needsFile.mjs'), 'exit')).toEqual([1, null]);
  expect(takeLog()).toBe('begun installed begun installed ');
});

test('packages are not replaced while anybody uses them', async () => {
  await finish(run('tools/install.mjs'));
  const users: ChildProcess[] = [];
  for (let count = 0; count < 2; count++) {
    const user = spawn(process.execPath, ['keep.mjs'], { cwd: folder });
    await once(user.stdout, 'data');
    users.push(user);
  }
  await finish(run('tools/install.mjs'));
  writeFileSync(join(folder, 'package-lock.json'), lock('2.0.0'));
  for (const user of users) {
    expect(await once(run('tools/install.mjs'), 'exit')).toEqual([1, null]);
    user.kill('SIGKILL');
    await once(user, 'exit');
  }
  expect(takeLog()).toBe('begun installed ');
  await finish(run('tools/install.mjs'));
  expect(takeLog()).toBe('begun installed ');
});

testWithSignals.each([
  ['killed', 'SIGKILL', 1],
  ['asked to end', 'SIGTERM', 1],
  ['ended by its start', undefined, 0],
] as const)('a backend that is %s ends the start with the right code', async (_, signal, code) => {
  cpSync(join(__dirname, '../start.mjs'), join(folder, 'tools/start.mjs'));
  writeFileSync(join(folder, 'tools/build.mjs'), '');
  writeFileSync(join(folder, 'tools/serve.mjs'), SERVE);
  const script = run('tools/start.mjs');
  const ended = once(script, 'exit');
  while (!existsSync(join(folder, 'backend'))) await new Promise(resolve => setTimeout(resolve, 20));
  if (signal) process.kill(Number(readFileSync(join(folder, 'backend'), 'utf8')), signal);
  else script.kill('SIGTERM');
  expect(await ended).toEqual([code, null]);
});

test('a build that was broken off or has lost a file is repeated', async () => {
  await finish(run('build.mjs'));
  await finish(run('build.mjs'));
  expect(takeLog()).toBe('built ');

  rmSync(join(folder, 'built/script.js'));
  await finish(run('build.mjs'));
  expect(takeLog()).toBe('built ');

  await once(run('build.mjs', { KILLED: '1', EXPO_PUBLIC_API_URL: 'http://elsewhere' }), 'exit');
  await finish(run('build.mjs'));
  expect(takeLog()).toBe('built built ');
});
