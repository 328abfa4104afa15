import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import path from 'node:path';
import { fail, heldOpen, MISSES_FILES, start } from './run.mjs';
import { INSTALLED, root } from './sources.mjs';

const isWindows = process.platform === 'win32';
const folderId = createHash('sha256').update(root).digest('hex').slice(0, 16);

/**
 * Whoever works in this folder, or uses what lies in it, can be reached behind a door of that name. Systems close it
 * with its process, however that one ends. Elsewhere than on Windows it is a file, whose whole name has to be short.
 */
const doorOf = name =>
  isWindows ? `\\\\.\\pipe\\zendry-${folderId}-${name}` : path.relative('', path.join(root, '.build', `${name}.door`));

/** Ends a worker and everything that it has started. On Windows, Node.js takes its children along by itself. */
function endGroup(worker) {
  try {
    process.kill(isWindows ? worker : -worker, 'SIGKILL');
  } catch {
    // Nobody was left.
  }
}

function refuseOldNode() {
  const { engines } = JSON.parse(readFileSync(path.join(root, 'package.json'), 'utf8'));
  const [oldest] = /[\d.]+/.exec(engines.node);
  const isOld = process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0;
  if (isOld) fail(`Zendry needs Node.js ${oldest} or newer.`);
}

let isRenewed = false;

/** Where a script has missed files of packages, the next worker brings all packages anew: once, or it might never end. */
export function isWorthAnotherTry(code) {
  if (code !== MISSES_FILES) return false;
  if (isRenewed) {
    console.error(
      'New packages lack files, too: tell your virus scanner to leave this folder alone, then start again.',
    );
    return false;
  }
  console.error('Packages have lost files: they are brought anew.');
  rmSync(INSTALLED, { force: true });
  isRenewed = true;
  return true;
}

/**
 * Runs one of the scripts that call `workAlone`. It ends with this one, whichever signal that takes: an installation
 * that goes on would clear away what the next start installs. When it fails, it has told why, and this script ends, too.
 */
export async function runWorker(script, ...args) {
  refuseOldNode();
  const worker = start('node', [script, ...args], {
    detached: !isWindows,
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  });
  const [code, signal] = await once(worker, 'exit');
  if (code === 0) return;
  if (signal) {
    endGroup(worker.pid);
    console.error('Something has ended this work before it was done. Please start again.');
  } else if (isWorthAnotherTry(code)) return runWorker(script, ...args);
  process.exit(1);
}

/**
 * Called first by scripts that change the packages or the build: one of them works at a time, and leaves nobody behind.
 */
export async function workAlone() {
  if (!process.connected) {
    await runWorker(...process.argv.slice(1));
    process.exit();
  }
  const end = () => endGroup(process.pid);
  for (const event of ['disconnect', 'SIGINT', 'SIGTERM', 'SIGHUP']) process.once(event, end);
  process.channel.unref();
  do {
    const other = await findOther('working');
    if (other) {
      console.log('Zendry is being prepared already. Waiting for it ...');
      await new Promise(resolve => other.once('close', resolve));
    }
  } while (!(await openDoor('working')));
}

/**
 * Nobody renews what is kept, "packages" or "web", until this process ends. One holds the door for all who do so, and
 * the next takes it over.
 */
export async function keep(name) {
  try {
    const other = await findOther(name);
    if (other) other.unref().once('close', () => keep(name));
    else if (!(await openDoor(name))) await keep(name);
  } catch {
    // Where another user's door can't be opened, his files can't be renewed either.
  }
}

/** Called before something is renewed. */
export async function refuseWhileKept(name) {
  if (await findOther(name)) {
    fail(
      'Zendry is running from this folder and would have to be renewed: end it (Ctrl-C in its window), then try again.',
    );
  }
}

async function openDoor(name) {
  // Those who wait only listen for the end.
  const door = createServer(other => other.unref().on('error', () => {})).unref();
  try {
    if (!isWindows) mkdirSync(path.join(root, '.build'), { recursive: true });
    await once(door.listen(doorOf(name)), 'listening');
    process.once('exit', () => door.close());
    // Should somebody kill every script of ours, but not npm, the next start waits for its end.
    if (!isWindows) heldOpen.push(door._handle.fd);
    return true;
  } catch (error) {
    // Some disks know no such doors; most families have one window open.
    return error.code !== 'EADDRINUSE';
  }
}

async function findOther(name) {
  const other = connect(doorOf(name));
  try {
    await once(other, 'connect');
    return other.on('error', () => {}).resume();
  } catch (error) {
    // Who was killed has left a door that nobody opens.
    if (error.code !== 'ENOENT') rmSync(doorOf(name), { force: true });
    return null;
  }
}
