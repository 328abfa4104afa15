import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './sources.mjs';

/** Lines that the bundler adds to a script that has a source map. */
const MAP_MARKS = /\n\/\/# (?:sourceMappingURL|debugId)=.*/g;

/**
 * Deletes the source maps from the built app, and returns the files that they name: all from which its scripts were
 * made.
 */
function takeSources(app) {
  const sources = [];
  for (const entry of readdirSync(app, { withFileTypes: true, recursive: true })) {
    const file = path.join(entry.parentPath, entry.name);
    if (entry.name.endsWith('.js.map')) {
      // The maps write paths as if the project's folder were the top of the disk.
      sources.push(...JSON.parse(readFileSync(file, 'utf8')).sources.map(source => source.replace(/^\//, '')));
      rmSync(file);
    } else if (entry.name.endsWith('.js')) {
      writeFileSync(file, readFileSync(file, 'utf8').replace(MAP_MARKS, ''));
    }
  }
  return sources;
}

/** The files from which esbuild makes the local pages and the stage. */
async function findPageSources() {
  const { build } = await import('esbuild');
  const pages = readdirSync(path.join(root, 'pages')).map(page => `pages/${page}/main.ts`);
  const { metafile } = await build({
    absWorkingDir: root,
    entryPoints: ['stage/main.ts', ...pages.filter(page => existsSync(path.join(root, page)))],
    outdir: '.build',
    write: false,
    bundle: true,
    metafile: true,
    loader: { '.svg': 'empty', '.woff2': 'empty' },
    external: ['assets/*'],
    logLevel: 'error',
  });
  return Object.keys(metafile.inputs);
}

/**
 * Writes `licences.txt` beside the app, as others' work may only be passed on with its licence. The file has the
 * licences of the libraries that are really in the app, and names the makers of pictures, fonts and sounds.
 */
export async function writeLicences(app) {
  const { writeThirdPartyNotices } = await import('@rnx-kit/third-party-notices');
  const sourceMapFile = path.join(root, '.build/sources.json');
  writeFileSync(sourceMapFile, JSON.stringify({ sources: [...takeSources(app), ...(await findPageSources())] }));
  await writeThirdPartyNotices({
    rootPath: root,
    sourceMapFile,
    outputFile: path.join(app, 'licences.txt'),
    additionalText: [readFileSync(path.join(root, 'LICENCES.md'), 'utf8').trim()],
  });
}
