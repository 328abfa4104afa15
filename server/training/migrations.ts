import type { Migrations } from '../storage/openDatabase';

export const trainingMigrations: Migrations = {
  service: 'training',
  steps: [
    `
    -- Every judged answer. The final one is the answer that finished the problem; there is at most one.
    CREATE TABLE passings (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      tenant TEXT NOT NULL,
      thread_id INTEGER NOT NULL,
      problem_id INTEGER NOT NULL,
      is_correct INTEGER NOT NULL,
      is_final INTEGER NOT NULL,
      mistakes INTEGER NOT NULL,
      stars INTEGER NOT NULL,
      finished_at INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX passings_of_problem ON passings (user_id, tenant, problem_id);
    CREATE UNIQUE INDEX final_passings ON passings (user_id, tenant, problem_id) WHERE is_final = 1;
    CREATE INDEX final_passings_by_time ON passings (user_id, tenant, finished_at) WHERE is_final = 1;

    -- The lesson of the logic course that a child has reached; without a row it is the first.
    CREATE TABLE lessons (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      target_lesson INTEGER NOT NULL,
      complexity INTEGER NOT NULL,
      number INTEGER NOT NULL,
      PRIMARY KEY (user_id, target_lesson, complexity)
    ) STRICT, WITHOUT ROWID;

    CREATE TABLE finished_cards (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      target_lesson INTEGER NOT NULL,
      complexity INTEGER NOT NULL,
      lesson INTEGER NOT NULL,
      card INTEGER NOT NULL,
      PRIMARY KEY (user_id, target_lesson, complexity, lesson, card)
    ) STRICT, WITHOUT ROWID;

    CREATE TABLE banned_activities (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      tenant TEXT NOT NULL,
      activity_id TEXT NOT NULL,
      PRIMARY KEY (user_id, tenant, activity_id)
    ) STRICT, WITHOUT ROWID;

    -- Reward clips that the child has watched, by their content ids.
    CREATE TABLE watched_clips (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      clip_id TEXT NOT NULL,
      PRIMARY KEY (user_id, clip_id)
    ) STRICT, WITHOUT ROWID;

    CREATE TABLE finished_blocks (
      user_id INTEGER NOT NULL REFERENCES users ON DELETE CASCADE,
      block_id INTEGER NOT NULL,
      PRIMARY KEY (user_id, block_id)
    ) STRICT, WITHOUT ROWID;
    `,
    `
    -- After years of play a child has tens of thousands of answers: what is counted at each visit is found without them.
    CREATE INDEX final_passings_of_thread ON passings (user_id, tenant, thread_id) WHERE is_final = 1;
    CREATE INDEX right_finals_by_time ON passings (user_id, finished_at) WHERE is_final = 1 AND is_correct = 1;
    `,
    `
    -- A lesson's last card pays when it is finished. Who was never paid for one, as the app was closed first, is paid here.
    UPDATE users SET stars = stars + owed, stars_on_balance = stars_on_balance + owed FROM (
      SELECT user_id, 20 * (count(*) - (SELECT count(*) FROM finished_blocks AS paid WHERE paid.user_id = last.user_id)) AS owed
      FROM finished_cards AS last WHERE card = 9 GROUP BY user_id
    ) AS debts WHERE debts.user_id = users.id;
    DROP TABLE finished_blocks;
    `,
    `
    -- The month whose cup a right answer helps to win, "2027-01": as the calendar stood where the child was, so that a
    -- journey changes no cup.
    ALTER TABLE passings ADD COLUMN cup_month TEXT;
    DROP INDEX right_finals_by_time;
    UPDATE passings SET cup_month = strftime('%Y-%m', finished_at / 1000, 'unixepoch')
      WHERE is_final = 1 AND is_correct = 1;
    CREATE INDEX passings_for_cups ON passings (user_id, cup_month, finished_at) WHERE cup_month IS NOT NULL;
    `,
    `
    -- Answers from before their course was begun anew. They happened, but its progress counts without them: there is at
    -- most one final answer that isn't past.
    ALTER TABLE passings ADD COLUMN is_past INTEGER NOT NULL DEFAULT 0;
    DROP INDEX final_passings;
    DROP INDEX final_passings_of_thread;
    CREATE UNIQUE INDEX final_passings ON passings (user_id, tenant, problem_id) WHERE is_final = 1 AND is_past = 0;
    CREATE INDEX final_passings_of_thread ON passings (user_id, tenant, thread_id) WHERE is_final = 1 AND is_past = 0;
    `,
    `
    -- The device on which a card was solved, and when: the card counts towards a present there. Those that were solved
    -- before this update have counted already, and belong to no device.
    ALTER TABLE finished_cards ADD COLUMN session_id INTEGER NOT NULL DEFAULT 0;
    ALTER TABLE finished_cards ADD COLUMN finished_at INTEGER NOT NULL DEFAULT 0;
    `,
    `
    -- A problem is solved by its final answer. Wrong answers to a quiz were final, too.
    UPDATE passings SET is_final = 0 WHERE is_final = 1 AND is_correct = 0;
    -- Solved problems are counted since the child last began a course, and ever.
    DROP INDEX final_passings_of_thread;
    CREATE INDEX final_passings_of_thread ON passings (user_id, tenant, thread_id, problem_id, is_past) WHERE is_final = 1;
    `,
  ],
};
