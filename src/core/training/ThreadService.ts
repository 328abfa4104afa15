import { Thread } from '#/core/content/Thread';
import { PassingService } from './PassingService';
import { ThreadApi } from './ThreadApi';

export const ThreadService = new (class ThreadService {
  /** A course with the child's answers beside its problems. */
  async loadThread(threadId: number, params: object = {}, tenant = ''): Promise<Thread> {
    const [record, statistics] = await Promise.all([
      ThreadApi.show(threadId, params, tenant),
      PassingService.stats({ thread: threadId, withRetries: true }, tenant),
    ]);
    const thread = new Thread(record);
    thread.configurePassing(statistics);
    return thread;
  }

  async loadThreads(params: object = {}, tenant = '', offlineKey?: string): Promise<Thread[]> {
    const records = await ThreadApi.list(params, tenant, offlineKey);
    return (records ?? []).map(record => new Thread(record));
  }
})();
