import type { Migrations } from '../storage/openDatabase';

export const catalogueMigrations: Migrations = {
  service: 'catalogue',
  steps: [
    `
    CREATE TABLE certificate_requests (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      certificate_id INTEGER NOT NULL,
      name TEXT NOT NULL,
      UNIQUE (user_id, certificate_id)
    ) STRICT;

    -- Certificates of side courses. Whoever knows the key can open one, also outside the app.
    CREATE TABLE side_certificates (
      key TEXT PRIMARY KEY,
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      certificate_id INTEGER NOT NULL,
      UNIQUE (user_id, certificate_id)
    ) STRICT;
    `,
    'ALTER TABLE side_certificates ADD COLUMN downloaded_at INTEGER',
    `
    -- The key in a certificate's address, and when the child has finished what it is for. Older requests don't know
    -- that moment: theirs is this update's.
    ALTER TABLE certificate_requests ADD COLUMN key TEXT NOT NULL DEFAULT '';
    ALTER TABLE certificate_requests ADD COLUMN finished_at INTEGER NOT NULL DEFAULT 0;
    UPDATE certificate_requests SET key = lower(hex(randomblob(24))), finished_at = 1000 * unixepoch();
    `,
  ],
};
