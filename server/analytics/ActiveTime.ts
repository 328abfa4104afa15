import type { ActivityState, DailyActivityRecord } from '../../contract/activeTime';
import type { Accounts } from '../accounts/Accounts';
import type { Clock } from '../Clock';
import { dayIn } from '../dates';
import type { Database } from '../storage/openDatabase';

interface Limit {
  maxActiveTime: number;
  extraTime: number;
  extraDay: string;
}

/** What the screens of the parent zone are booked to. A parent who looks around there takes nothing from the child. */
const PARENTS_ACTIVITY = 'parentZone';

/** How long each child was active on each of its days, and what the parent allows. Times in ms unless said. */
export class ActiveTime {
  constructor(
    private readonly database: Database,
    private readonly clock: Clock,
    private readonly accounts: Accounts,
  ) {}

  /** Adds time to the child's day; gives the record to go on with. */
  add(userId: number, recordId: number | null, durations: Record<string, number>): number {
    const day = this.today(userId);
    const add = this.database.prepare(
      `INSERT INTO active_time VALUES (?, ?, ?, ?)
       ON CONFLICT (user_id, day, activity) DO UPDATE SET duration = duration + excluded.duration`,
    );
    for (const [activity, duration] of Object.entries(durations)) add.run(userId, day, activity, Math.trunc(duration));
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
    const { maxActiveTime, extraTime, extraDay } = this.getLimit(userId);
    if (maxActiveTime === 0) return 'active';
    const day = this.today(userId);
    return this.getPlayed(userId, day) >= maxActiveTime + (extraDay === day ? extraTime : 0) ? 'cooldown' : 'active';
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
   * Lets the child play on for this long from now: an allowance counted from the limit would already be used up when
   * the child overran it.
   */
  addExtraTime(userId: number, time: number): void {
    const day = this.today(userId);
    const { maxActiveTime, extraTime, extraDay } = this.getLimit(userId);
    const overrun = Math.max(extraDay === day ? extraTime : 0, this.getPlayed(userId, day) - maxActiveTime, 0);
    this.database
      .prepare(
        `INSERT INTO time_limits (user_id, extra_time, extra_day) VALUES (?, ?, ?)
         ON CONFLICT (user_id) DO UPDATE SET extra_time = excluded.extra_time, extra_day = excluded.extra_day`,
      )
      .run(userId, overrun + time, day);
  }

  getDays(userId: number, from: string, to: string): DailyActivityRecord[] {
    const rows = this.database
      .prepare<[number, string, string], { day: string; activity: string; duration: number }>(
        'SELECT day, activity, duration FROM active_time WHERE user_id = ? AND day BETWEEN ? AND ? ORDER BY day',
      )
      .all(userId, from, to);
    const days = new Map<string, DailyActivityRecord>();
    for (const { day, activity, duration } of rows) {
      const record = days.get(day) ?? { date: day, duration: 0, durationStats: {} };
      record.durationStats[activity] = Math.round(duration / 1000);
      record.duration += record.durationStats[activity];
      days.set(day, record);
    }
    return [...days.values()];
  }

  /** Seconds of all days by activity. */
  getTotals(userId: number): Record<string, number> {
    const rows = this.database
      .prepare<[number], { activity: string; duration: number }>(
        'SELECT activity, sum(duration) AS duration FROM active_time WHERE user_id = ? GROUP BY activity',
      )
      .all(userId);
    return Object.fromEntries(rows.map(row => [row.activity, Math.round(row.duration / 1000)]));
  }

  /** What counts towards the limit. */
  private getPlayed(userId: number, day: string): number {
    return this.database
      .prepare<[number, string, string], { played: number }>(
        `SELECT coalesce(sum(duration), 0) AS played FROM active_time
         WHERE user_id = ? AND day = ? AND activity <> ?`,
      )
      .get(userId, day, PARENTS_ACTIVITY)!.played;
  }

  private getLimit(userId: number): Limit {
    return (
      this.database
        .prepare<[number], Limit>(
          `SELECT max_active_time AS maxActiveTime, extra_time AS extraTime, extra_day AS extraDay
           FROM time_limits WHERE user_id = ?`,
        )
        .get(userId) ?? { maxActiveTime: 0, extraTime: 0, extraDay: '' }
    );
  }

  private today(userId: number): string {
    return dayIn(this.accounts.getUser(userId).profile.timezone, this.clock.now());
  }
}
