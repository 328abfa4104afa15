import { Choices } from '#/core/account/Choices';
import { bringOrKept } from '#/core/http/bringOrKept';
import { DashboardService } from '#/core/training/DashboardService';
import { ThreadService } from '#/core/training/ThreadService';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { keepLevel, showLevel } from './ageLevel';
import type { AppThunk } from './appStore';
import { setThreads, setTopics } from './courseActions';
import { getStoreUser } from './selectors';

/** Chooses the age level, with its complexity and learning goal. The server is only told of another age level. */
export function setTl(tl: number, complexity?: number, goal?: number): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch(showLevel({ tl, complexity, goal }));
    if (getStoreUser(getState())?.targetLessons !== tl) Choices.choose('age', tl);
    await keepLevel({ tl, complexity: complexity || 1, goal });
  };
}

export function loadTopics(): AppThunk<Promise<void>> {
  return (dispatch, getState) =>
    bringOrKept(
      source => DashboardService.loadTopics(source),
      topics => dispatch(setTopics(topics)),
      () => getState().course.topics.length === 0,
    );
}

export function loadThreads(): AppThunk<Promise<void>> {
  return async dispatch => {
    // The parent's statistics name courses that were played, also those that have been banned since.
    const params = { paginate: 0, withPreview: true, withBanned: true };
    const [threads, sideCoursesThreads] = await Promise.all([
      ThreadService.loadThreads(params),
      ThreadService.loadThreads(params, SIDE_COURSES),
    ]);
    dispatch(setThreads({ threads, sideCoursesThreads }));
  };
}
