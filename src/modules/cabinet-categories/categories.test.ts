import type { ActivityRecord, ThreadRecord, TopicRecord } from '#contract/course';
import { type CategorySources, joinCategories, pickAvailable } from './categories';

const topic = (id: number, parentTopicId: number | null = null) => ({ id, parentTopicId }) as TopicRecord;
const thread = (id: number, showcaseTopicId: number | null, targetLessonId = 1) =>
  ({ id, showcaseTopicId, targetLessonId }) as ThreadRecord;
const activity = (type: string, id: number | string, showcaseTopicId: number, grades: number[] = []) =>
  ({ id, itemInternalId: id, type, showcaseTopicId, grades }) as ActivityRecord;

const SOURCES: CategorySources = {
  topics: [topic(2), topic(1), topic(11, 1), topic(12, 2), topic(13, 1), topic(14), topic(15, 99)],
  threads: [thread(101, 13), thread(102, 13), thread(103, null), thread(104, 77), thread(105, 14)],
  activities: [
    activity('video', 5, 13),
    activity('course', 201, 13),
    activity('course', 202, 13),
    activity('game', 'game:memory', 13, [6]),
    activity('game', 'game:trace:spellWords', 11),
    activity('game', 'game:countInOrder', 12),
    activity('game', 'game:trace:digits', 12),
    activity('video', 6, 15),
  ],
  logicProgress: { 101: { total: 9, completed: 2 }, 105: { total: 1, completed: 0 } },
  sideProgress: { 201: { total: 4, completed: 4 } },
  marks: { 5: 1000, 'game:countInOrder': 1000, 'game:trace:digits': 1000, 'game:trace:digits:7': 1000 },
};

test('puts activities with their progress into themes, and themes on shelves', () => {
  const shelves = joinCategories(SOURCES).map(({ id, topics }) => [
    id,
    // Themes with puzzles come first. Activities without progress or theme are left out, and so are themes without a
    // shelf.
    topics.map(({ id: themeId, activities }) => [
      themeId,
      activities.map(({ id: activityId, progress }) => `${activityId}: ${progress?.completed}/${progress?.total}`),
    ]),
  ]);
  expect(shelves).toEqual([
    [
      1,
      [
        [13, ['game:memory: 0/1', '101: 2/9', '201: 4/4', '5: 1/1']],
        [11, ['game:trace:spellWords: 0/1']],
      ],
    ],
    [2, [[12, ['game:countInOrder: 1/1', 'game:trace:digits: 1/10']]]],
  ]);
});

test('leaves out what is for other ages', () => {
  const [{ topics }] = joinCategories(SOURCES);
  const idsFor = (tl: number) => pickAvailable(topics[0].activities, tl).map(({ id }) => id);
  expect([idsFor(5), idsFor(1)]).toEqual([
    ['game:memory', 201, 5],
    [101, 201, 5],
  ]);
});
