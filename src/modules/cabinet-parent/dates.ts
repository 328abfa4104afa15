import dayjs, { type Dayjs } from 'dayjs';
import { i18n } from '#/core/language/i18n';
import '#/shell/TimeZoneService';

/** Now, in the child's time zone. */
export const getNow = (): Dayjs => dayjs.tz();

/** The date as "YYYY-MM-DD", to compare days. */
export const dayOf = (date: Dayjs): string => date.format('YYYY-MM-DD');

export const isToday = (date: Dayjs): boolean => dayOf(date) === dayOf(getNow());

/** "Today", or the date as "28.02.2027". */
export const tellDate = (date: Dayjs): string =>
  isToday(date) ? i18n.t('personal:calendar.DayInfo.today') : date.format('DD.MM.YYYY');

/** The first and the last second of the date's day or month, in the server's format. */
export function getRange(date: Dayjs, unit: 'day' | 'month'): { from: string; to: string } {
  const toText = (moment: Dayjs) => moment.utc().format('YYYY-MM-DD HH:mm:ss');
  return { from: toText(date.startOf(unit)), to: toText(date.endOf(unit)) };
}

const dayFormats = new Map<string, Intl.DateTimeFormat>();

/** The day in the app's language: "5 March", "5. března", "5 de marzo". */
export function formatDay(date: Dayjs): string {
  const locale = i18n.language === 'en' ? 'en-GB' : i18n.language;
  const format =
    dayFormats.get(locale) ?? new Intl.DateTimeFormat(locale, { day: 'numeric', month: 'long', timeZone: 'UTC' });
  dayFormats.set(locale, format);
  return format.format(Date.UTC(date.year(), date.month(), date.date()));
}
