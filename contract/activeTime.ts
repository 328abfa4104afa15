/** The activity of all screens that are for parents. Time on them is no play. */
export const PARENTS_ACTIVITY = 'parentZone';

export type ActivityState = 'active' | 'stale' | 'cooldown';

/** The app's report of a child's active time: all that was added since the last report. */
export interface ActivityReport {
  id: number | null;
  duration: number;
  /** Milliseconds by kind of activity. */
  durationsByType: Record<string, number>;
  isDiffDuration: true;
}

export interface DailyActivityRecord {
  /** Noon of the day, with the offset of the child's time zone: "2027-01-31T12:00:00+03:00". */
  date: string;
  /** Seconds. */
  duration: number;
  durationStats: Record<string, number>;
}
