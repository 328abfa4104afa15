/*
 * Stores bans as rows per user, tenant and activity, so that an activity without a row isn't
 * banned.
 */
import type { Database } from '../storage/openDatabase';
import type { Tenant } from './Progress';

/** What the parent switched off for a child, by activity id. */
export class Bans {
  constructor(private readonly database: Database) {}

  get(userId: number, tenant: Tenant): Set<string> {
    const rows = this.database
      .prepare<[number, string], { id: string }>(
        'SELECT activity_id AS id FROM banned_activities WHERE user_id = ? AND tenant = ?',
      )
      .all(userId, tenant);
    return new Set(rows.map(row => row.id));
  }

  change(userId: number, tenant: Tenant, banned: string[], unbanned: string[]): void {
    // The values go in by position, so their order must match the table's columns.
    const add = this.database.prepare('INSERT OR IGNORE INTO banned_activities VALUES (?, ?, ?)');
    const remove = this.database.prepare(
      'DELETE FROM banned_activities WHERE user_id = ? AND tenant = ? AND activity_id = ?',
    );
    for (const id of banned) add.run(userId, tenant, id);
    // Removals run last, so an id in both lists ends up unbanned.
    for (const id of unbanned) remove.run(userId, tenant, id);
  }
}
