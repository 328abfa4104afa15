import { GAMES_TOPIC_ID, LOGIC_TOPIC_ID } from '../../contract/ids';
import {
  CHILDREN_LESSON_IDS,
  type ComplexityId,
  TARGET_LESSON_IDS,
  type TargetLessonId,
} from '../../contract/targetLessons';
import { makeProblemId } from '../puzzles';
import { SIDE_SEED } from '../puzzles/way';
import { countThreadProblems, getThreadProblems, LOGIC_THREADS, type LogicThread, type Reached } from './logicCourse';
import type { Tenant } from './Progress';

/** Topics that only the backend's own courses use; the shared ids are in the contract. */
export const NUMBERS_TOPIC_ID = 6;
export const FILMS_TOPIC_ID = 32;

/**
 * A group of puzzle kinds in the logic course. The showcase has a topic for each. `parentId` is one of
 * `LOGIC_PARENT_CATEGORIES`.
 */
export interface LogicCategory {
  id: number;
  parentId: number;
  name: string;
  weight: number;
  kinds: number[];
}

export const LOGIC_PARENT_CATEGORIES = [
  { id: 1, name: 'Thinking', weight: 20 },
  { id: 2, name: 'Numbers', weight: 10 },
];

export const LOGIC_CATEGORIES: readonly LogicCategory[] = [
  { id: 11, parentId: 1, name: 'Look closely', weight: 30, kinds: [1, 3, 5] },
  { id: 12, parentId: 1, name: 'Patterns', weight: 20, kinds: [2, 7, 8] },
  { id: 13, parentId: 1, name: 'Order and balance', weight: 10, kinds: [6, 9, 10] },
  { id: 21, parentId: 2, name: 'Counting and sums', weight: 10, kinds: [4, 11, 12] },
];

const categoryOf = (kind: number) => LOGIC_CATEGORIES.find(({ kinds }) => kinds.includes(kind))!;

/** A course whose problems are solved one after the other. */
export interface CourseThread {
  id: number;
  tenant: Tenant;
  name: string;
  description: string;
  topicId: number;
  showcaseTopicId: number | null;
  targetLesson: TargetLessonId;
  isQuiz: boolean;
  /** Address of the picture without its ending. Further pictures of the course have "-wide" or a number behind it. */
  picture: string;
  color: string;
  category: LogicCategory | null;
  getProblems(reached: Reached): Record<ComplexityId, number[]>;
  problemCount: number;
}

const toCourseThread = (thread: LogicThread): CourseThread => ({
  id: thread.id,
  tenant: '',
  name: thread.name,
  description: '',
  topicId: LOGIC_TOPIC_ID,
  showcaseTopicId: 100 + categoryOf(thread.kind).id,
  targetLesson: thread.targetLesson,
  isQuiz: false,
  picture: `/media/puzzles/kind-${thread.kind}`,
  color: '#7446EE',
  category: categoryOf(thread.kind),
  getProblems: reached => getThreadProblems(thread, reached),
  problemCount: countThreadProblems(thread),
});

interface SideCourse {
  /** First part of the threads' ids; the age level follows. */
  number: number;
  name: string;
  description: string;
  topicId: number;
  showcaseTopicId: number | null;
  isQuiz: boolean;
  picture: string;
  color: string;
  kinds: number[];
  /** Problems of each complexity. */
  length: number;
}

const SIDE_COURSES: SideCourse[] = [
  {
    number: 100,
    name: 'Number trail',
    description: 'Count, compare and add on a walk from the farm to the stars.',
    topicId: NUMBERS_TOPIC_ID,
    showcaseTopicId: 131,
    isQuiz: false,
    picture: '/media/courses/numbers',
    color: '#5EBF46',
    kinds: [4, 11, 12],
    length: 9,
  },
  {
    number: 101,
    name: 'Sharp eyes quiz',
    description: 'One answer for each question. How many will you get right?',
    topicId: FILMS_TOPIC_ID,
    showcaseTopicId: 131,
    isQuiz: true,
    picture: '/media/courses/quiz',
    color: '#6FBAFF',
    kinds: [1, 3],
    length: 3,
  },
];

function toSideThread(course: SideCourse, id: number, targetLesson: TargetLessonId): CourseThread {
  const problemsOf = (complexity: ComplexityId) =>
    Array.from({ length: course.length }, (_, index) =>
      makeProblemId({
        kind: course.kinds[index % course.kinds.length],
        targetLesson,
        complexity,
        seed: SIDE_SEED + course.number * 100 + index,
      }),
    );
  const problems = { 1: problemsOf(1), 2: problemsOf(2), 3: problemsOf(3) };
  return {
    ...course,
    id,
    tenant: 'side-courses',
    targetLesson,
    category: null,
    getProblems: () => problems,
    problemCount: course.length * 3,
  };
}

const toSideThreads = (course: SideCourse): CourseThread[] =>
  CHILDREN_LESSON_IDS.map(targetLesson => toSideThread(course, course.number * 10 + targetLesson, targetLesson));

/**
 * A course that a child plays with its pet. It has no card of its own, only the pet's game opens it. All children get
 * the puzzles of the youngest (age level 4), so that everybody can help the pet.
 */
const toPetThread = (id: number, name: string, kinds: number[]): CourseThread =>
  toSideThread({ ...SIDE_COURSES[0], number: id, name, topicId: GAMES_TOPIC_ID, showcaseTopicId: null, kinds }, id, 4);

const PET_THREADS = [
  toPetThread(55, 'Look closely', [1, 3, 5]),
  toPetThread(18, 'Patterns', [2, 7, 8]),
  toPetThread(62, 'Counting and sums', [4, 11, 12]),
];

export const LOGIC_COURSE: readonly CourseThread[] = LOGIC_THREADS.map(toCourseThread);
export const SIDE_THREADS: readonly CourseThread[] = SIDE_COURSES.flatMap(toSideThreads);

/** The id of the only quest, a short course that is solved once and ends with a screen of its own. */
export const QUEST_ID = 2;

function toQuestThread(targetLesson: TargetLessonId): CourseThread {
  const problems = [1, 2, 5, 7, 9].map((kind, index) =>
    makeProblemId({ kind, targetLesson, complexity: 2, seed: SIDE_SEED + 90_000 + index }),
  );
  return {
    id: 3000 + targetLesson,
    tenant: 'events',
    name: 'The lost treasure',
    description: 'Five riddles lead to the chest.',
    topicId: LOGIC_TOPIC_ID,
    showcaseTopicId: null,
    targetLesson,
    isQuiz: false,
    picture: '/media/courses/quest',
    color: '#4993D7',
    category: null,
    getProblems: () => ({ 1: problems, 2: [], 3: [] }),
    problemCount: problems.length,
  };
}

const QUEST_THREADS = TARGET_LESSON_IDS.map(toQuestThread);

export const getQuestThread = (targetLesson: TargetLessonId): CourseThread =>
  QUEST_THREADS.find(thread => thread.targetLesson === targetLesson)!;

export const THREADS: Record<Tenant, readonly CourseThread[]> = {
  '': LOGIC_COURSE,
  'side-courses': [...SIDE_THREADS, ...PET_THREADS],
  events: QUEST_THREADS,
};

export function findThread(tenant: Tenant, id: number): CourseThread | null {
  return THREADS[tenant].find(thread => thread.id === id) ?? null;
}
