import { type ActivityState, type DailyActivityRecord, PARENTS_ACTIVITY } from '../../contract/activeTime';
import type { Accounts } from '../accounts/Accounts';
import type { Clock } from '../Clock';
import { aroundDays, dayIn } from '../dates';
import type { Database } from '../storage/openDatabase';

interface Limit {
  maxActiveTime: number;
  extraTime: number;
  /** Extra time ends with the day on which it was given. */
  extraAt: number;
}

interface Played {
  day: string;
  activity: string;
  duration: number;
}

/** All time zones are whole quarters of an hour apart. */
const SLOT = 15 * 60_000;

/**
 * How long each child was active, and how long the parent allows. Times are in ms unless a comment says otherwise.
 *
 * Active time is stored by quarters of an hour. Which day a quarter belongs to is decided when it is read, by the time
 * zone where the child is now. So a child who travels loses no time, and none counts for two days.
 */
export class ActiveTime {
  constructor(
    private readonly database: Database,
    private readonly clock: Clock,
    private readonly accounts: Accounts,
  ) {}

  /**
   * Adds active time to the moment at which the child played, perhaps without a network. Gives the id of the record that
   * the app names with its next report.
   */
  add(userId: number, recordId: number | null, durations: Record<string, number>, playedAt: number): number {
    const slot = Math.floor(playedAt / SLOT) * SLOT;
    const add = this.database.prepare(
      `INSERT INTO played_time VALUES (?, ?, ?, ?)
       ON CONFLICT (user_id, started_at, activity) DO UPDATE SET duration = duration + excluded.duration`,
    );
    for (const [activity, duration] of Object.entries(durations)) add.run(userId, slot, activity, Math.trunc(duration));
    const known = this.database
      .prepare('SELECT 1 FROM activity_records WHERE id = ? AND user_id = ?')
      .get(recordId, userId);
    if (known) return recordId!;
    const created = this.database
      .prepare('INSERT INTO activity_records (user_id, started_at) VALUES (?, ?)')
      .run(userId, this.clock.now());
    return Number(created.lastInsertRowid);
  }

  getState(userId: number): ActivityState {
    const { maxActiveTime } = this.getLimit(userId);
    if (maxActiveTime === 0) return 'active';
    return this.getPlayedToday(userId) >= maxActiveTime + this.getExtraTime(userId) ? 'cooldown' : 'active';
  }

  getMaxActiveTime(userId: number): number {
    return this.getLimit(userId).maxActiveTime;
  }

  setMaxActiveTime(userId: number, maxActiveTime: number): void {
    this.database
      .prepare(
        `INSERT INTO time_limits (user_id, max_active_time) VALUES (?, ?)
         ON CONFLICT (user_id) DO UPDATE SET max_active_time = excluded.max_active_time`,
      )
      .run(userId, maxActiveTime);
  }

  /**
   * Lets the child play on for this long from now. Time that the child has played beyond the limit is allowed as well,
   * or it would use up a part of the extra time. What was given without a network may arrive on a later day, for which
   * it wasn't meant.
   */
  addExtraTime(userId: number, time: number, givenAt: number): void {
    if (this.getDay(userId, givenAt) !== this.getDay(userId, this.clock.now())) return;
    const { maxActiveTime } = this.getLimit(userId);
    const overrun = Math.max(this.getExtraTime(userId), this.getPlayedToday(userId) - maxActiveTime);
    this.database
      .prepare(
        `INSERT INTO time_limits (user_id, extra_time, extra_at) VALUES (?, ?, ?)
         ON CONFLICT (user_id) DO UPDATE SET extra_time = excluded.extra_time, extra_at = excluded.extra_at`,
      )
      .run(userId, overrun + time, this.clock.now());
  }

  getDays(userId: number, from: string, to: string): DailyActivityRecord[] {
    const days = new Map<string, Record<string, number>>();
    for (const { day, activity, duration } of this.getPlayed(userId, from, to)) {
      const sums = days.get(day) ?? {};
      sums[activity] = (sums[activity] ?? 0) + duration;
      days.set(day, sums);
    }
    return [...days].map(([date, sums]) => {
      const seconds = Object.entries(sums)
        .map(([activity, sum]) => [activity, Math.round(sum / 1000)] as const)
        // Reports also name what was on the screen while nobody played.
        .filter(([, duration]) => duration > 0);
      return {
        date,
        duration: seconds.reduce((sum, [, duration]) => sum + duration, 0),
        durationStats: Object.fromEntries(seconds),
      };
    });
  }

  /** How many seconds the child spent on each activity, on all days together. */
  getTotals(userId: number): Record<string, number> {
    const rows = this.database
      .prepare<[number], { activity: string; duration: number }>(
        'SELECT activity, sum(duration) AS duration FROM played_time WHERE user_id = ? GROUP BY activity',
      )
      .all(userId);
    return Object.fromEntries(rows.map(row => [row.activity, Math.round(row.duration / 1000)]));
  }

  /** All that counts as play, for the limit as for the days that parents see: not their own time. */
  private getPlayed(userId: number, from: string, to: string): Played[] {
    const { timezone } = this.accounts.getUser(userId).profile;
    return this.database
      .prepare<[number, string, number, number], Omit<Played, 'day'> & { startedAt: number }>(
        `SELECT started_at AS startedAt, activity, duration FROM played_time
         WHERE user_id = ? AND activity <> ? AND started_at BETWEEN ? AND ? ORDER BY started_at`,
      )
      .all(userId, PARENTS_ACTIVITY, ...aroundDays(from, to))
      .map(({ startedAt, activity, duration }) => ({ day: dayIn(timezone, startedAt), activity, duration }))
      .filter(({ day }) => from <= day && day <= to);
  }

  /** Today's time that counts towards the limit. */
  private getPlayedToday(userId: number): number {
    const today = this.getDay(userId, this.clock.now());
    return this.getPlayed(userId, today, today).reduce((sum, { duration }) => sum + duration, 0);
  }

  private getExtraTime(userId: number): number {
    const { extraTime, extraAt } = this.getLimit(userId);
    return this.getDay(userId, extraAt) === this.getDay(userId, this.clock.now()) ? extraTime : 0;
  }

  private getLimit(userId: number): Limit {
    return (
      this.database
        .prepare<[number], Limit>(
          `SELECT max_active_time AS maxActiveTime, extra_time AS extraTime, extra_at AS extraAt
           FROM time_limits WHERE user_id = ?`,
        )
        .get(userId) ?? { maxActiveTime: 0, extraTime: 0, extraAt: 0 }
    );
  }

  private getDay(userId: number, moment: number): string {
    return dayIn(this.accounts.getUser(userId).profile.timezone, moment);
  }
}
