import type { Migrations } from '../storage/openDatabase';

export const collectionsMigrations: Migrations = {
  service: 'collections',
  steps: [
    `
    -- The stickers that a child has. All others are closed.
    CREATE TABLE stickers (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      card_id INTEGER NOT NULL,
      bought_at INTEGER NOT NULL,
      price INTEGER NOT NULL,
      is_opened INTEGER NOT NULL DEFAULT 0,
      PRIMARY KEY (user_id, card_id)
    ) STRICT, WITHOUT ROWID;

    CREATE TABLE carts (
      user_id INTEGER PRIMARY KEY REFERENCES users ON DELETE CASCADE,
      card_id INTEGER NOT NULL
    ) STRICT;

    CREATE TABLE seen_achievements (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      achievement_id INTEGER NOT NULL,
      PRIMARY KEY (user_id, achievement_id)
    ) STRICT, WITHOUT ROWID;
    `,
    // The app's name for the present in which the sticker was. Null for bought ones.
    'ALTER TABLE stickers ADD COLUMN claim TEXT',
  ],
};
