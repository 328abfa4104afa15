/*
 * Checks dayjs in time zones with a `Date` that refuses the American form, as the service's parser
 * has to cope with it.
 */
import dayjs from 'dayjs';
import './TimeZoneService';

/** Stands for the `Date` of phones, which reads only ISO texts. */
class PhoneDate extends Date {
  constructor(...parts: unknown[]) {
    // Such a text turns into NaN, which gives an invalid date.
    const isForeign = parts.length === 1 && typeof parts[0] === 'string' && !/^\d{4}-/.test(parts[0]);
    super(...((isForeign ? [Number.NaN] : parts) as []));
  }
}
globalThis.Date = PhoneDate as DateConstructor;

// In Auckland, 13 hours ahead, 12:30 UTC is already 01:30 on January 2.
test.each([
  ['Pacific/Auckland', '2027-01-02 01:30', '2026-12-31T11:00:00.000Z'],
  ['America/New_York', '2027-01-01 07:30', '2027-01-01T05:00:00.000Z'],
  ['UTC', '2027-01-01 12:30', '2027-01-01T00:00:00.000Z'],
])("phones know the child's day in %s, and when its month began", (zone, time, month) => {
  const there = dayjs('2027-01-01T12:30:00Z').tz(zone);
  expect(there.format('YYYY-MM-DD HH:mm')).toBe(time);
  expect(there.startOf('month').toISOString()).toBe(month);
});
