import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

/** "Today" is the child's day, wherever the device is. */
export const TimeZoneService = {
  setTimeZone(timeZone: string | null | undefined): void {
    if (timeZone) dayjs.tz.setDefault(timeZone);
  },

  /** "YYYY-MM-DD". */
  getToday(): string {
    return dayjs.tz().format('YYYY-MM-DD');
  },
};
