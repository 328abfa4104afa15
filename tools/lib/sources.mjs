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
function fingerprint(paths) {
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

/**
 * Does the work for those steps whose sources have changed since they last succeeded. Their stamps are written at the
 * very end, so that the next start repeats what was broken off.
 */
export async function workOnChanged(steps, work) {
  const changed = steps
    .map(step => ({ ...step, stamp: path.join(root, '.build', `${step.name}.stamp`), now: fingerprint(step.sources) }))
    .filter(
      ({ output, stamp, now }) =>
        !existsSync(path.join(root, output)) || !existsSync(stamp) || readFileSync(stamp, 'utf8') !== now,
    );
  if (changed.length === 0) return;
  for (const { stamp } of changed) rmSync(stamp, { force: true });
  await work(changed);
  mkdirSync(path.join(root, '.build'), { recursive: true });
  for (const { stamp, now } of changed) writeFileSync(stamp, now);
}
