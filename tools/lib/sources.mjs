import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

/** Found in a way that an old Node.js knows, too, or it couldn't be told that it is too old. */
export const root = path.resolve(fileURLToPath(import.meta.url), '../../..');

/** npm's own list of what it has installed: written last, by whomever npm was called. */
export const INSTALLED = path.join(root, 'node_modules/.package-lock.json');

/** One text that changes when any of these files or folders does, or a setting that is built in. */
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

/** Sixteen digits that change with what the files of a folder hold, and not with their age. */
export function hashContent(folder) {
  const hash = createHash('sha256');
  const files = readdirSync(folder, { withFileTypes: true, recursive: true }).filter(entry => entry.isFile());
  for (const file of files.map(({ parentPath, name }) => path.join(parentPath, name)).sort()) {
    hash.update(path.relative(folder, file)).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 16);
}

/**
 * Does the work for those steps alone whose sources are not those of their last success. They are stamped at its very
 * end: what was broken off anywhere before is done anew by the next start.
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
