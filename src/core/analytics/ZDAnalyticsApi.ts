import type { ActivityState } from '#contract/activeTime';
import { ApiClient } from '../http/ApiClient';
import { ANSWER_PATIENCE_MS, type Answer, type RequestOptions } from '../http/requestOptions';
import type { AnalyticsPreferences } from '../store/records';

const ROOT = '/service/analytics/api';

/** The analytics service keeps the parent's daily limit too, since it counts the time. */
export const ZDAnalyticsApi = {
  async logEvent(body: object): Promise<void> {
    await ApiClient.post(`${ROOT}/event`, body, {
      saveCase: true,
      setDeviceId: true,
      disableTokenInjecting: !ApiClient.getRefreshToken(),
      failOnNetworkError: true,
      canWait: true,
      // The event names its child in `user_id`, so it may still arrive after a change of child. If its answer were
      // dropped, `AnalyticsService` would send the event again, and it would count twice.
      outlivesChild: true,
    });
  },

  /** Milliseconds a day; 0 is no limit. */
  async setMaxActiveTime(maxActiveTime: number, userId: number, options: RequestOptions): Promise<void> {
    await ApiClient.put(`${ROOT}/preferences/${userId}`, { maxActiveTime }, options);
  },

  async loadUserPreferences(userId: number): Promise<Answer<AnalyticsPreferences>> {
    const offlineKey = '@req:ZDAnalyticsApiLoadUserPreferences';
    const answer = await ApiClient.get<{ data: AnalyticsPreferences }>(`${ROOT}/preferences/${userId}`, {
      offlineKey,
      patience: ANSWER_PATIENCE_MS,
    });
    return { ...answer, data: answer.data.data };
  },

  /** Seconds by kind of activity. */
  async getGamesTime(userId: number): Promise<{ durationStats: Record<string, number> }> {
    const address = `${ROOT}/user/total-time/${userId}`;
    const { data } = await ApiClient.get<{ data: { durationStats: Record<string, number> } }>(address, {
      offlineKey: '@req:TotalTime',
    });
    return data.data;
  },

  addExtraTime(extraTime: number): Promise<Answer<{ state: ActivityState }>> {
    return ApiClient.post(`${ROOT}/time-limit/extra`, { extraTime });
  },
};
