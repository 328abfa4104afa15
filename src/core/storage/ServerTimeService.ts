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
      if (!serverTime || fromOffline) throw new Error('No answer');
      // The server has looked at its clock about halfway.
      this.timeDiff = Math.round((start + Date.now()) / 2 - serverTime);
      // A device that can't keep it dates what it reports by its own clock.
      keyValueStore.setItem(SERVER_TIME_STORAGE_KEY, String(this.timeDiff)).catch(() => {});
    } catch {
      // Without an answer the device's own clock counts, as far off as it was at an earlier start.
      this.timeDiff = Number(await keyValueStore.getItem(SERVER_TIME_STORAGE_KEY).catch(() => null));
    }
  }

  getTimeDiff(): number {
    return this.timeDiff;
  }
})();
