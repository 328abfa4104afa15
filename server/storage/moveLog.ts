import { statSync } from 'node:fs';
import type { Database } from 'better-sqlite3';

/**
 * Moves what was stored from the write-ahead log into the database's own file, and empties the log. If the log is lost
 * or damaged later, nothing is lost with it, and no older state comes back.
 */
export function moveLog(database: Database): void {
  try {
    if (statSync(`${database.name}-wal`, { throwIfNoEntry: false })?.size === 0) return;
    database.pragma('wal_checkpoint(TRUNCATE)');
  } catch {
    // The disk is full or out of reach. Everything stays in the log, and the next write fails with the reason.
  }
}
