import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import type { SideProblem } from '#/core/content/SideProblem';
import type { Thread } from '#/core/content/Thread';
import type { Topic } from '#/core/content/Topic';
import type { ThreadProgress } from '#contract/course';
import * as types from './actionTypes';
import type { Level } from './records';

export const setTlAction = (tl: number) => ({ type: types.SET_TL, tl }) as const;

export const setComplexity = (complexity: number) => ({ type: types.SET_COMPLEXITY, complexity }) as const;

export const setGoal = (goal?: number) => ({ type: types.SET_GOAL, goal }) as const;

export const setNeedToUpdateCourse = (needToUpdate: boolean) =>
  ({ type: types.SET_NEED_TO_UPDATE_COURSE, needToUpdate }) as const;

export const setActiveExercise = (activeExercise: Exercise | null) =>
  ({ type: types.SET_ACTIVE_EXERCISE, activeExercise }) as const;

export const setActiveExerciseItem = (activeExerciseItem: ExerciseItem | null) =>
  ({ type: types.SET_ACTIVE_EXERCISE_ITEM, activeExerciseItem }) as const;

export const setActiveSideProblem = (activeSideProblem: SideProblem | null) =>
  ({ type: types.SET_ACTIVE_SIDE_PROBLEM, activeSideProblem }) as const;

export const setTopics = (topics: Topic[]) => ({ type: types.SET_TOPICS, topics }) as const;

/** Takes progress by the ids of side courses. Courses that aren't named keep theirs. */
export const setCourseProgress = (progress: Record<string, ThreadProgress>) =>
  ({ type: types.SET_COURSE_PROGRESS, progress }) as const;

export const setThreads = (lists: { threads: Thread[]; sideCoursesThreads: Thread[] }) =>
  ({ type: types.SET_THREADS, ...lists }) as const;

export const setOneLineLevels = (levels: Level[]) => ({ type: types.SET_LEVELS, levels }) as const;
