import { User } from '#/core/account/User';
import { setIdentityReaders } from '#/core/identity';
import type { PassingStatsRecord } from '#contract/problem';
import { Passing } from './Passing';
import { Statistics } from './Statistics';
import { Thread } from './Thread';

const ids = (problems: { id: number }[]) => problems.map(({ id }) => id);

const stats = (problemId: number, fields: Partial<PassingStatsRecord> = {}): PassingStatsRecord => ({
  problemId,
  threadId: 1,
  amountOfMistakes: 0,
  retriesAvailable: 1,
  finishedAt: '2024-03-01T23:30:00Z',
  ...fields,
});

function makeThread(solved: number[] = []): Thread {
  const problems = { any: { 1: [1, 2, 3, 4], 2: [5, 6] } };
  const byComplexity = Object.entries(problems.any).map(([complexity, list]) => [complexity, list.map(id => ({ id }))]);
  const thread = new Thread({ id: 1, problems: { any: Object.fromEntries(byComplexity) } });
  thread.configurePassing(new Statistics(solved.map(id => stats(id))));
  return thread;
}

test('lets the child move between the solved problems and the next one', () => {
  const thread = makeThread([1, 3, 5]);
  expect(ids(thread.getAvailableProblems({ id: 4 }))).toEqual([1, 2, 3]);
  expect(ids(thread.getAvailableProblems({ id: 6 }))).toEqual([5, 6]);
  expect(thread.getAvailableProblems({ id: 99 })).toEqual([]);
});

test.each([
  [4, 5],
  [6, undefined],
  [99, 1],
])('after problem %s comes %s', (given, next) => {
  expect(makeThread().getEventProblem(given)?.id).toBe(next);
});

test('stores right answers with their problems', () => {
  const thread = makeThread([2]);
  thread.applyPassing(new Passing(1));
  thread.applyPassing(new Passing(2, { isCorrect: true, rightAnswerRequested: true }));
  thread.applyPassing(new Passing(3, { isCorrect: true, stars: 2 }));
  const [first, second, third] = thread.getProblemsAsArray();
  expect(first.passing).toBeUndefined();
  expect(second.passing).toMatchObject({ retriesAvailable: 0, rightAnswerRequested: true });
  expect(third.passing).toMatchObject({ problemId: 3, stars: 2, isFinal: true, retriesAvailable: 1 });
});

test.each([
  ['Europe/Moscow', '2024-03-02'],
  ['America/New_York', '2024-03-01'],
  ['', ''],
])('dates answers by the calendar of %s', (timezone, date) => {
  const user = new User({ userId: 1, timezone });
  setIdentityReaders({ getUser: () => user, getDeviceId: async () => '' });
  const records = [stats(1)];
  expect(Object.keys(new Statistics(records).groupedByDateCompletedProblems)).toEqual([date]);
});
