import type { Migrations } from '../storage/openDatabase';

export const accountsMigrations: Migrations = {
  service: 'accounts',
  steps: [
    `
    CREATE TABLE secrets (name TEXT PRIMARY KEY, value BLOB NOT NULL) STRICT;

    -- An account without e-mail and without sign-ins belongs to its device alone.
    CREATE TABLE accounts (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      email TEXT UNIQUE COLLATE NOCASE,
      password TEXT,
      created_at INTEGER NOT NULL
    ) STRICT;

    -- The children of an account. What nothing here searches or counts lies in the profile's JSON.
    CREATE TABLE users (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      account_id INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      stars INTEGER NOT NULL DEFAULT 0,
      stars_on_balance INTEGER NOT NULL DEFAULT 0,
      completed_chapters INTEGER NOT NULL DEFAULT 0,
      completed_problems INTEGER NOT NULL DEFAULT 0,
      profile TEXT NOT NULL,
      created_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX users_of_account ON users (account_id);

    CREATE TABLE sessions (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      refresh_token TEXT NOT NULL UNIQUE,
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      created_at INTEGER NOT NULL
    ) STRICT;

    -- Short-lived tokens of addresses that open outside the app.
    CREATE TABLE link_tokens (
      token TEXT PRIMARY KEY,
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      expires_at INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE sign_ins (
      network TEXT NOT NULL,
      identity TEXT NOT NULL,
      account_id INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      PRIMARY KEY (network, identity)
    ) STRICT;
    CREATE INDEX sign_ins_of_account ON sign_ins (account_id);

    -- Values that the app stores for a user. Those of the kind "app" come back with the app configuration.
    CREATE TABLE user_properties (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      kind TEXT NOT NULL,
      name TEXT NOT NULL,
      value TEXT NOT NULL,
      PRIMARY KEY (user_id, kind, name)
    ) STRICT;
    `,
    `
    -- Letters that let a parent choose a new password.
    CREATE TABLE recoveries (
      code TEXT PRIMARY KEY,
      account_id INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
      expires_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX recoveries_of_account ON recoveries (account_id);
    `,
    `
    -- Devices store a child's things under the child's id, so that children of two data folders must not have the same.
    -- Each new folder therefore begins with a random id. One that has ever had a child goes on counting.
    INSERT INTO sqlite_sequence (name, seq) SELECT 'users', 100000000 + abs(random() % 800000000)
      WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = 'users');
    `,
    `
    -- When each setting of a child was chosen. The settings themselves are stored elsewhere.
    CREATE TABLE choices (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      setting TEXT NOT NULL,
      chosen_at INTEGER NOT NULL,
      PRIMARY KEY (user_id, setting)
    ) STRICT;
    INSERT INTO choices SELECT id, 'targetLessons', CAST(profile ->> 'levelChosenAt' AS INTEGER) FROM users
      WHERE profile ->> 'levelChosenAt' > 0;
    UPDATE users SET profile = json_remove(profile, '$.levelChosenAt');
    `,
    `
    -- Experiments are no longer stored for each child. Answers are sent by the arrow until a parent switches it off.
    UPDATE users SET profile = json_set(json_remove(profile, '$.experiments'), '$.webAutoAnswerEnabled', json('false'));
    `,
  ],
};
