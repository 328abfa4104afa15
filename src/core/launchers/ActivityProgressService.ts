import { queryOptions } from '@tanstack/react-query';
import { Storage } from '#/core/storage/Storage';
import { queryClient } from '../http/queryClient';

const STORAGE_KEY = 'ActivityProgressStorageKeyV3';

interface Activity {
  id: number | string;
}

/** When the child last opened each activity. */
export const ActivityProgressService = new (class ActivityProgressService {
  /** Milliseconds since 1970, by activity id. */
  progress: Record<string, number> = {};

  async configure(): Promise<void> {
    const before = this.progress;
    const stored = (await Storage.getItem<Record<string, number>>(STORAGE_KEY)) ?? {};
    // If an activity was marked during this read, `stored` may lack its mark. Its mark then has the query read again.
    if (this.progress === before) this.progress = stored;
  }

  async markActivityAsComplete(item: Activity, type: string, internalId?: number | string): Promise<void> {
    this.progress = { ...this.progress, [item.id]: Date.now() };
    await this.sync();
    queryClient.invalidateQueries({ queryKey: activityProgressQuery.queryKey });
    queryClient.invalidateQueries({ queryKey: getItemMarksKey(type, internalId) });
  }

  wasActivityOpen(item: Activity): boolean {
    return Boolean(this.progress[item.id]);
  }

  getActivityOpenTime(id: number | string): number {
    return this.progress[id] ?? 0;
  }

  async sync(): Promise<void> {
    const { progress } = this;
    await Storage.changeItem<Record<string, number>>(STORAGE_KEY, stored => ({ ...stored, ...progress }));
  }

  /** Forgets in memory the child that signed out. The stored marks stay. */
  reset(): void {
    this.progress = {};
  }
})();

export const activityProgressQuery = queryOptions({
  queryKey: ['activityProgress'],
  queryFn: async () => {
    await ActivityProgressService.configure();
    return ActivityProgressService.progress;
  },
});

/** Which problems or items of one activity the child has done, by id. */
export type ItemMarks = Record<string, boolean>;

/** Where the query cache keeps an activity's `ItemMarks`. */
export const getItemMarksKey = (type: string, activityId: number | string | undefined) =>
  ['category-activity-progress', type, activityId] as const;
