import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { run } from './run.mjs';
import { root } from './sources.mjs';

/** What the installed packages fit: some bring programs, which run on one system and one generation of Node.js only. */
function describeWanted() {
  const lock = readFileSync(path.join(root, 'package-lock.json'));
  const { platform, arch, versions } = process;
  return [createHash('sha256').update(lock).digest('hex'), platform, arch, versions.modules].join(' ');
}

/** Installs the packages of the lock file unless they are there already. */
export async function installPackages() {
  const wanted = describeWanted();
  const stamp = path.join(root, 'node_modules/.installed');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages ...');
  try {
    await installWithNpm();
  } catch (error) {
    if (!/node-gyp|gyp ERR/.test(error.output ?? '')) throw error;
    // The database's ready-made binary couldn't be had here and there is nothing to build it with.
    await installCompilers();
    await installWithNpm();
  }
  writeFileSync(stamp, wanted);
}

/** Packages choose or build their programs for the Node.js that is found first, which has to be this one. */
async function installWithNpm() {
  const PATH = [path.dirname(process.execPath), process.env.PATH].join(path.delimiter);
  await run('npm', ['ci', '--no-audit', '--no-fund'], { env: { PATH } });
}

async function installCompilers() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    throw new Error(
      'There is no ready-made database for this Node.js: take its long-term version (LTS), or install Python and a C++ compiler.',
    );
  }
  await run('apt-get', ['update']);
  await run('apt-get', ['install', '--yes', 'python3', 'make', 'g++'], { env: { DEBIAN_FRONTEND: 'noninteractive' } });
}
