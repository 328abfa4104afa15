import { createHash } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { BUILD_FAILURE, run } from './run.mjs';
import { root } from './sources.mjs';
import { tell } from './tell.mjs';

const STAMP = path.join(root, 'node_modules/.installed');

function readVersion(folder) {
  try {
    return JSON.parse(readFileSync(path.join(root, folder, 'package.json'), 'utf8')).version;
  } catch {
    return 'none';
  }
}

/**
 * What lies there of the packages that the lock file names: not all of them, since some are for other systems only. Some
 * bring programs, which run on one system and one generation of Node.js.
 */
function describeInstalled() {
  const lock = readFileSync(path.join(root, 'package-lock.json'), 'utf8');
  const { platform, arch, versions } = process;
  const hash = createHash('sha256').update([lock, platform, arch, versions.modules].join(' '));
  for (const folder of Object.keys(JSON.parse(lock).packages)) hash.update(`${folder} ${readVersion(folder)}\n`);
  return hash.digest('hex');
}

/** Installs the packages of the lock file unless they are there already. */
export async function installPackages() {
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === describeInstalled()) return;
  rmSync(STAMP, { force: true });
  await tell('Installing packages (about two minutes, the first time only)', async () => {
    try {
      await installWithNpm();
    } catch (error) {
      if (!BUILD_FAILURE.test(error.output ?? '') || !canInstallCompilers()) throw error;
      // The database's ready-made binary couldn't be had here and there is nothing to build it with.
      await installCompilers();
      await installWithNpm();
    }
  });
  writeFileSync(STAMP, describeInstalled());
}

/** Packages choose or build their programs for the Node.js that is found first, which has to be this one. */
async function installWithNpm() {
  const PATH = [path.dirname(process.execPath), process.env.PATH].join(path.delimiter);
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { env: { PATH } });
}

const canInstallCompilers = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');

async function installCompilers() {
  await run('apt-get', ['update']);
  await run('apt-get', ['install', '--yes', 'python3', 'make', 'g++'], { env: { DEBIAN_FRONTEND: 'noninteractive' } });
}
