import { type Course, CourseType } from '#/core/content/Course';
import type { Thread } from '#/core/content/Thread';
import type { Topic } from '#/core/content/Topic';
import type { CourseProgressRecord } from '#contract/course';
import { type Progress, sumProgress } from '../progress';

/** The `targetLessonId` of the threads that count for each age. For any other age those for 7 and 8 years count. */
const TARGET_LESSONS: Readonly<Record<number, number>> = { 4: 4, 5: 5, 1: 1, 2: 2 };

export interface LogicProgramme {
  threads: { thread: Thread; progress: Progress }[];
  progress: Progress;
}

/** The main course for an age. Threads without a known progress are left out. */
export function getLogicProgramme(
  threads: readonly Thread[],
  progressOfThreads: CourseProgressRecord['progressOfThreads'],
  tl: number,
): LogicProgramme {
  const counted = threads
    .filter(({ id, targetLessonId }) => progressOfThreads[id] && targetLessonId === (TARGET_LESSONS[tl] ?? 1))
    .map(thread => ({ thread, progress: sumProgress([progressOfThreads[thread.id]]) }));
  return { threads: counted, progress: sumProgress(counted.map(({ progress }) => progress)) };
}

const isLearned = ({ type }: Course) => type === CourseType.COURSE || type === CourseType.GAME;

/** Topics with courses or games that suit the age in any way. */
export const getTopicsForAge = (topics: readonly Topic[], tl: number): Topic[] =>
  topics.filter(topic => topic.courses.some(isLearned) && topic.isAvailableForTLAndGoal(tl));

/** The name under which the time spent on it is counted. */
const getActivity = ({ type, id, _id }: Course) => (type === CourseType.VIDEO ? `video:${id}` : _id);

export interface TopicProgramme {
  courses: Course[];
  progress: Progress;
  /** Seconds, with those of the topic's films. */
  duration: number;
}

/** A topic's courses and games for an age, with what the child has done of them. */
export function getTopicProgramme(
  topic: Topic,
  tl: number,
  durationStats: Readonly<Record<string, number>>,
): TopicProgramme {
  const offered = topic.courses.filter(course => course.isAvailableForTLAndGoal(tl));
  const courses = offered.filter(isLearned);
  return {
    courses,
    progress: sumProgress(courses.map(({ progress }) => progress)),
    duration: offered.reduce((sum, course) => sum + (durationStats[getActivity(course)] ?? 0), 0),
  };
}
