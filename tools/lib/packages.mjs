import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';
import path from 'node:path';
import { BUILD_FAILURE, NO_NETWORK, run } from './run.mjs';
import { INSTALLED, noteFiles, readNote, root } from './sources.mjs';
import { tell } from './tell.mjs';
import { refuseWhileInUse } from './workAlone.mjs';

const readPackages = file => JSON.parse(readFileSync(file, 'utf8')).packages;

/** Whether all packages are installed. Optional ones may be missing: most are for other systems. */
function hasPackages() {
  if (!existsSync(INSTALLED)) return false;
  const installed = readPackages(INSTALLED);
  const { '': _, ...wanted } = readPackages(path.join(root, 'package-lock.json'));
  return (
    Object.entries(wanted).every(([folder, { version, optional }]) =>
      folder in installed ? installed[folder].version === version : optional,
    ) && hasAllFiles()
  );
}

const getTimeOfInstallation = () => statSync(INSTALLED).mtimeMs;
const notePackages = () => noteFiles('packages', ['node_modules'], getTimeOfInstallation());

/** Whether packages have lost no file since they were installed. */
function hasAllFiles() {
  const { done, hasLostFiles } = readNote('packages');
  if (done === getTimeOfInstallation()) return !hasLostFiles;
  // Somebody has run npm without this script.
  notePackages();
  return true;
}

/**
 * Whether the package of the database works. Its binary fits one system and one major version of Node.js, and virus
 * scanners may delete it.
 */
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
  // The database is opened last: on Windows, a file that is open couldn't be replaced.
  if (hasPackages() && (await opensDatabase())) return;
  await refuseWhileInUse('packages');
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
    notePackages();
  });
}

/** Lets npm install all packages and run their scripts, even if this computer's settings say otherwise. */
const COMPLETE = ['--include=dev', '--include=optional', '--include=peer', '--ignore-scripts=false'];

/**
 * Packages choose or build their binaries for the Node.js that comes first in PATH. That has to be the one that runs
 * this.
 */
async function installWithNpm() {
  const PATH = [path.dirname(process.execPath), process.env.PATH].join(path.delimiter);
  const options = [...COMPLETE, ...(await findNetworkOptions()), '--no-audit', '--no-fund', '--loglevel=error'];
  await run('npm', ['ci', ...options], { env: { PATH } });
}

/**
 * Without a network, npm would ask for each of a thousand packages again and again. With `--offline` it takes them from
 * its cache, which may still have them all.
 */
const findNetworkOptions = () =>
  run('npm', ['ping', '--fetch-retries=1', '--fetch-retry-mintimeout=1000']).then(
    () => [],
    ({ output }) => (NO_NETWORK.test(output) ? ['--offline'] : []),
  );

const canInstallCompilers = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');

async function installCompilers() {
  await run('apt-get', ['update']);
  await run('apt-get', ['install', '--yes', 'python3', 'make', 'g++'], { env: { DEBIAN_FRONTEND: 'noninteractive' } });
}
