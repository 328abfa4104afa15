import { spawn } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { INSTALLED, root } from './sources.mjs';

/** Expo's tools would wait for the network without these. */
export const expoEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Commands, and the packages that bring them. */
const PACKAGES = {
  biome: '@biomejs/biome',
  expo: 'expo',
  jest: 'jest',
  playwright: '@playwright/test',
  tsc: 'typescript',
  tsx: 'tsx',
};

function findScript(command) {
  const folder = path.join(root, 'node_modules', PACKAGES[command]);
  const { bin } = JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8'));
  return path.join(folder, bin[command] ?? bin);
}

/** The npm that runs this script, or the one that lies beside Node.js on Windows. */
function findNpm() {
  const beside = path.join(path.dirname(process.execPath), 'node_modules/npm/bin/npm-cli.js');
  return [process.env.npm_execpath, beside].find(file => file?.endsWith('npm-cli.js') && existsSync(file));
}

/** The program that runs a command, and the script that this program needs as its first argument. */
function resolveCommand(command) {
  if (command === 'node') return [process.execPath];
  const script = command === 'npm' ? findNpm() : PACKAGES[command] && findScript(command);
  return script ? [process.execPath, script] : [command];
}

/**
 * Starts a program. npm and the commands of packages run in the same Node.js as this script: on Windows they are files
 * for the shell, which can't be started without one.
 */
export function start(command, args, { env = {}, stdio = ['ignore', 'inherit', 'inherit'], ...options } = {}) {
  const [program, ...first] = resolveCommand(command);
  return spawn(program, [...first, ...args], { cwd: root, env: { ...process.env, ...env }, stdio, ...options });
}

/** Descriptors of open files that `run` passes on, so that they stay open until the started program ends. */
export const heldOpen = [];

/**
 * Runs a program and waits until it ends. With `show` its output is shown. Otherwise the error of a failed program
 * contains what it has written to stderr.
 */
export function run(command, args, { show = false, ...options } = {}) {
  return new Promise((resolve, reject) => {
    const child = start(command, args, {
      ...options,
      stdio: show ? 'inherit' : ['ignore', 'ignore', 'pipe', ...heldOpen],
    });
    let output = '';
    child.stderr?.on('data', text => (output += text));
    child.on('error', reject);
    child.on('close', code => {
      if (code === 0) return resolve();
      reject(Object.assign(new Error(`${command} ${args.join(' ')} ended with ${code}`), { output, code }));
    });
  });
}

/**
 * Sends a signal to the children, except on Windows: there a Ctrl-C has reached them already, and a signal would kill
 * them while they close their files.
 */
export function passOn(signal, children) {
  if (process.platform === 'win32') return;
  for (const child of children) child.kill(signal);
}

export const NO_NETWORK =
  /ENOTCACHED|ENOTFOUND|EAI_AGAIN|ENETUNREACH|EHOSTUNREACH|ECONNREFUSED|ECONNRESET|E\w*TIMEDOUT|ERR_SOCKET_TIMEOUT/;

/** How npm tells that a package's program had no ready-made binary and couldn't be built here. */
export const BUILD_FAILURE = /node-gyp|gyp ERR/;

/**
 * How Node.js, the bundler and esbuild tell that a package lacks a file. `installPackages` mostly notices this before,
 * but not if the file was gone as soon as npm had ended.
 */
const LOST_FILE =
  /(module|package) .*node_modules|Require stack:\n- .*node_modules|needed by esbuild|esbuild for another platform/;

/** What people can do about an error, by the codes that systems and npm print. */
const REMEDIES = [
  [NO_NETWORK, 'The internet could not be reached, and the packages come from there. Start again when it is back.'],
  [/ENOSPC/, 'The disk is full. Zendry takes 1.4 GB: make room and start again.'],
  [
    /EACCES|EPERM|EROFS|EBUSY/,
    'The file or folder named above may not be changed: it belongs to another user, or a program has it open.',
  ],
  [
    BUILD_FAILURE,
    'There is no ready-made database for this Node.js: take its long-term version (LTS), or install Python and a C++ compiler.',
  ],
  [LOST_FILE, 'Packages lack files. If new ones do, too, tell your virus scanner to leave this folder alone.'],
];

/** The exit code of a script that has failed because packages lack files. The next one installs all of them anew. */
export const LACKS_FILES = 3;

/** Ends the script. Prints what the program or the error has said, and below it the message and what people can do. */
export function fail(message, error) {
  const details = error?.output || error?.message || '';
  if (details) console.error(`\n${details}`);
  const [sign, remedy] = REMEDIES.find(([signs]) => signs.test(details)) ?? [];
  console.error([message, remedy].filter(Boolean).join(' '));
  if (sign !== LOST_FILE) process.exit(1);
  rmSync(INSTALLED, { force: true });
  process.exit(LACKS_FILES);
}
