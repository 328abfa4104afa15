import type { Migrations } from '../storage/openDatabase';

export const awardsMigrations: Migrations = {
  service: 'awards',
  steps: [
    'CREATE TABLE welcome_awards (user_id INTEGER PRIMARY KEY REFERENCES users ON DELETE CASCADE, given_at INTEGER NOT NULL) STRICT;',
  ],
};
