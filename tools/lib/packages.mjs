import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { run } from './run.mjs';
import { root } from './sources.mjs';

/** Installs the packages of the lock file unless they are there already. */
export async function installPackages() {
  const lock = createHash('sha256')
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex');
  const stamp = path.join(root, 'node_modules/.installed');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing packages ...');
  try {
    await run('npm', ['ci', '--no-audit', '--no-fund']);
  } catch (error) {
    if (!/node-gyp|gyp ERR/.test(error.output ?? '')) throw error;
    // The database's ready-made binary couldn't be had here and there is nothing to build it with.
    await installCompilers();
    await run('npm', ['ci', '--no-audit', '--no-fund']);
  }
  writeFileSync(stamp, lock);
}

async function installCompilers() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    throw new Error('The embedded database has to be built here: install python3, make and g++, then start again.');
  }
  await run('apt-get', ['update']);
  await run('apt-get', ['install', '--yes', 'python3', 'make', 'g++'], { env: { DEBIAN_FRONTEND: 'noninteractive' } });
}
