import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import path from 'node:path';
import { heldOpen, start } from './run.mjs';
import { root } from './sources.mjs';

const isWindows = process.platform === 'win32';

/**
 * Whoever works in this folder can be reached here. Systems close it with its process, however that one ends. Its name
 * has to be short: workers run in the project's folder.
 */
const DOOR = isWindows
  ? `\\\\.\\pipe\\zendry-${createHash('sha256').update(root).digest('hex').slice(0, 16)}`
  : '.build/working';

/** Ends a worker and everything that it has started. On Windows, Node.js takes its children along by itself. */
function endGroup(worker) {
  try {
    process.kill(isWindows ? worker : -worker, 'SIGKILL');
  } catch {
    // Nobody was left.
  }
}

/**
 * Runs one of the scripts that call `workAlone`. It ends with this one, whichever signal that takes: an installation
 * that goes on would clear away what the next start installs. When it fails, it has told why.
 */
export async function runWorker(script, ...args) {
  const worker = start('node', [script, ...args], {
    detached: !isWindows,
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  });
  const [code, signal] = await once(worker, 'exit');
  if (code === 0) return;
  if (signal) {
    endGroup(worker.pid);
    console.error('Something has ended this work before it was done. Please start again.');
  }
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
    await waitForOthers();
  } while (!(await openDoor()));
}

async function openDoor() {
  // Those who wait only listen for the end.
  const door = createServer(other => other.unref().on('error', () => {})).unref();
  try {
    if (!isWindows) mkdirSync(path.dirname(DOOR), { recursive: true });
    await once(door.listen(DOOR), 'listening');
    process.once('exit', () => door.close());
    // Should somebody kill every script of ours, but not npm, the next start waits for its end.
    if (!isWindows) heldOpen.push(door._handle.fd);
    return true;
  } catch (error) {
    // Some disks know no such doors; most families have one window open.
    return error.code !== 'EADDRINUSE';
  }
}

async function waitForOthers() {
  const other = connect(DOOR);
  try {
    await once(other, 'connect');
  } catch (error) {
    // Who was killed has left a door that nobody opens.
    if (error.code !== 'ENOENT') rmSync(DOOR, { force: true });
    return;
  }
  console.log('Zendry is being prepared already. Waiting for it ...');
  other.on('error', () => {}).resume();
  await new Promise(resolve => other.once('close', resolve));
}
