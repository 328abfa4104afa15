import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import path from 'node:path';
import { fail, heldOpen, LACKS_FILES, start } from './run.mjs';
import { root } from './sources.mjs';

const isWindows = process.platform === 'win32';
const folderId = createHash('sha256').update(root).digest('hex').slice(0, 16);

/**
 * The address of a local socket. A process listens there while it changes this folder (`workAlone`) or uses files in it
 * (`markInUse`). Systems close the socket with its process, however that one ends. Except on Windows the address is a
 * file, and its path has to be short.
 */
const getSocketPath = name =>
  isWindows ? `\\\\.\\pipe\\zendry-${folderId}-${name}` : path.relative('', path.join(root, '.build', `${name}.door`));

/** Ends a worker and everything that it has started. On Windows, Node.js ends its children by itself. */
function endGroup(worker) {
  try {
    process.kill(isWindows ? worker : -worker, 'SIGKILL');
  } catch {
    // The worker has ended already.
  }
}

function refuseOldNode() {
  const { engines } = JSON.parse(readFileSync(path.join(root, 'package.json'), 'utf8'));
  const [oldest] = /[\d.]+/.exec(engines.node);
  const isOld = process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0;
  if (isOld) fail(`Zendry needs Node.js ${oldest} or newer.`);
}

let failures = 0;

/** Whether a script that has ended with this code should run again, with new packages: once, or it might never end. */
export const isWorthAnotherTry = code => code === LACKS_FILES && ++failures === 1;

/**
 * Runs a script as a worker, in a process of its own. The worker ends itself when it is disconnected from this script
 * (see `workAlone`), whatever has ended this one: an installation that went on would delete what the next start
 * installs. If the worker fails, it has printed the reason, and this script ends, too.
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
 * Called first by scripts that change the packages or the build. Only one of them works at a time, and the programs
 * that it has started end with it. A script that nobody has started as a worker runs itself as one.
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
    const other = await findHolder('working');
    if (other) {
      console.log('Zendry is being prepared already. Waiting for it ...');
      await new Promise(resolve => other.once('close', resolve));
    }
  } while (!(await takeSocket('working')));
}

/**
 * Marks "packages" or the build ("web") as in use until this process ends, so that no script replaces them. Of several
 * users one holds the socket. When it ends, the next one takes the socket over.
 */
export async function markInUse(name) {
  try {
    const other = await findHolder(name);
    if (other) other.unref().once('close', () => markInUse(name));
    else if (!(await takeSocket(name))) await markInUse(name);
  } catch {
    // The socket belongs to another user of this machine, whose files can't be replaced from here either.
  }
}

/** Called before packages or the build are replaced. Ends this script if they are in use. */
export async function refuseWhileInUse(name) {
  if (await findHolder(name)) {
    fail(
      'Zendry is running from this folder and would have to be renewed: end it (Ctrl-C in its window), then try again.',
    );
  }
}

/** Listens on the socket until this process ends. Gives false if another process does so already. */
async function takeSocket(name) {
  // Connected processes send nothing: they only wait until this one ends.
  const server = createServer(other => other.unref().on('error', () => {})).unref();
  try {
    if (!isWindows) mkdirSync(path.join(root, '.build'), { recursive: true });
    await once(server.listen(getSocketPath(name)), 'listening');
    process.once('exit', () => server.close());
    // npm gets the socket, too. If every script of ours is killed and npm goes on, the next start waits until npm ends.
    if (!isWindows) heldOpen.push(server._handle.fd);
    return true;
  } catch (error) {
    // On some disks there can't be a socket. The script goes on without, as two starts at the same time are rare.
    return error.code !== 'EADDRINUSE';
  }
}

/** Connects to the process that holds the socket; gives null if there is none. */
async function findHolder(name) {
  const other = connect(getSocketPath(name));
  try {
    await once(other, 'connect');
    return other.on('error', () => {}).resume();
  } catch (error) {
    // Nobody listens: a process that was killed has left its socket's file.
    if (error.code !== 'ENOENT') rmSync(getSocketPath(name), { force: true });
    return null;
  }
}
