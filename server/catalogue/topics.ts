import type { GoalRecord, TopicRecord } from '../../contract/course';
import { ART_TOPIC_ID, GAMES_TOPIC_ID, LOGIC_TOPIC_ID, TRACING_TOPIC_ID } from '../../contract/ids';
import { FILMS_TOPIC_ID, LOGIC_CATEGORIES, NUMBERS_TOPIC_ID } from '../training/courses';

/** Tabs of the dashboard; the app has its own pictures of them. */
const TABS: [id: number, name: string, color: string][] = [
  [LOGIC_TOPIC_ID, 'Logic', '#7446EE'],
  [NUMBERS_TOPIC_ID, 'Numbers', '#5EBF46'],
  [GAMES_TOPIC_ID, 'Games', '#705EE2'],
  [TRACING_TOPIC_ID, 'Letters and numbers', '#E7BC4E'],
  [ART_TOPIC_ID, 'Art', '#4993D7'],
  [FILMS_TOPIC_ID, 'Films and quizzes', '#6FBAFF'],
];

/** The topics of the showcase that activities name. */
export const SHOWCASE = { courses: 131, films: 132, play: 141, letters: 142, art: 143 };
/** The showcase, which lists all categories: its headings, each with the topics below it. */
const SHELVES: [id: number, name: string, topics: [id: number, name: string, color: string][]][] = [
  [
    101,
    'Logic',
    LOGIC_CATEGORIES.map(({ id, name }, index) => [
      100 + id,
      name,
      ['#7446EE', '#3AA7E8', '#E2784F', '#5EBF46'][index % 4],
    ]),
  ],
  [
    102,
    'Discover',
    [
      [SHOWCASE.courses, 'Courses', '#4993D7'],
      [SHOWCASE.films, 'Films', '#6FBAFF'],
    ],
  ],
  [
    103,
    'Play',
    [
      [SHOWCASE.play, 'Games', '#705EE2'],
      [SHOWCASE.letters, 'Letters and numbers', '#E7BC4E'],
      [SHOWCASE.art, 'Art', '#F2739B'],
    ],
  ],
];

const topic = (
  id: number,
  name: string,
  weight: number,
  dashboardColor: string,
  parentTopicId: number | null = null,
) => ({
  id,
  name,
  weight,
  parentTopicId,
  dashboardColor,
});

export const TOPICS: readonly TopicRecord[] = [
  ...TABS.map(([id, name, color], index) => topic(id, name, 100 - index, color)),
  ...SHELVES.flatMap(([shelfId, shelfName, topics], index) => [
    topic(shelfId, shelfName, 50 - index, '#7446EE'),
    ...topics.map(([id, name, color], place) => ({
      ...topic(id, name, 40 - place, color, shelfId),
      dashboardImage: { id, url: `/media/topics/${id}.svg` },
    })),
  ]),
];

export const GOALS: readonly GoalRecord[] = [
  { id: 1, name: 'Think logically', grades: [1, 2] },
  { id: 2, name: 'Get better at math', grades: [1, 2] },
  { id: 3, name: 'Concentrate for longer', grades: [1, 2] },
  { id: 4, name: 'Take part in contests', grades: [1, 2] },
  { id: 5, name: 'Have fun with puzzles', grades: [1, 2] },
  { id: 6, name: 'Train for contests', grades: [3, 4, 5] },
  { id: 7, name: 'Solve harder problems', grades: [3, 4, 5] },
  { id: 8, name: 'Get ready for school', grades: [6] },
  { id: 9, name: 'Learn to count and compare', grades: [6, 10] },
  { id: 10, name: 'Learn through play', grades: [10] },
];
