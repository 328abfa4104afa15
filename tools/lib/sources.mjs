import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

/**
 * The project's folder. An old Node.js doesn't know `import.meta.dirname`, and must get as far as to say that it is too
 * old.
 */
export const root = path.resolve(fileURLToPath(import.meta.url), '../../..');

/**
 * npm's list of the installed packages. npm writes it last, so it is missing after an installation that was broken off.
 */
export const INSTALLED = path.join(root, 'node_modules/.package-lock.json');

/** A hash that changes with any of these files or folders, and with the settings that are built into the app. */
export function fingerprint(paths) {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify(settings.sort()));
  const add = file => {
    const info = statSync(file, { throwIfNoEntry: false });
    if (!info) return;
    if (info.isDirectory()) for (const name of readdirSync(file).sort()) add(path.join(file, name));
    else hash.update(`${file}:${info.size}:${info.mtimeMs}\n`);
  };
  for (const name of paths) add(path.join(root, name));
  return hash.digest('hex');
}

/** Sixteen digits that change with the content of a folder's files, and not with their dates. */
export function hashContent(folder) {
  const hash = createHash('sha256');
  const files = readdirSync(folder, { withFileTypes: true, recursive: true }).filter(entry => entry.isFile());
  for (const file of files.map(({ parentPath, name }) => path.join(parentPath, name)).sort()) {
    hash.update(path.relative(folder, file)).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 16);
}

/** The files in a folder of the project, as paths from the project's folder. */
function listFiles(folder) {
  if (!existsSync(path.join(root, folder))) return [];
  return readdirSync(path.join(root, folder), { withFileTypes: true }).flatMap(entry => {
    const inside = `${folder}/${entry.name}`;
    return entry.isDirectory() ? listFiles(inside) : [inside];
  });
}

const getNotePath = name => path.join(root, '.build', `${name}.json`);

/** Writes down which files these folders have, and what was done to make them. */
export function noteFiles(name, folders, done) {
  mkdirSync(path.join(root, '.build'), { recursive: true });
  writeFileSync(getNotePath(name), JSON.stringify({ done, folders, files: folders.flatMap(listFiles) }));
}

/** Files that no program needs. Somebody may delete them to save room. */
const HARMLESS = /\.(md|txt|map)$/i;

/** Reads what `noteFiles` has written, and whether one of the files has been deleted since. */
export function readNote(name) {
  try {
    const { done, folders, files } = JSON.parse(readFileSync(getNotePath(name), 'utf8'));
    const present = new Set(folders.flatMap(listFiles));
    return { done, hasLostFiles: files.some(file => !present.has(file) && !HARMLESS.test(file)) };
  } catch {
    // There is no note, or its writing was broken off.
    return {};
  }
}

/**
 * Does the work for those steps whose sources have changed since they last succeeded, or for all steps if a file that
 * they have made is gone. This is noted at the very end, so that the next start repeats what was broken off.
 */
export async function workOnChanged(steps, outputs, work) {
  const { done, hasLostFiles } = readNote('build');
  const before = hasLostFiles ? {} : { ...done };
  const now = Object.fromEntries(steps.map(({ name, sources }) => [name, fingerprint(sources)]));
  const changed = steps.filter(({ name }) => before[name] !== now[name]);
  if (changed.length === 0) return;
  rmSync(getNotePath('build'), { force: true });
  await work(changed);
  noteFiles('build', outputs, { ...before, ...now });
}
