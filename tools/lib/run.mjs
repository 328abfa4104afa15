import { spawn } from 'node:child_process';
import { root } from './sources.mjs';

/** Expo's tools would wait for the network without these. */
export const expoEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Runs a program and waits for it. Its output is kept back unless it fails, or `show` is set. */
export function run(command, args, { env = {}, show = false, cwd = root } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', text => (output += text));
    child.on('error', reject);
    child.on('close', code => {
      if (code === 0) return resolve(output);
      reject(Object.assign(new Error(`${command} ${args.join(' ')} ended with ${code}`), { output, code }));
    });
  });
}

/** Ends the script with one clear sentence instead of a stack. */
export function fail(message, error) {
  if (error?.output) console.error(error.output);
  console.error(message);
  process.exit(1);
}
