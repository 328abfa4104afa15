import type { ActivityType } from '#/core/enums';
import { getGradesByTl, isAvailableForTL } from '#/core/training/isAvailableForTL';
import type { ActivityRecord, ThreadProgress, ThreadRecord, TopicRecord } from '#contract/course';
import { getProgressByActivity, type OpeningMarks } from './getProgressByActivity';

/** A thread of the logic course, a side course, a game or a film. */
export interface CategoryActivity {
  /** The thread's id, or the id by which the app knows the game or film. */
  id: number | string;
  type: ActivityType;
  progress?: ThreadProgress;
  grades: readonly number[];
  fullInfo: ThreadRecord | ActivityRecord;
}

export interface CategoryTopic extends TopicRecord {
  activities: CategoryActivity[];
}

/** A shelf: a topic that groups other topics, the themes. */
export interface CategoryGroup extends TopicRecord {
  topics: CategoryTopic[];
}

export interface CategorySources {
  topics: readonly TopicRecord[];
  threads: readonly ThreadRecord[];
  activities: readonly ActivityRecord[];
  logicProgress: Record<string, ThreadProgress>;
  sideProgress: Record<string, ThreadProgress>;
  marks: OpeningMarks;
}

const ART_GAME = 'game:art';

/** The order of the activities in a theme. */
const ORDER: ((activity: CategoryActivity) => boolean)[] = [
  ({ type, id }) => type === 'game' && id !== ART_GAME,
  ({ type, id }) => type === 'game' && id === ART_GAME,
  ({ type }) => type === 'logic',
  ({ type }) => type === 'course',
  ({ type }) => type === 'video',
];

const byNumber = (a: number, b: number) => a - b;

/**
 * Builds the shelves with their themes and activities. The sources are lists of the server and the device's marks of
 * opened activities.
 */
export function joinCategories({ topics, threads, activities, ...progress }: CategorySources): CategoryGroup[] {
  const byId = new Map(topics.map(topic => [topic.id, topic]));
  const logic = groupBy(threads, ({ showcaseTopicId }) => showcaseTopicId || null);
  const others = groupBy(activities, ({ showcaseTopicId }) => showcaseTopicId);

  const categories = [...new Set([...sortedKeys(logic), ...sortedKeys(others)])].flatMap(id => {
    const topic = byId.get(id);
    if (!topic) return [];
    const all = [
      ...(logic.get(id) ?? []).map(thread => fromThread(thread, progress.logicProgress)),
      ...(others.get(id) ?? []).map(record => fromActivity(record, progress)),
    ].filter(activity => activity.progress?.total);
    return [{ ...topic, activities: ORDER.flatMap(isNext => all.filter(isNext)) }];
  });

  const shelves = groupBy(categories, ({ parentTopicId }) => parentTopicId);
  return sortedKeys(shelves).flatMap(id => {
    const shelf = byId.get(id);
    return shelf ? [{ ...shelf, topics: shelves.get(id) ?? [] }] : [];
  });
}

function fromThread(thread: ThreadRecord, progress: CategorySources['logicProgress']): CategoryActivity {
  const grades = getGradesByTl(thread.targetLessonId);
  return { id: thread.id, type: 'logic', progress: progress[thread.id], grades, fullInfo: thread };
}

function fromActivity(
  record: ActivityRecord,
  { sideProgress, marks }: Pick<CategorySources, 'sideProgress' | 'marks'>,
): CategoryActivity {
  return {
    id: record.itemInternalId,
    type: record.type as ActivityType,
    progress: getProgressByActivity(record, sideProgress, marks),
    grades: record.grades,
    fullInfo: record,
  };
}

export const pickAvailable = (activities: readonly CategoryActivity[], tl: number): CategoryActivity[] =>
  activities.filter(({ grades }) => isAvailableForTL(grades, tl));

/** Items without a group are left out. */
function groupBy<Item>(items: readonly Item[], getKey: (item: Item) => number | null | undefined): Map<number, Item[]> {
  const groups = new Map<number, Item[]>();
  for (const item of items) {
    const key = getKey(item);
    if (key != null) groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return groups;
}

const sortedKeys = (groups: ReadonlyMap<number, unknown>) => [...groups.keys()].sort(byNumber);
