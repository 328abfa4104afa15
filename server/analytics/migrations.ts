import type { Migrations } from '../storage/openDatabase';

export const analyticsMigrations: Migrations = {
  service: 'analytics',
  steps: [
    `
    -- A record is one stretch of play; the app continues it by its id.
    CREATE TABLE activity_records (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      started_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX activity_records_of_user ON activity_records (user_id);

    CREATE TABLE active_time (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      day TEXT NOT NULL,
      activity TEXT NOT NULL,
      duration INTEGER NOT NULL,
      PRIMARY KEY (user_id, day, activity)
    ) STRICT, WITHOUT ROWID;

    CREATE TABLE time_limits (
      user_id INTEGER PRIMARY KEY REFERENCES users ON DELETE CASCADE,
      max_active_time INTEGER NOT NULL DEFAULT 0,
      extra_time INTEGER NOT NULL DEFAULT 0,
      extra_day TEXT NOT NULL DEFAULT ''
    ) STRICT;
    `,
    `
    -- By quarter of an hour: which day that was depends on where the child is now. Half past ten in UTC is the same day
    -- nearly everywhere.
    CREATE TABLE played_time (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      started_at INTEGER NOT NULL,
      activity TEXT NOT NULL,
      duration INTEGER NOT NULL,
      PRIMARY KEY (user_id, started_at, activity)
    ) STRICT, WITHOUT ROWID;
    INSERT INTO played_time SELECT user_id, unixepoch(day || ' 10:30:00') * 1000, activity, duration FROM active_time;
    DROP TABLE active_time;

    ALTER TABLE time_limits ADD COLUMN extra_at INTEGER NOT NULL DEFAULT 0;
    UPDATE time_limits SET extra_at = unixepoch(extra_day || ' 10:30:00') * 1000 WHERE extra_day <> '';
    ALTER TABLE time_limits DROP COLUMN extra_day;
    `,
  ],
};
