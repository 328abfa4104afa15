import { getAttributionId } from '#/platform/attribution';
import { captureException } from '#/platform/crashReports';
import { keyValueStore } from '#/platform/keyValueStore';
import { TEST_STATE } from '../config/testState';
import { ServerTimeService } from '../storage/ServerTimeService';
import { appStore } from '../store/appStore';
import { getStoreUser } from '../store/selectors';
import { AnalyticsApi } from './AnalyticsApi';
import { ZDAnalyticsApi } from './ZDAnalyticsApi';

type Params = Record<string, unknown>;

/** What the analytics service gets, with the keys as they go on the wire. */
interface EventBody {
  name: string;
  params: Params;
  user_params: Params;
  experiments: Record<string, boolean>;
  user_id?: number;
  /** When it happened, by the server's clock. Only events that couldn't be sent at once have it. */
  occurred_at?: string;
}

const QUEUE_STORAGE_KEY = 'PENDING_EVENTS_STORAGE_KEY';
/** When more events wait, the oldest are dropped. */
const LONGEST_QUEUE = 500;

/** Sends events to our own analytics service. Events that it didn't accept wait on the device and are sent again. */
export const AnalyticsService = new (class AnalyticsService {
  /** The waiting events as JSON texts, oldest first; loaded on first use. */
  private queue: Promise<string[]> | undefined;
  private isReplaying = false;

  configure(): Promise<void> {
    return this.processQueue();
  }

  async logEvent(name: string, params: Params, userParams: Params): Promise<void> {
    const occurredAt = Date.now();
    const body = withUser({ name, params, user_params: userParams, experiments: getExperiments() });
    try {
      await ZDAnalyticsApi.logEvent(body);
    } catch {
      const occurred_at = new Date(occurredAt - ServerTimeService.getTimeDiff()).toISOString();
      await this.changeQueue(queue => [...queue, JSON.stringify(withUser({ ...body, occurred_at }))]);
    }
  }

  /** Sends the waiting events one after another, so that they don't hold up the requests of the child's screens. */
  async processQueue(): Promise<void> {
    if (this.isReplaying) return;
    this.isReplaying = true;
    try {
      for (const entry of await this.getQueue()) {
        if (await this.replay(entry)) await this.changeQueue(queue => queue.filter(other => other !== entry));
      }
    } catch {
      // There is no network. `startUp` calls this again when it is back.
    } finally {
      this.isReplaying = false;
    }
  }

  /** Stores the attribution vendor's id of this device in the account. */
  async setDevicesIds(): Promise<void> {
    try {
      const attributionId = await getAttributionId();
      if (attributionId) await AnalyticsApi.addDevice(attributionId);
    } catch {
      // The next load of the user tries again.
    }
  }

  /** Answers whether the service accepted the event. Throws when the service couldn't be reached. */
  private async replay(entry: string): Promise<boolean> {
    try {
      await ZDAnalyticsApi.logEvent({ ...withUser(JSON.parse(entry)), isOffline: true });
      return true;
    } catch (error) {
      if (!(error as { response?: unknown }).response) throw error;
      return false;
    }
  }

  private getQueue(): Promise<string[]> {
    this.queue ??= readQueue();
    return this.queue;
  }

  private async changeQueue(change: (queue: string[]) => string[]): Promise<void> {
    this.queue = this.getQueue().then(queue => [...new Set(change(queue))].slice(-LONGEST_QUEUE));
    // On a full device the events wait in memory only: those still unsent when the app ends are lost.
    await keyValueStore.setItem(QUEUE_STORAGE_KEY, JSON.stringify(await this.queue)).catch(captureException);
  }
})();

async function readQueue(): Promise<string[]> {
  try {
    return JSON.parse((await keyValueStore.getItem(QUEUE_STORAGE_KEY)) ?? '[]');
  } catch {
    return [];
  }
}

function withUser(body: EventBody): EventBody {
  const user = getStoreUser();
  return user ? { user_id: user.userId, ...body } : body;
}

/** The open experiments that this user takes part in. */
function getExperiments(): Record<string, boolean> {
  const experiments = Object.entries(appStore.getState().global.appConfig?.experiments ?? {});
  const open = experiments.filter(([, { inCohort, state }]) => inCohort && state === TEST_STATE.OPEN);
  return Object.fromEntries(open.map(([name, { value }]) => [name, Boolean(value)]));
}
