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
  ],
};
