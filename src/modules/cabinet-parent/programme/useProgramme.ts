import { queryOptions, useQuery } from '@tanstack/react-query';
import { ZDAnalyticsApi } from '#/core/analytics/ZDAnalyticsApi';
import type { Course } from '#/core/content/Course';
import { copyWith } from '#/core/content/copyWith';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { loadTopics } from '#/core/store/courseThunks';
import { getStoreUser } from '#/core/store/selectors';
import { OFFER_KEY } from '#/core/training/bans';
import { threadProgressQuery } from '#/core/training/loadCourseProgress';
import { ThreadService } from '#/core/training/ThreadService';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { captureException } from '#/platform/crashReports';
import { getLogicProgramme } from './programme';

const NOTHING: Record<string, never> = {};

/** How long the child has spent on each course and game so far. */
export const totalTimeQuery = (userId = 0) =>
  queryOptions({ queryKey: ['totalTime', userId], queryFn: () => ZDAnalyticsApi.getGamesTime(userId) });

/** What the child learns at the chosen age, and how much of it is done. A change of the age loads nothing anew. */
export function useProgramme() {
  const { tl, topics } = useAppSelector(state => state.course);
  const userId = useAppSelector(state => getStoreUser(state)?.userId);
  const threads = useQuery({
    queryKey: [OFFER_KEY, 'programme'],
    queryFn: () => ThreadService.loadThreads({ paginate: 0, withPreview: true }, '', '@req:Programme'),
  });
  const progress = useQuery(threadProgressQuery());
  const sideProgress = useQuery(threadProgressQuery(SIDE_COURSES));
  const times = useQuery(totalTimeQuery(userId));
  const queries = [threads, progress, sideProgress, times];
  // The topics hold the progress of when the child's home was loaded. More may be solved since, also on another device.
  const withLatestProgress = (course: Course) =>
    copyWith(course, { progress: sideProgress.data?.progressOfThreads[course.id] ?? course.progress });

  return {
    tl,
    topics: topics.map(topic => copyWith(topic, { courses: topic.courses.map(withLatestProgress) })),
    logic: getLogicProgramme(threads.data ?? [], progress.data?.progressOfThreads ?? NOTHING, tl),
    durationStats: times.data?.durationStats ?? NOTHING,
    // The topics are loaded for the child's dashboard, and may still be missing when a parent comes here.
    isLoaded: topics.length > 0 && queries.every(({ data }) => data),
    hasFailed: queries.some(({ isError }) => isError),
    retry: () => {
      for (const { data, refetch } of queries) if (!data) refetch();
      if (topics.length === 0) appStore.dispatch(loadTopics()).catch(captureException);
    },
  };
}
