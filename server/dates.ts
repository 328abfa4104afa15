import { Type } from 'typebox';

export const DAY = 24 * 3600_000;

/** A day or a moment as the app asks for it; see `dayOf`. */
export const DayOrMoment = Type.Union([
  Type.String({ format: 'date' }),
  // The pattern refuses leap seconds, which `Date` can't read.
  Type.String({ format: 'iso-date-time', pattern: '^.{10} .{6}[0-5]\\d$' }),
]);

/** Keeps the format for each time zone: making one takes as long as using it hundreds of times. */
function formatOf(locale: string, options: Intl.DateTimeFormatOptions): (timezone: string) => Intl.DateTimeFormat {
  const known = new Map<string, Intl.DateTimeFormat>();
  return timeZone => {
    const format = known.get(timeZone) ?? new Intl.DateTimeFormat(locale, { ...options, timeZone });
    known.set(timeZone, format);
    return format;
  };
}
const dayFormat = formatOf('en-CA', { year: 'numeric', month: '2-digit', day: '2-digit' });
const offsetFormat = formatOf('en', { timeZoneName: 'longOffset' });

/** The name by which this machine knows a time zone, or null if it doesn't know it. */
export function findTimezone(name: string): string | null {
  try {
    return new Intl.DateTimeFormat('en', { timeZone: name }).resolvedOptions().timeZone;
  } catch {
    return null;
  }
}

/** The day of a moment in a time zone, "YYYY-MM-DD". */
export const dayIn = (timezone: string, moment: number): string => dayFormat(timezone).format(moment);

/** Noon of a day, with the offset of the time zone. At noon, devices in most other time zones have the same day. */
export function noonOf(day: string, timezone: string): string {
  const offset = offsetFormat(timezone)
    .formatToParts(new Date(`${day}T12:00:00Z`))
    .find(part => part.type === 'timeZoneName')!
    .value.slice(3);
  return `${day}T12:00:00${offset || 'Z'}`;
}

/** The app asks for ranges by day ("2027-01-31", the child's own) or by moment ("2027-01-31 21:00:00", UTC). */
export function dayOf(text: string, timezone: string): string {
  return text.length > 10 ? dayIn(timezone, momentOf(text)) : text;
}

export const momentOf = (text: string) => Date.parse(`${text.replace(' ', 'T')}Z`);

/** The first and the last moment that may fall on these days: no time zone is further than a day away from UTC. */
export const aroundDays = (first: string, last: string): [from: number, to: number] => [
  momentOf(`${first} 00:00:00`) - DAY,
  momentOf(`${last} 00:00:00`) + 2 * DAY,
];
