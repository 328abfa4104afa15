import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import path from 'node:path';
import { run } from './run.mjs';

const { env } = process;

/**
 * Where Linux, Windows and macOS keep browsers that Playwright can drive: folders, and the files to look for in them.
 */
const PLACES = [
  {
    folders: env.PATH?.split(path.delimiter),
    files: ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome', 'microsoft-edge'],
  },
  {
    folders: [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA],
    files: ['Google/Chrome/Application/chrome', 'Chromium/Application/chrome', 'Microsoft/Edge/Application/msedge'].map(
      name => `${name}.exe`,
    ),
  },
  {
    folders: ['/Applications', path.join(homedir(), 'Applications')],
    files: ['Google Chrome', 'Chromium', 'Microsoft Edge'].map(name => `${name}.app/Contents/MacOS/${name}`),
  },
];

/**
 * The browser that the tests drive: named by CHROMIUM_PATH or found where systems keep them; null when there is none.
 */
export function findChromium() {
  if (env.CHROMIUM_PATH) return env.CHROMIUM_PATH;
  const known = PLACES.flatMap(({ folders = [], files }) =>
    files.flatMap(file => folders.filter(Boolean).map(folder => path.join(folder, file))),
  );
  return known.find(file => existsSync(file)) ?? null;
}

/** Installs a Chromium if none is found: Debian's package if this runs as root, otherwise Playwright's own. */
export async function installChromium() {
  if (findChromium()) return;
  console.log('Installing a Chromium for the browser tests ...');
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  } else {
    await run('playwright', ['install', 'chromium'], { show: true });
  }
}
