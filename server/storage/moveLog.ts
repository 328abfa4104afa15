import { statSync } from 'node:fs';
import type { Database } from 'better-sqlite3';

/**
 * Moves what was stored from the log into the database's own file. The log is emptied: one that is lost or damaged
 * later takes nothing along, and one that is cut off can't bring back an older state.
 */
export function moveLog(database: Database): void {
  try {
    if (statSync(`${database.name}-wal`, { throwIfNoEntry: false })?.size === 0) return;
    database.pragma('wal_checkpoint(TRUNCATE)');
  } catch {
    // The disk is full or out of reach: the log goes on holding it, and the next write tells.
  }
}
