import { useQuery } from '@tanstack/react-query';
import { useAllowed } from '#/core/account/useAllowed';
import { activityProgressQuery } from '#/core/launchers/ActivityProgressService';
import { ActivitiesApi } from '#/core/training/ActivitiesApi';
import { OFFER_KEY } from '#/core/training/bans';
import { threadProgressQuery } from '#/core/training/loadCourseProgress';
import { ThreadApi } from '#/core/training/ThreadApi';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { useTopics } from '#/core/training/useTopics';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import type { ActivityRecord } from '#contract/course';
import { joinCategories } from './categories';

function useThreads(params: object, tenant = '') {
  return useQuery({
    queryKey: [OFFER_KEY, 'threads', JSON.stringify(params), tenant || 'logic'],
    queryFn: async () => (await ThreadApi.list(params, tenant)) ?? [],
  });
}

/** A game that this version of the app doesn't know can't be opened. */
const isKnown = ({ id, type }: ActivityRecord) => type !== 'game' || id in GAMES_CONFIG;

function useActivities() {
  return useQuery({
    queryKey: [OFFER_KEY, 'activities'],
    queryFn: () =>
      ActivitiesApi.loadActivities(
        { types: ['game', 'video', 'course'] },
        SIDE_COURSES,
        '@req:DashboardScreenActivities',
      ),
    select: activities => activities.filter(isKnown),
  });
}

const NOTHING = {};

/** The shelves with their themes. They stay while their data is loaded anew. */
export function useCategories() {
  const topics = useTopics();
  const threads = useThreads({ paginate: 0 });
  const logicProgress = useQuery(threadProgressQuery());
  const sideProgress = useQuery(threadProgressQuery(SIDE_COURSES));
  const activities = useActivities();
  const marks = useQuery(activityProgressQuery);
  const isAllowed = useAllowed();
  const queries = [topics, threads, logicProgress, sideProgress, activities];
  const isLoading = queries.some(query => query.isLoading);

  const categories = isLoading
    ? []
    : joinCategories({
        topics: topics.data ?? [],
        threads: (threads.data ?? []).filter(({ id }) => isAllowed(`thread:${id}`)),
        activities: (activities.data ?? []).filter(({ id }) => isAllowed(id)),
        logicProgress: logicProgress.data?.progressOfThreads ?? NOTHING,
        sideProgress: sideProgress.data?.progressOfThreads ?? NOTHING,
        marks: marks.data ?? NOTHING,
      });
  const retry = () => {
    for (const query of queries) if (!query.data) query.refetch();
  };
  return { categories, isLoading, retry };
}
