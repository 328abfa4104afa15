/**
 * Builds what the browser gets into `.build/web`: the stage at its top, the app in `app/`, the local pages in
 * `app/Web.bundle/`. `node tools/build.mjs pages` builds that step only; others are "stage" and "app".
 * Missing packages are installed first.
 */
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import './install.mjs';
import { compress } from './lib/compress.mjs';
import { writeLicences } from './lib/licences.mjs';
import { expoEnvironment, fail, run } from './lib/run.mjs';
import { hashContent, root, workOnChanged } from './lib/sources.mjs';
import { tell } from './lib/tell.mjs';
import { refuseWhileInUse } from './lib/workAlone.mjs';

const WEB = '.build/web';
/** The oldest web views and tablets that still run the app. */
const TARGETS = ['chrome98', 'safari15.4'];
const CONFIGS = ['package-lock.json', 'tsconfig.json', 'tools/build.mjs'];

const at = (...parts) => path.join(root, ...parts);

async function bundle(from, to) {
  // The folders beside a page contain files that it loads. The app shows some of them, too, so they are copied even
  // without a page. What lies in "art" is written into the page.
  for (const entry of readdirSync(from, { withFileTypes: true })) {
    if (entry.isDirectory() && entry.name !== 'art')
      cpSync(path.join(from, entry.name), path.join(to, entry.name), { recursive: true });
  }
  if (!existsSync(path.join(from, 'main.ts'))) return;
  const { build } = await import('esbuild');
  mkdirSync(to, { recursive: true });
  const { outputFiles } = await build({
    entryPoints: [path.join(from, 'main.ts')],
    outdir: to,
    write: false,
    bundle: true,
    minify: true,
    target: TARGETS,
    loader: { '.svg': 'dataurl', '.woff2': 'file' },
    external: ['assets/*'],
    // The same setting as in the app; Metro puts it in there.
    define: { 'process.env.EXPO_PUBLIC_API_URL': JSON.stringify(process.env.EXPO_PUBLIC_API_URL ?? '') },
    logLevel: 'error',
  });
  // Scripts and styles are written into the page, as each further file would cost the browser a request.
  let page = readFileSync(path.join(from, 'index.html'), 'utf8');
  for (const { path: file, text, contents } of outputFiles) {
    const name = path.basename(file);
    if (name === 'main.js') page = page.replace('<script src="main.js"></script>', () => `<script>${text}</script>`);
    else if (name === 'main.css') page = page.replace(/<link rel="stylesheet".*\/>/, () => `<style>${text}</style>`);
    else writeFileSync(file, contents);
  }
  writeFileSync(path.join(to, 'index.html'), page);
}

/** Builds the local pages into `Web.bundle`. Phones get them by `withLocalPages.js`, browsers by `addPagesToApp`. */
async function buildPages() {
  rmSync(at('Web.bundle'), { recursive: true, force: true });
  mkdirSync(at('Web.bundle'));
  for (const page of readdirSync(at('pages'), { withFileTypes: true })) {
    if (page.isDirectory()) await bundle(at('pages', page.name), at('Web.bundle', page.name));
  }
}

async function buildStage() {
  await bundle(at('stage'), at(WEB));
}

async function buildApp() {
  const fresh = '.build/app';
  const options = ['--platform', 'web', '--source-maps', 'external', '--output-dir', fresh];
  await run('expo', ['export', ...options], { env: expoEnvironment });
  await writeLicences(at(fresh));
  rmSync(at(WEB, 'app'), { recursive: true, force: true });
  cpSync(at(fresh), at(WEB, 'app'), { recursive: true });
}

/**
 * Copies the local pages beside the browser's app, into a folder that is named by a hash of their content. Browsers can
 * then keep the pages without asking again, and a game that was played before opens without a network.
 */
function addPagesToApp() {
  const index = at('.build/app/index.html');
  if (!existsSync(index) || !existsSync(at(WEB, 'app')) || !existsSync(at('Web.bundle'))) return;
  const folder = `Web.${hashContent(at('Web.bundle'))}.bundle`;
  for (const name of readdirSync(at(WEB, 'app'))) {
    if (name.endsWith('.bundle') && name !== folder) rmSync(at(WEB, 'app', name), { recursive: true });
  }
  cpSync(at('Web.bundle'), at(WEB, 'app', folder), { recursive: true });
  writeFileSync(at(WEB, 'app/index.html'), readFileSync(index, 'utf8').replace('/app/Web.bundle', `/app/${folder}`));
}

const OUTPUTS = ['Web.bundle', '.build/app', WEB];
const STEPS = [
  {
    name: 'pages',
    sources: ['pages', 'contract', 'src/platform/missedPresses.web.ts', ...CONFIGS],
    build: buildPages,
  },
  { name: 'stage', sources: ['stage', 'contract', ...CONFIGS], build: buildStage },
  {
    name: 'app',
    sources: ['src', 'contract', 'public', 'index.ts', 'app.json', 'babel.config.js', 'metro.config.js', ...CONFIGS],
    build: buildApp,
  },
];

async function buildAll(steps) {
  mkdirSync(at(WEB), { recursive: true });
  for (const { build } of steps) await build();
  addPagesToApp();
  await compress(at(WEB));
}

const asked = process.argv.slice(2);
const steps = STEPS.filter(({ name }) => asked.length === 0 || asked.includes(name));
await workOnChanged(steps, OUTPUTS, async changed => {
  await refuseWhileInUse('web');
  const names = changed.map(({ name }) => name);
  const time = names.includes('app') ? ' (about a minute, after changes only)' : '';
  return tell(`Building ${names.join(', ')}${time}`, () => buildAll(changed));
}).catch(error => fail('Zendry could not be built.', error));
