import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Database } from 'better-sqlite3';
import { isLost, putBack } from './copies';
import { moveLog } from './moveLog';
import { openFile } from './openFile';

export type { Database } from 'better-sqlite3';

/** Steps that build a service's tables. Steps already run are never changed; a change is a further step. */
export interface Migrations {
  service: string;
  steps: string[];
}

/** Opens the database's file. If that is damaged or lost, its newest copy takes its place. */
function openOrPutBack(file: string): Database {
  try {
    const database = openFile(file);
    if (!isLost(database)) return database;
    database.close();
    rmSync(file);
  } catch (error) {
    if (!/^SQLITE_(CORRUPT|NOTADB)/.test((error as { code?: string }).code ?? '')) throw error;
  }
  putBack(file);
  return openFile(file);
}

/** Opens the data folder's database and brings its tables up to date. */
export function openDatabase(folder: string, services: Migrations[]): Database {
  mkdirSync(folder, { recursive: true });
  const database = openOrPutBack(join(folder, 'zendry.sqlite'));
  // An answer is confirmed only once it is on the disk: FULL waits for the write-ahead log at every commit.
  database.pragma('synchronous = FULL');
  // A Mac may write to the disk later than it says. The log mustn't be emptied before the file has everything.
  database.pragma('checkpoint_fullfsync = ON');
  database.pragma('foreign_keys = ON');

  database.exec('CREATE TABLE IF NOT EXISTS migrations (service TEXT PRIMARY KEY, steps INTEGER NOT NULL) STRICT');
  const stepsRun = database.prepare<[string], { steps: number }>('SELECT steps FROM migrations WHERE service = ?');
  const setStepsRun = database.prepare(
    'INSERT INTO migrations VALUES (?, ?) ON CONFLICT (service) DO UPDATE SET steps = excluded.steps',
  );
  for (const { service, steps } of services) {
    const done = stepsRun.get(service)?.steps ?? 0;
    if (done >= steps.length) continue;
    database.transaction(() => {
      for (const step of steps.slice(done)) database.exec(step);
      setStepsRun.run(service, steps.length);
    })();
  }
  // Writes a number that nobody reads, so that the start fails at once if the disk is full.
  database.pragma(`user_version = ${(Number(database.pragma('user_version', { simple: true })) + 1) % 1000}`);
  moveLog(database);
  return database;
}

/** Deletes everything that was stored, but not the tables. */
export function emptyDatabase(database: Database): void {
  const tables = database
    .prepare<[], { name: string }>(
      "SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%' AND name <> 'migrations'",
    )
    .all();
  database.pragma('foreign_keys = OFF');
  database.transaction(() => {
    for (const { name } of tables) database.exec(`DELETE FROM "${name}"`);
  })();
  database.pragma('foreign_keys = ON');
}
