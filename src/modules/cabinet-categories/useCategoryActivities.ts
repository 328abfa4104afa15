import { type UseQueryResult, useQueries } from '@tanstack/react-query';
import { ActivityProgressService, getItemMarksKey, type ItemMarks } from '#/core/launchers/ActivityProgressService';
import { loadGameItems } from '#/core/launchers/loadGameItems';
import { isSolved, ThreadApi } from '#/core/training/ThreadApi';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import type { ThreadRecord, TrackProblemRecord } from '#contract/course';
import type { CategoryActivity } from './categories';
import { getItemKey } from './getProgressByActivity';

/** One letter or shape to trace, or a picture to colour. */
export interface GameItem {
  id?: number | string;
  name?: string;
  /** The picture of a figure to trace. It comes with the app. */
  image?: number;
  /** The file with the child's drawing, for a picture to colour. */
  draw?: string;
}

/** One tile: a problem, a game's item, or a whole game or film. */
export interface CategoryActivityItem extends Pick<CategoryActivity, 'id' | 'type' | 'fullInfo'> {
  threadProblemData?: TrackProblemRecord;
  gameData?: GameItem;
  completed?: boolean;
}

const isThread = ({ type }: CategoryActivity) => type === 'logic' || type === 'course';
const tenantOf = ({ type }: CategoryActivity) => (type === 'course' ? SIDE_COURSES : '');
const loadGameItemsOf = async ({ type, id }: CategoryActivity) =>
  (type === 'game' ? await loadGameItems(String(id)) : []) as readonly GameItem[];

/** The problems of a thread, the easy ones first. */
function listProblems(problems: ThreadRecord['problems'] | TrackProblemRecord[]): TrackProblemRecord[] {
  if (Array.isArray(problems)) return problems;
  const [group = {}] = Object.values(problems ?? {});
  return Object.values(group).flatMap(list => Object.values(list));
}

async function loadItems(activity: CategoryActivity): Promise<CategoryActivityItem[]> {
  const { id, type, fullInfo } = activity;
  if (isThread(activity)) {
    const { problems } = await ThreadApi.show(Number(id), { withProblemPreview: true }, tenantOf(activity));
    return listProblems(problems).map(threadProblemData => ({ id, type, fullInfo, threadProblemData }));
  }
  const items = await loadGameItemsOf(activity);
  return items.length > 0 ? items.map(gameData => ({ id, type, fullInfo, gameData })) : [{ id, type, fullInfo }];
}

/** Which items of the activity the child has done, by `getCompletionKey`. */
async function loadMarks(activity: CategoryActivity): Promise<ItemMarks> {
  const { id, fullInfo } = activity;
  if (isThread(activity)) {
    const { progress } = await ThreadApi.progress(Number(id), {}, tenantOf(activity));
    return Object.fromEntries(
      Object.entries(progress.problems).map(([problemId, answers]) => [problemId, isSolved(answers)]),
    );
  }
  const items = await loadGameItemsOf(activity);
  const keys = items.length > 0 ? items.map(item => getItemKey(id, item)) : [fullInfo.id];
  const marks = keys.map(key => [key, ActivityProgressService.wasActivityOpen({ id: key })]);
  return Object.fromEntries(marks);
}

function getCompletionKey({ id, threadProblemData, gameData, fullInfo }: CategoryActivityItem): number | string {
  if (threadProblemData) return threadProblemData.id;
  return gameData ? getItemKey(id, gameData) : fullInfo.id;
}

const whole = <Data>(results: UseQueryResult<Data>[]) => ({
  data: results.map(result => result.data),
  isLoading: results.some(({ isLoading }) => isLoading),
  retry: () => {
    for (const result of results) if (result.isError) result.refetch();
  },
});

/** The tiles of all these activities. An activity whose request failed is left out. */
export function useCategoryActivities(activities: readonly CategoryActivity[]) {
  const lists = useQueries({
    queries: activities.map(activity => ({
      queryKey: ['category-activity', activity.type, activity.id],
      queryFn: () => loadItems(activity),
    })),
    combine: whole,
  });
  const marks = useQueries({
    queries: activities.map(activity => ({
      queryKey: getItemMarksKey(activity.type, activity.id),
      queryFn: () => loadMarks(activity),
    })),
    combine: whole,
  });
  const items = activities.flatMap((_, index) => {
    const done = marks.data[index];
    if (!done) return [];
    return (lists.data[index] ?? []).map(item => ({ ...item, completed: done[getCompletionKey(item)] ?? false }));
  });
  const retry = () => {
    lists.retry();
    marks.retry();
  };
  return { items, isLoading: lists.isLoading || marks.isLoading, retry };
}
