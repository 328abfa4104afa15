import dayjs, { type Dayjs } from 'dayjs';

const DAYS = [0, 1, 2, 3, 4, 5, 6];

/** The day on which a week begins in the app's language: 0 is Sunday. */
const getFirstWeekDay = (): number => dayjs.Ls[dayjs.locale()]?.weekStart ?? 0;

export const capitalize = (word: string): string => word.charAt(0).toLocaleUpperCase(dayjs.locale()) + word.slice(1);

/** Two letters for each day of the week, from the day on which a week begins in the app's language. */
export function getWeekDays(): string[] {
  const first = getFirstWeekDay();
  return DAYS.map(day =>
    capitalize(
      dayjs()
        .day((first + day) % 7)
        .format('dd')
        .slice(0, 2),
    ),
  );
}

/** The days of the date's month in rows of a week; `null` where a day belongs to the month before. */
export function getDaysInMonth(date: Dayjs): (number | null)[][] {
  const before = (date.date(1).day() - getFirstWeekDay() + 7) % 7;
  const cells = [
    ...Array.from({ length: before }, () => null),
    ...Array.from({ length: date.daysInMonth() }, (_, index) => index + 1),
  ];
  return Array.from({ length: Math.ceil(cells.length / 7) }, (_, week) => cells.slice(week * 7, week * 7 + 7));
}
