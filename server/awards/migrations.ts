import type { Migrations } from '../storage/openDatabase';

export const awardsMigrations: Migrations = {
  service: 'awards',
  steps: [
    'CREATE TABLE welcome_awards (user_id INTEGER PRIMARY KEY REFERENCES users ON DELETE CASCADE, given_at INTEGER NOT NULL) STRICT;',
    `
    -- The highest level that the child's devices have been told of.
    CREATE TABLE told_levels (user_id INTEGER PRIMARY KEY REFERENCES users ON DELETE CASCADE, level INTEGER NOT NULL) STRICT;
    `,
  ],
};
