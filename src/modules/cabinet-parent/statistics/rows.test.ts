import type { ThreadProblem } from '#/core/content/Thread';
import { getCategoriesTotalDuration, getDurationText } from './durations';
import { findCurrentRow, getTaskRows } from './taskRows';

it('sorts every activity into one category', () => {
  const day = { 'course:logic:threads:12': 600, 'course:77': 1000, 'game:glade': 45, 'game:trace:digits': 30 };
  const rest = { 'theme:33': 4000, parentZone: 5, other: 1 };
  expect(getCategoriesTotalDuration({ ...day, ...rest })).toEqual({ logic: 600, course: 1000, game: 75, other: 4006 });
  expect(getCategoriesTotalDuration(null)).toEqual({ logic: 0, course: 0, game: 0, other: 0 });
});

it.each([
  [undefined, ''],
  [0, '0 minutes'],
  [59, '59 seconds'],
  [60, '1 minute'],
  [3599, '59 minutes'],
  [7199, '1 hr 59 min.'],
])('tells %s seconds as "%s"', (seconds, text) => expect(getDurationText(seconds)).toBe(text));

const TODAY = '2027-01-10';

/** Makes a problem for each day on which one was solved. "-" makes an unsolved one. */
const solve = (...days: string[]) =>
  days.map((finishedAt, id) => ({
    id,
    passing: finishedAt === '-' ? undefined : { finishedAt },
  })) as unknown as ThreadProblem[];

it.each([
  ['in order', ['2027-01-09', TODAY, '-', '-'], 'solvedBefore 0! solvedToday 1! notSolved 2! 3', 2],
  ['mixed', [TODAY, '2027-01-09', TODAY], 'solvedToday 0! solvedBefore 1! 2!', 0],
  ['not begun', ['-', '-'], 'notSolved 0! 1', 0],
  ['long done', ['2027-01-08', '2027-01-09'], 'solvedBefore 0! 1!', 0],
  ['next after earlier ones', ['2027-01-08', '-'], 'solvedBefore 0! notSolved 1!', 2],
])('lists a course that is %s', (_, days, expected, current) => {
  const rows = getTaskRows(solve(...days), TODAY);
  // "!" marks puzzles that can be opened.
  expect(rows.map(({ heading, problem, isOpen }) => heading ?? `${problem?.id}${isOpen ? '!' : ''}`).join(' ')).toBe(
    expected,
  );
  expect(findCurrentRow(rows)).toBe(current);
});
