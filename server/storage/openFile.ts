import { chmodSync, closeSync, existsSync, openSync } from 'node:fs';
import Database from 'better-sqlite3';

/** Opens a database for this process alone. Fails when it is damaged, or open elsewhere. */
export function openFile(file: string): Database.Database {
  keepPrivate(file);
  // Waits up to a second for another backend that is just ending.
  const database = new Database(file, { timeout: 1000 });
  try {
    database.pragma('locking_mode = EXCLUSIVE');
    database.pragma('journal_mode = WAL');
    const state = String(database.pragma('quick_check(1)', { simple: true }));
    if (state !== 'ok') throw new Database.SqliteError(state, 'SQLITE_CORRUPT');
    return database;
  } catch (error) {
    database.close();
    throw error;
  }
}

/** Lets no other user of the machine read the file: it contains the key that signs the tokens. */
function keepPrivate(file: string): void {
  if (!existsSync(file)) closeSync(openSync(file, 'a', 0o600));
  for (const part of [file, `${file}-wal`]) {
    try {
      if (existsSync(part)) chmodSync(part, 0o600);
    } catch {
      // Some disks have no access rights.
    }
  }
}
