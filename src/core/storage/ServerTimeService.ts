import { ApiClient } from '#/core/http/ApiClient';
import { GlobalApi } from '#/core/http/GlobalApi';
import { keyValueStore } from '#/platform/keyValueStore';

const STORAGE_KEY = 'serverTimeStorageKey';
/** The date in an answer has no parts of a second, and may have been made a moment before. */
const DATE_PRECISION_MS = 2000;

/** How far this device's clock is from the server's: "now" over there is the local time minus the difference. */
export const ServerTimeService = new (class ServerTimeService {
  private timeDiff = 0;
  /** What the server's clock has shown last, and when that was by a clock that nobody can change. */
  private seen: { time: number; at: number } | undefined;

  constructor() {
    // Either clock may be put right while the app is open.
    ApiClient.subscribe('answered', ({ askedAt, date }) => {
      if (date) this.compare(askedAt, date, date + DATE_PRECISION_MS);
    });
  }

  async configure(): Promise<void> {
    // The difference that an earlier start has found is used until an answer proves another one.
    this.timeDiff = Number(await keyValueStore.getItem(STORAGE_KEY).catch(() => null)) || 0;
    await this.measure();
  }

  async measure(): Promise<void> {
    const start = Date.now();
    const answer = await GlobalApi.getServerTime().catch(() => null);
    // The offline copy of an earlier answer tells nothing about the present time.
    if (answer?.serverTime && !answer.fromOffline) this.compare(start, answer.serverTime);
  }

  getTimeDiff(): number {
    if (!this.seen) return this.timeDiff;
    // If the device's clock was put back since the last answer, the known difference is too large.
    const leastTime = this.seen.time + Math.floor(performance.now() - this.seen.at);
    return Math.min(this.timeDiff, Date.now() - leastTime);
  }

  /**
   * The server's clock showed a time from `earliest` to `latest` at some moment between `start` and now. The known
   * difference is kept if that allows it.
   */
  private compare(start: number, earliest: number, latest = earliest): void {
    this.seen = { time: earliest, at: performance.now() };
    const timeDiff = Math.min(Math.max(this.timeDiff, start - latest), Date.now() - earliest);
    if (timeDiff === this.timeDiff) return;
    this.timeDiff = timeDiff;
    // If this can't be stored, the next start finds it out again.
    keyValueStore.setItem(STORAGE_KEY, String(timeDiff)).catch(() => {});
  }
})();
