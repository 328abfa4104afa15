import { copyFileSync, existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Database } from 'better-sqlite3';
import { hasRoomFor } from './hasRoomFor';
import { openFile } from './openFile';

const DAYS = 3;
const FIRST_AFTER = 60_000;
const EVERY = 10 * 60_000;

const copiesOf = (file: string) => join(dirname(file), 'copies');

/** The good copies of a database, newest first. */
function listCopies(file: string): string[] {
  const folder = copiesOf(file);
  if (!existsSync(folder)) return [];
  const names = readdirSync(folder).filter(name => name.endsWith('.sqlite'));
  return names
    .toSorted()
    .map(name => join(folder, name))
    .toReversed();
}

/** One for each of the last days; the day's own is renewed. */
export async function copyDatabase(database: Database): Promise<void> {
  const folder = copiesOf(database.name);
  const part = join(folder, 'unfinished');
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  rmSync(part, { force: true });
  if (!hasRoomFor(statSync(database.name).size, folder)) throw new Error('the disk is nearly full');
  await database.backup(part);
  // Damage is copied, too, and must not take the place of a good copy.
  openFile(part).close();
  renameSync(part, join(folder, `${new Date().toISOString().slice(0, 10)}.sqlite`));
  for (const old of listCopies(database.name).slice(DAYS)) rmSync(old);
}

/** Copies the database now and then, as long as it changes. Gives the way to end it. */
export function keepCopies(database: Database): () => void {
  const countChanges = database.prepare<[], number>('SELECT total_changes()').pluck();
  let copied: number | undefined;
  const copy = async () => {
    const changes = countChanges.get();
    if (changes === copied) return;
    try {
      await copyDatabase(database);
      copied = changes;
    } catch (error) {
      if (database.open) console.error(`The database could not be copied: ${(error as Error).message}`);
    }
  };
  const first = setTimeout(copy, FIRST_AFTER);
  const further = setInterval(copy, EVERY);
  return () => {
    clearTimeout(first);
    clearInterval(further);
  };
}

/** An emptied or lost file would open like that of a new family. */
export const isLost = (file: string): boolean =>
  listCopies(file).length > 0 && !(existsSync(file) && statSync(file).size > 0);

/** Puts the newest good copy in the place of a damaged database, and says so. */
export function putBack(file: string): void {
  const copy = listCopies(file).find(isSound);
  if (!copy) throw new Error('its database is damaged, and there is no copy to put back');
  const aside = join(dirname(file), `damaged-${new Date().toISOString().replace(/\D/g, '')}.sqlite`);
  // The log goes first: a copy must never meet that of another file.
  for (const ending of ['-wal', '']) if (existsSync(file + ending)) renameSync(file + ending, aside + ending);
  copyFileSync(copy, file);
  const time = statSync(copy).mtime.toLocaleString();
  console.error(`The database was damaged or gone: everything that was stored until ${time} has been put back.`);
}

function isSound(file: string): boolean {
  try {
    openFile(file).close();
    return true;
  } catch {
    return false;
  }
}
