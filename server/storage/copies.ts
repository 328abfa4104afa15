import { randomInt } from 'node:crypto';
import {
  closeSync,
  copyFileSync,
  existsSync,
  mkdirSync,
  openSync,
  readdirSync,
  readSync,
  renameSync,
  rmSync,
  statSync,
} from 'node:fs';
import { dirname, join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Database } from 'better-sqlite3';
import { hasRoomFor } from './hasRoomFor';
import { moveLog } from './moveLog';
import { openFile } from './openFile';

/** How many copies are kept, one for each day. */
const DAYS = 3;
/** Milliseconds from the start to the first copy, and then from one to the next. */
const FIRST_AFTER = 60_000;
const EVERY = 10 * 60_000;
/** Milliseconds without a change after which the log is moved, and after which it is moved in any case. */
const QUIET = 500;
const LONGEST_WITHOUT_QUIET = 10_000;
/** The size comes from the database itself, as its file may have been deleted while it is open. */
const SIZE = 'SELECT page_count * page_size AS size FROM pragma_page_count, pragma_page_size';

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

/** Copies the database, in place of today's earlier copy. */
export async function copyDatabase(database: Database): Promise<void> {
  const folder = copiesOf(database.name);
  const part = join(folder, 'unfinished');
  // This fails if somebody has deleted the whole data folder, which should then stay deleted.
  if (!existsSync(folder)) mkdirSync(folder, { mode: 0o700 });
  rmSync(part, { force: true });
  const { size } = database.prepare<[], { size: number }>(SIZE).get()!;
  if (!hasRoomFor(size, folder)) throw new Error('the disk is nearly full');
  await database.backup(part);
  // A damaged database gives a damaged copy, which must not take the place of a good one.
  const seal = randomInt(1, 2 ** 31);
  await checkCopy(part, seal);
  // If the backend has ended meanwhile, its next run makes a copy.
  if (!database.open) return;
  keepForeignCopy(database);
  renameSync(part, join(folder, `${new Date().toISOString().slice(0, 10)}.sqlite`));
  setSeal(database, seal);
  for (const old of listCopies(database.name).slice(DAYS)) rmSync(old);
}

/** Seals a copy, or fails if it is damaged. Another thread does this, so that no request has to wait. */
function checkCopy(file: string, seal: number): Promise<void> {
  const work = new Worker(join(__dirname, 'checkCopy.ts'), {
    workerData: { file, seal },
    execArgv: ['--require', 'tsx/cjs'],
  });
  return new Promise((resolve, reject) => {
    // Of a database's error, only the code gets from one thread to another.
    work.once('error', ({ code }: { code?: string }) => reject(new Error(`the copy is not sound (${code})`)));
    work.once('exit', code => (code === 0 ? resolve() : reject(new Error('the copy could not be checked'))));
  });
}

/**
 * The seal is a random number that a database shares with its newest copy. SQLite leaves `application_id` to us for
 * such things.
 */
export const setSeal = (database: Database, seal: number) => database.pragma(`application_id = ${seal}`);
const getSeal = (database: Database) => database.pragma('application_id', { simple: true });

function readSeal(file: string): number {
  const seal = Buffer.alloc(4);
  const copy = openSync(file, 'r');
  try {
    readSync(copy, seal, { position: 68 });
  } finally {
    closeSync(copy);
  }
  return seal.readInt32BE();
}

/**
 * Puts the newest copy aside if it has another seal than the database. The database was then begun anew, or is older
 * than the copy, which may be all that is left of what the family has played.
 */
function keepForeignCopy(database: Database): void {
  const [newest] = listCopies(database.name);
  if (!newest || readSeal(newest) === getSeal(database)) return;
  const kept = nameAside(database.name, 'kept');
  renameSync(newest, kept);
  console.error(`A copy holds what the database doesn't know; it has been kept as ${kept}`);
}

const nameAside = (file: string, reason: 'damaged' | 'kept') =>
  join(dirname(file), `${reason}-${new Date().toISOString().replace(/\D/g, '')}.sqlite`);

/** Moves the log and copies the database now and then, as long as it changes. Gives a function that ends this. */
export function keepSafe(database: Database): () => Promise<void> {
  const countChanges = database.prepare<[], number>('SELECT total_changes()').pluck();
  let copied: number | undefined;
  const copyChanges = async () => {
    const changes = countChanges.get();
    if (changes === copied) return;
    try {
      await copyDatabase(database);
      copied = changes;
    } catch (error) {
      if (database.open) console.error(`The database could not be copied: ${(error as Error).message}`);
    }
  };
  // One copy after the other, as all write the same unfinished file.
  let copying = Promise.resolve();
  const copy = () => {
    copying = copying.then(copyChanges);
    return copying;
  };
  const first = setTimeout(copy, FIRST_AFTER);
  const further = setInterval(copy, EVERY);
  // The log is moved when nothing has changed for a while, as requests have to wait meanwhile. With many children there
  // may be no such moment: then it is moved after `LONGEST_WITHOUT_QUIET`.
  let seen: number | undefined;
  let moved = performance.now();
  const moves = setInterval(() => {
    const changes = countChanges.get();
    if (changes === seen || performance.now() - moved >= LONGEST_WITHOUT_QUIET) {
      moveLog(database);
      moved = performance.now();
    }
    seen = changes;
  }, QUIET);
  return async () => {
    clearInterval(moves);
    clearTimeout(first);
    clearInterval(further);
    // If the file was moved or deleted meanwhile, the database is gone once it is closed. A last copy saves what was
    // played since the one before.
    if (!existsSync(database.name) && existsSync(dirname(database.name))) await copy();
  };
}

/**
 * Whether a database without tables has copies. It then isn't that of a new family: its file was emptied or deleted, or
 * its log was lost before it was moved.
 */
export const isLost = (database: Database): boolean =>
  listCopies(database.name).length > 0 && !database.prepare('SELECT 1 FROM sqlite_schema').get();

/** Puts the newest good copy in the place of a damaged database, and says so. */
export function putBack(file: string): void {
  const copy = listCopies(file).find(isSound);
  if (!copy) {
    const error = new Error('its database is damaged, and there is no copy to put back');
    throw Object.assign(error, { code: 'SQLITE_CORRUPT' });
  }
  const aside = nameAside(file, 'damaged');
  // The log is put aside first, as SQLite would apply it to the copy.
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
