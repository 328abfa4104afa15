import dayjs, { type PluginFunc } from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

/** Such as "1/2/2027, 3:04:05 PM". */
const AMERICAN_TIME = /^(\d+)\/(\d+)\/(\d+), (\d+):(\d+:\d+)\s([AP]M)$/;

/**
 * The `timezone` plugin writes a time in the American form and has `Date` read it again. On phones `Date` can't read
 * that form, and every date in a time zone would be invalid. This plugin rewrites it so that dayjs reads it by itself.
 */
const readAmericanTimes: PluginFunc = (_options, { prototype }) => {
  const reader = prototype as unknown as { parse(config: { date: unknown }): void };
  const { parse } = reader;
  reader.parse = function (config) {
    const [, month, day, year, hour, rest, half] = AMERICAN_TIME.exec(String(config.date)) ?? [];
    if (half) config.date = `${year}-${month}-${day} ${(Number(hour) % 12) + (half === 'PM' ? 12 : 0)}:${rest}`;
    parse.call(this, config);
  };
};

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(readAmericanTimes);

/** "Today" is the child's day, wherever the device is. */
export const TimeZoneService = new (class TimeZoneService {
  setTimeZone(timeZone: string | null | undefined): void {
    if (timeZone) dayjs.tz.setDefault(timeZone);
  }

  /** "YYYY-MM-DD". */
  getToday(): string {
    return dayjs.tz().format('YYYY-MM-DD');
  }
})();
