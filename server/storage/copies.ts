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

const DAYS = 3;
const FIRST_AFTER = 60_000;
const EVERY = 10 * 60_000;
const QUIET = 500;
const LONGEST_WITHOUT_QUIET = 10_000;
/** Asks the database, as its file can be gone while it is open. */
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

/** One for each of the last days; the day's own is renewed. */
export async function copyDatabase(database: Database): Promise<void> {
  const folder = copiesOf(database.name);
  const part = join(folder, 'unfinished');
  // Who has deleted the whole data folder doesn't get it back.
  if (!existsSync(folder)) mkdirSync(folder, { mode: 0o700 });
  rmSync(part, { force: true });
  const { size } = database.prepare<[], { size: number }>(SIZE).get()!;
  if (!hasRoomFor(size, folder)) throw new Error('the disk is nearly full');
  await database.backup(part);
  // Damage is copied, too, and must not take the place of a good copy.
  const seal = randomInt(1, 2 ** 31);
  await checkCopy(part, seal);
  // The backend has ended meanwhile: the next one makes its own.
  if (!database.open) return;
  keepForeignCopy(database);
  renameSync(part, join(folder, `${new Date().toISOString().slice(0, 10)}.sqlite`));
  setSeal(database, seal);
  for (const old of listCopies(database.name).slice(DAYS)) rmSync(old);
}

/** Fails when the copy is damaged. No child waits for it meanwhile. */
function checkCopy(file: string, seal: number): Promise<void> {
  const work = new Worker(join(__dirname, 'checkCopy.ts'), {
    workerData: { file, seal },
    execArgv: ['--require', 'tsx/cjs'],
  });
  return new Promise((resolve, reject) => {
    // Only the code of a database's error gets here.
    work.once('error', ({ code }: { code?: string }) => reject(new Error(`the copy is not sound (${code})`)));
    work.once('exit', code => (code === 0 ? resolve() : reject(new Error('the copy could not be checked'))));
  });
}

/** A database and its newest copy bear the same number, in a place that the file's format leaves to us. */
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

/** A database that was begun anew, or is older than its copy, takes no copy's place: that may be all that is left. */
function keepForeignCopy(database: Database): void {
  const [newest] = listCopies(database.name);
  if (!newest || readSeal(newest) === getSeal(database)) return;
  const kept = nameAside(database.name, 'kept');
  renameSync(newest, kept);
  console.error(`A copy holds what the database doesn't know; it has been kept as ${kept}`);
}

const nameAside = (file: string, reason: 'damaged' | 'kept') =>
  join(dirname(file), `${reason}-${new Date().toISOString().replace(/\D/g, '')}.sqlite`);

/** Moves the log and copies the database now and then, as long as it changes. Gives the way to end it. */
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
  // One after the other: both would write the same file.
  let copying = Promise.resolve();
  const copy = () => {
    copying = copying.then(copyChanges);
    return copying;
  };
  const first = setTimeout(copy, FIRST_AFTER);
  const further = setInterval(copy, EVERY);
  // In a quiet moment nobody waits for it. Many children at once leave none.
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
    // A file that was moved or deleted meanwhile ends with the backend, and all that was played since its last copy.
    if (!existsSync(database.name) && existsSync(dirname(database.name))) await copy();
  };
}

/** A file that was emptied, lost, or never got what its log held opens like that of a new family. */
export const isLost = (database: Database): boolean =>
  listCopies(database.name).length > 0 && !database.prepare('SELECT 1 FROM sqlite_schema').get();

/** Puts the newest good copy in the place of a damaged database, and says so. */
export function putBack(file: string): void {
  const copy = listCopies(file).find(isSound);
  if (!copy) throw new Error('its database is damaged, and there is no copy to put back');
  const aside = nameAside(file, 'damaged');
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
