import { PassingApi } from '#/core/training/PassingApi';
import { ThreadApi } from '#/core/training/ThreadApi';
import { getDaySummary } from './getDaySummary';

const LOGIC = 'course:logic:threads:4';

/** As many answers as named, the given part of them right at the first try. */
const answers = (count: number, firstTries: number, threadId = 4) =>
  Array.from({ length: count }, (_, index) => ({ threadId, amountOfMistakes: index < firstTries ? 0 : 1 }));

it.each([
  ['nothing', {}, [], ''],
  ['no activity of its own', { other: 900, 'video:1': 60 }, [], ''],
  ['letters', { 'game:trace:capitalLetters:en': 90 }, [], 'Your kid was learning ABC for 1 minute.'],
  [
    'all games together',
    { 'game:glade': 300, 'game:memory': 290, 'game:trace:smallLetters:en': 190, [LOGIC]: 310 },
    [],
    'Your kid was playing educational games for 13 minutes.',
  ],
  [
    'many first tries',
    { 'game:glade': 300, [LOGIC]: 600, other: 900 },
    answers(9, 7),
    'Your kid has solved 7 puzzles in the Logic course on 1st try.',
  ],
  ['few first tries', { [LOGIC]: 600 }, answers(3, 3), 'Your kid has solved 3 puzzles in the Logic course.'],
  ['no answers', { [LOGIC]: 600 }, [], 'Your kid has spent 10 minutes on the Logic course.'],
  [
    'a side course',
    { 'course:15': 600 },
    [...answers(2, 0, 15), ...answers(9, 9, 16)],
    'Your kid has solved 2 puzzles in the Numbers course.',
  ],
])('tells of %s', async (_what, durations, passings, summary) => {
  jest.spyOn(PassingApi, 'stats').mockResolvedValue({ data: passings as never });
  jest.spyOn(ThreadApi, 'show').mockResolvedValue({ name: 'Numbers' });
  expect(await getDaySummary(durations as Record<string, number>, '2027-01-31')).toBe(summary);
});
