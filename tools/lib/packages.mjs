import { existsSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { BUILD_FAILURE, NO_NETWORK, run } from './run.mjs';
import { INSTALLED, root } from './sources.mjs';
import { tell } from './tell.mjs';
import { refuseWhileKept } from './workAlone.mjs';

const readPackages = file => JSON.parse(readFileSync(file, 'utf8')).packages;

/** Whether all packages lie there. Optional ones may be missing: most are for other systems. */
function hasPackages() {
  if (!existsSync(INSTALLED)) return false;
  const installed = readPackages(INSTALLED);
  const { '': _, ...wanted } = readPackages(path.join(root, 'package-lock.json'));
  return Object.entries(wanted).every(([folder, { version, optional }]) =>
    folder in installed
      ? installed[folder].version === version && existsSync(path.join(root, folder, 'package.json'))
      : optional,
  );
}

/** Its program runs on one system and one generation of Node.js, and virus scanners take it away. */
async function opensDatabase() {
  try {
    const { default: Database } = await import('better-sqlite3');
    new Database(':memory:').close();
    return true;
  } catch {
    return false;
  }
}

/** Installs the packages of the lock file unless they are there already. */
export async function installPackages() {
  // In this order: on Windows, nobody could replace a database that was opened.
  if (hasPackages() && (await opensDatabase())) return;
  await refuseWhileKept('packages');
  rmSync(INSTALLED, { force: true });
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
}

/** All of them, whatever this computer's settings leave out elsewhere. */
const COMPLETE = ['--include=dev', '--include=optional', '--include=peer', '--ignore-scripts=false'];

/** Packages choose or build their programs for the Node.js that is found first, which has to be this one. */
async function installWithNpm() {
  const PATH = [path.dirname(process.execPath), process.env.PATH].join(path.delimiter);
  const options = [...COMPLETE, ...(await findWay()), '--no-audit', '--no-fund', '--loglevel=error'];
  await run('npm', ['ci', ...options], { env: { PATH } });
}

/** Without a network, npm would ask for each of a thousand packages again and again. It may still know them all. */
const findWay = () =>
  run('npm', ['ping', '--fetch-retries=1', '--fetch-retry-mintimeout=1000']).then(
    () => [],
    ({ output }) => (NO_NETWORK.test(output) ? ['--offline'] : []),
  );

const canInstallCompilers = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');

async function installCompilers() {
  await run('apt-get', ['update']);
  await run('apt-get', ['install', '--yes', 'python3', 'make', 'g++'], { env: { DEBIAN_FRONTEND: 'noninteractive' } });
}
