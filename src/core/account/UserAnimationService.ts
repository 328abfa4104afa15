import { ApiClient } from '#/core/http/ApiClient';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { setSessionAward } from '#/core/store/globalActions';
import { UserAnimationApi } from './UserAnimationApi';

const PENDING_ANIMATIONS_STORAGE_KEY = 'PENDING_ANIMATIONS_STORAGE_KEY';

/** Tells the server which reward animations the child has seen, and tries again until it has answered. */
export const UserAnimationService = new (class UserAnimationService {
  /** Ids that the server hasn't confirmed. */
  private queue: string[] = [];
  /** Ids of the queue that are on their way. */
  private sending = new Set<string>();
  /** Ids that this session's awards include already. */
  private counted = new Set<string>();

  constructor() {
    ApiClient.subscribe('answered', () => this.processQueue());
  }

  async configure(): Promise<void> {
    this.queue = (await Storage.getItem<string[]>(PENDING_ANIMATIONS_STORAGE_KEY)) ?? [];
  }

  async store(id: string): Promise<void> {
    const { queue, sending } = this;
    if (!this.counted.has(id)) {
      this.counted.add(id);
      appStore.dispatch(setSessionAward(1, 'animations'));
    }
    sending.add(id);
    try {
      if (!queue.includes(id)) {
        queue.push(id);
        await changeStored(ids => [...ids, id]);
      }
      await UserAnimationApi.store(id);
      if (!queue.includes(id)) return;
      queue.splice(queue.indexOf(id), 1);
      await changeStored(ids => ids.filter(other => other !== id));
    } catch {
      // The id stays in the queue and goes out again after the next good answer.
    } finally {
      sending.delete(id);
    }
  }

  processQueue(): void {
    for (const id of this.queue) if (!this.sending.has(id)) this.store(id);
  }

  /** The next session counts its animations anew. */
  resetSessionState(): void {
    this.counted.clear();
  }

  reset(): void {
    this.queue = [];
    this.sending = new Set();
  }
})();

/** Changes the stored queue as it is now: another tab may have added ids to it. */
function changeStored(next: (ids: string[]) => string[]): Promise<void> {
  return Storage.changeItem<string[]>(PENDING_ANIMATIONS_STORAGE_KEY, ids => next(ids ?? []));
}
