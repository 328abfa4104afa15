/**
 * `npm run bench`: measures the app in a real browser against the local backend. On an idle machine, or the times mean
 * little. `npm run bench -- training` runs one file of `tools/bench/measures` only.
 */
import { existsSync, rmSync } from 'node:fs';
import path from 'node:path';
import { findChromium, installChromium } from './lib/chromium.mjs';
import { compress } from './lib/compress.mjs';
import { expoEnvironment, fail, run } from './lib/run.mjs';
import { root } from './lib/sources.mjs';
import { markInUse, runWorker } from './lib/workAlone.mjs';

const EMPTY = path.join(root, '.build/empty');

/** Builds an app that shows one word: what it costs is the tools' own weight, and not our app's. */
async function buildEmptyApp() {
  if (existsSync(path.join(EMPTY, 'app/index.html.br'))) return;
  rmSync(EMPTY, { recursive: true, force: true });
  await run('expo', ['export', '--platform', 'web', '--output-dir', path.join(EMPTY, 'app')], {
    cwd: path.join(root, 'tools/bench/empty'),
    env: expoEnvironment,
  });
  await compress(EMPTY);
}

try {
  await runWorker('tools/install.mjs');
  await installChromium();
  if (!process.env.WEB_DIR) await runWorker('tools/build.mjs');
  markInUse('packages');
  markInUse('web');
  await buildEmptyApp();
  const env = { CHROMIUM_PATH: findChromium() ?? '', EMPTY_DIR: EMPTY };
  await run('tsx', ['tools/bench/main.ts', ...process.argv.slice(2)], { env, show: true });
} catch (error) {
  fail('The bench did not come to its end.', error);
}
