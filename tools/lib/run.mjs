import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './sources.mjs';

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

/** What to put before the arguments of a command. */
function resolveCommand(command) {
  if (command === 'node') return [process.execPath];
  const script = command === 'npm' ? findNpm() : PACKAGES[command] && findScript(command);
  return script ? [process.execPath, script] : [command];
}

/**
 * Starts a program. npm and what packages bring run in this very Node.js: on Windows their commands are files for the
 * shell, which can't be started without one.
 */
export function start(command, args, { env = {}, stdio = ['ignore', 'inherit', 'inherit'], ...options } = {}) {
  const [program, ...first] = resolveCommand(command);
  return spawn(program, [...first, ...args], { cwd: root, env: { ...process.env, ...env }, stdio, ...options });
}

/** Open files of this script that the programs which it runs hold open, too. */
export const heldOpen = [];

/** Runs a program and waits for it. Only when it fails, it is told what went wrong; with `show` everything it says. */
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
 * On Windows a Ctrl-C has reached the children already, and a signal would cut them off while they close their files.
 */
export function passOn(signal, children) {
  if (process.platform === 'win32') return;
  for (const child of children) child.kill(signal);
}

export const NO_NETWORK =
  /ENOTCACHED|ENOTFOUND|EAI_AGAIN|ENETUNREACH|EHOSTUNREACH|ECONNREFUSED|ECONNRESET|E\w*TIMEDOUT|ERR_SOCKET_TIMEOUT/;

/** How npm tells that a package's program had no ready-made binary and couldn't be built here. */
export const BUILD_FAILURE = /node-gyp|gyp ERR/;

/** What people can do about it, by the names that systems and npm have for it. */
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
];

/** How Node.js, the bundler and esbuild tell that a package is there, but not all of its files. */
const LOST_FILES = [
  /Cannot find (module|package) '.*node_modules/,
  /Cannot find module .*\nRequire stack:(\n- .*)*node_modules/,
  /resolve module (react-native-web\/|.* from .*node_modules)/,
  /package `.*` was successfully found/,
  /needed by esbuild|installed esbuild for another platform/,
];

/** How a script ends that has missed files of packages. */
export const MISSES_FILES = 3;

/** Ends the script with clear sentences below what the program or the error itself had to say. */
export function fail(message, error) {
  const details = error?.output || error?.message || '';
  if (details) console.error(`\n${details}`);
  const remedy = REMEDIES.find(([sign]) => sign.test(details))?.[1];
  console.error([message, remedy].filter(Boolean).join(' '));
  process.exit(LOST_FILES.some(sign => sign.test(details)) ? MISSES_FILES : 1);
}
