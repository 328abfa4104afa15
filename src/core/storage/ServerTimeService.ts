import { GlobalApi } from '#/core/http/GlobalApi';
import { keyValueStore } from '#/platform/keyValueStore';

const STORAGE_KEY = 'serverTimeStorageKey';

/** How far this device's clock is from the server's: "now" over there is the local time minus the difference. */
export const ServerTimeService = new (class ServerTimeService {
  private timeDiff = 0;

  async configure(): Promise<void> {
    // What an earlier start has found out holds until an answer proves another difference.
    this.timeDiff = Number(await keyValueStore.getItem(STORAGE_KEY).catch(() => null)) || 0;
    const start = Date.now();
    const answer = await GlobalApi.getServerTime().catch(() => null);
    // An earlier answer tells nothing about the clocks of today.
    if (!answer?.serverTime || answer.fromOffline) return;
    const { serverTime } = answer;
    // The server has looked at its clock somewhere on the way, which may have been long.
    this.timeDiff = Math.min(Math.max(this.timeDiff, start - serverTime), Date.now() - serverTime);
    // A device that can't keep it finds out again.
    keyValueStore.setItem(STORAGE_KEY, String(this.timeDiff)).catch(() => {});
  }

  getTimeDiff(): number {
    return this.timeDiff;
  }
})();
