import type { Course } from '#/core/content/Course';
import { copyWith } from '#/core/content/copyWith';
import type { Exercise } from '#/core/content/Exercise';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
import type { SideProblem } from '#/core/content/SideProblem';
import type { Thread } from '#/core/content/Thread';
import type { Topic } from '#/core/content/Topic';
import type { AppAction } from './AppAction';
import * as types from './actionTypes';
import type { Level } from './records';

interface CourseState {
  complexity: number;
  /** Age level, 1 to 5. */
  tl: number;
  goal: number | undefined;
  needToUpdate: boolean;
  activeExercise: Exercise | null;
  activeExerciseItem: ExerciseItem | null;
  activeSideProblem: SideProblem | null;
  topics: Topic[];
  threads: Thread[];
  sideCoursesThreads: Thread[];
  levels: Level[];
}

const INITIAL_STATE: CourseState = {
  complexity: 1,
  tl: 1,
  goal: undefined,
  needToUpdate: true,
  activeExercise: null,
  activeExerciseItem: null,
  activeSideProblem: null,
  topics: [],
  threads: [],
  sideCoursesThreads: [],
  levels: [],
};

export function courseReducer(state = INITIAL_STATE, action: AppAction): CourseState {
  switch (action.type) {
    case types.SET_GOAL:
      return { ...state, goal: action.goal };
    case types.SET_TL:
      return { ...state, tl: action.tl };
    case types.SET_COMPLEXITY:
      return { ...state, complexity: action.complexity };
    case types.SET_ACTIVE_EXERCISE:
      return { ...state, activeExercise: action.activeExercise };
    case types.SET_ACTIVE_EXERCISE_ITEM:
      return { ...state, activeExerciseItem: action.activeExerciseItem };
    case types.SET_ACTIVE_SIDE_PROBLEM:
      return { ...state, activeSideProblem: action.activeSideProblem };
    case types.SET_NEED_TO_UPDATE_COURSE:
      return { ...state, needToUpdate: action.needToUpdate };
    case types.SET_TOPICS:
      return { ...state, topics: action.topics };
    case types.SET_COURSE_PROGRESS: {
      const update = (course: Course) => {
        const updated = copyWith(course);
        updated.setProgress(action.progress[course.id]);
        return updated;
      };
      return { ...state, topics: state.topics.map(topic => copyWith(topic, { courses: topic.courses.map(update) })) };
    }
    case types.SET_THREADS:
      return { ...state, threads: action.threads, sideCoursesThreads: action.sideCoursesThreads };
    case types.SET_LEVELS:
      return { ...state, levels: action.levels };
    case types.CLEAR_STORE:
      return INITIAL_STATE;
    default:
      return state;
  }
}
