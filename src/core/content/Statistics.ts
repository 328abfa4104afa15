import dayjs from 'dayjs';
import { getCurrentUser } from '#/core/identity';
import type { PassingStatsRecord } from '#contract/problem';

/** The child's answers, dated by the calendar of the child's time zone. */
export class Statistics {
  readonly stats: PassingStatsRecord[];
  readonly groupedByDateCompletedProblems: Record<string, PassingStatsRecord[]> = {};

  constructor(records: PassingStatsRecord[]) {
    const toDate = createCalendar(getCurrentUser()?.timezone);
    this.stats = records.map(record => ({ ...record, finishedAt: toDate(record.finishedAt) }));
    for (const record of this.stats) {
      this.groupedByDateCompletedProblems[record.finishedAt] ??= [];
      this.groupedByDateCompletedProblems[record.finishedAt].push(record);
    }
  }
}

/**
 * Returns a function that tells the date of a moment in a time zone. It uses the same formatter for a whole list, as
 * making one takes longer than formatting a thousand dates.
 */
function createCalendar(timeZone: string | undefined): (moment: string) => string {
  if (!timeZone) return () => '';
  let formatter: Intl.DateTimeFormat;
  try {
    formatter = new Intl.DateTimeFormat('en-US', { timeZone, year: 'numeric', month: '2-digit', day: '2-digit' });
  } catch {
    // The device doesn't know the child's time zone, so dates are those of its own.
    return moment => dayjs(moment).format('YYYY-MM-DD');
  }
  return moment => {
    const [month, day, year] = formatter.format(dayjs(moment).toDate()).split('/');
    return `${year}-${month}-${day}`;
  };
}
