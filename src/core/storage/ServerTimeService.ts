import { GlobalApi } from '#/core/http/GlobalApi';
import { keyValueStore } from '#/platform/keyValueStore';

export const SERVER_TIME_STORAGE_KEY = 'serverTimeStorageKey';

/** How far this device's clock is from the server's: "now" over there is the local time minus the difference. */
export const ServerTimeService = new (class ServerTimeService {
  private timeDiff = 0;

  async configure(): Promise<void> {
    const start = Date.now();
    try {
      const { serverTime, fromOffline } = await GlobalApi.getServerTime();
      // An earlier answer tells nothing about the clocks of today.
      if (fromOffline) throw new Error('No answer');
      const now = Date.now();
      this.timeDiff = now - (serverTime ?? now) + (now - start);
      // A device that can't keep it dates what it reports by its own clock.
      keyValueStore.setItem(SERVER_TIME_STORAGE_KEY, String(this.timeDiff)).catch(() => {});
    } catch {
      // Without an answer the device's own clock counts.
      this.timeDiff = 0;
    }
  }

  getTimeDiff(): number {
    return this.timeDiff;
  }
})();
