import { GlobalApi } from '#/core/http/GlobalApi';
import { keyValueStore } from '#/platform/keyValueStore';

const STORAGE_KEY = 'serverTimeStorageKey';

/** How far this device's clock is from the server's: "now" over there is the local time minus the difference. */
export const ServerTimeService = new (class ServerTimeService {
  private timeDiff = 0;

  async configure(): Promise<void> {
    // The difference that an earlier start has found is used until an answer proves another one.
    this.timeDiff = Number(await keyValueStore.getItem(STORAGE_KEY).catch(() => null)) || 0;
    const start = Date.now();
    const answer = await GlobalApi.getServerTime().catch(() => null);
    // The offline copy of an earlier answer tells nothing about the present time.
    if (!answer?.serverTime || answer.fromOffline) return;
    const { serverTime } = answer;
    // The server read its clock at some moment between `start` and now. The known difference is kept if that allows it.
    this.timeDiff = Math.min(Math.max(this.timeDiff, start - serverTime), Date.now() - serverTime);
    // If this can't be stored, the next start finds it out again.
    keyValueStore.setItem(STORAGE_KEY, String(this.timeDiff)).catch(() => {});
  }

  getTimeDiff(): number {
    return this.timeDiff;
  }
})();
