import dayjs, { type Dayjs } from 'dayjs';
import '#/shell/TimeZoneService';

/** Now, in the child's time zone. */
export const getNow = (): Dayjs => dayjs.tz();

/** "YYYY-MM-DD", as days are compared. */
export const dayOf = (date: Dayjs): string => date.format('YYYY-MM-DD');

export const isToday = (date: Dayjs): boolean => dayOf(date) === dayOf(getNow());

/** The first and the last second of the date's day or month, as the server takes moments. */
export function getRange(date: Dayjs, unit: 'day' | 'month'): { from: string; to: string } {
  const toText = (moment: Dayjs) => moment.utc().format('YYYY-MM-DD HH:mm:ss');
  return { from: toText(date.startOf(unit)), to: toText(date.endOf(unit)) };
}

/** "5 March". */
export const formatDay = (date: Dayjs): string => date.format(date.locale() === 'zh-cn' ? 'M月D日' : 'D MMMM');
