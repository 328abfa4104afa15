import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './sources.mjs';

/** What the bundler adds to a script whose map it draws. */
const MAP_MARKS = /\n\/\/# (?:sourceMappingURL|debugId)=.*/g;

/** Takes the maps out of the built app; they name all files that its scripts were made from. */
function takeSources(app) {
  const sources = [];
  for (const entry of readdirSync(app, { withFileTypes: true, recursive: true })) {
    const file = path.join(entry.parentPath, entry.name);
    if (entry.name.endsWith('.js.map')) {
      // The maps take the project's folder for the top of the disk.
      sources.push(...JSON.parse(readFileSync(file, 'utf8')).sources.map(source => source.replace(/^\//, '')));
      rmSync(file);
    } else if (entry.name.endsWith('.js')) {
      writeFileSync(file, readFileSync(file, 'utf8').replace(MAP_MARKS, ''));
    }
  }
  return sources;
}

/** The same for the local pages and the stage, which another bundler makes. */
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
 * Others' work may be passed on as long as its licence comes along: one text beside the app holds those of the
 * libraries that are really inside, and names the makers of pictures, fonts and sounds.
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
