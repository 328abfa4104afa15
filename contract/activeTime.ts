export type ActivityState = 'active' | 'stale' | 'cooldown';

/** Body of the report of a child's active time; it holds what was added since the last report. */
export interface ActivityReport {
  id: number | null;
  duration: number;
  /** Milliseconds by kind of activity. */
  durationsByType: Record<string, number>;
  isDiffDuration: true;
}

export interface DailyActivityRecord {
  /** "YYYY-MM-DD" in the child's time zone. */
  date: string;
  /** Seconds. */
  duration: number;
  durationStats: Record<string, number>;
}
