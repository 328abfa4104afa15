import type { ActivityState } from '#contract/activeTime';
import { ApiClient } from '../http/ApiClient';
import { ANSWER_PATIENCE_MS, type Answer } from '../http/requestOptions';
import type { AnalyticsPreferences } from '../store/records';
import { getStoreUser } from '../store/selectors';

const ROOT = '/service/analytics/api';

/** The analytics service keeps the parent's daily limit too, since it counts the time. */
export const ZDAnalyticsApi = {
  async logEvent(body: object): Promise<void> {
    await ApiClient.post(`${ROOT}/event`, body, {
      saveCase: true,
      setDeviceId: true,
      disableTokenInjecting: !ApiClient.getRefreshToken(),
      failOnNetworkError: true,
      outlivesScreen: true,
    });
  },

  /** Milliseconds a day; 0 is no limit. */
  setMaxActiveTime(maxActiveTime: number): Promise<Answer<unknown>> {
    const address = `${ROOT}/preferences/${getStoreUser()?.userId}`;
    return ApiClient.put(address, { maxActiveTime }, { outlivesScreen: true, outlivesPage: true, isKept: true });
  },

  async loadUserPreferences(userId: number): Promise<AnalyticsPreferences> {
    const offlineKey = '@req:ZDAnalyticsApiLoadUserPreferences';
    const { data } = await ApiClient.get<{ data: AnalyticsPreferences }>(`${ROOT}/preferences/${userId}`, {
      offlineKey,
      patience: ANSWER_PATIENCE_MS,
    });
    return data.data;
  },

  /** Seconds by kind of activity. */
  async getGamesTime(userId: number): Promise<{ durationStats: Record<string, number> }> {
    const address = `${ROOT}/user/total-time/${userId}`;
    const { data } = await ApiClient.get<{ data: { durationStats: Record<string, number> } }>(address);
    return data.data;
  },

  addExtraTime(extraTime: number): Promise<Answer<{ state: ActivityState }>> {
    return ApiClient.post(`${ROOT}/time-limit/extra`, { extraTime }, { outlivesScreen: true });
  },
};
