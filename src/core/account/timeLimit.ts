import { appStore } from '#/core/store/appStore';
import { loadAnalyticsPreferences } from '#/core/store/authThunks';
import { setActivityState } from '#/core/store/globalActions';
import { getStoreUser } from '#/core/store/selectors';
import { ActivityService } from '../analytics/ActivityService';
import { ZDAnalyticsApi } from '../analytics/ZDAnalyticsApi';

export const MINUTE = 60_000;

/** Minutes a day that parents choose from; 0 is no limit. */
export const TIME_LIMITS = [0, 15, 20, 30, 40] as const;

/** In milliseconds a day. It holds for the child at once. */
export async function saveTimeLimit(maxActiveTime: number): Promise<void> {
  await ZDAnalyticsApi.setMaxActiveTime(maxActiveTime);
  if (maxActiveTime === 0) appStore.dispatch(setActivityState('active'));
  const user = getStoreUser();
  if (user) await appStore.dispatch(loadAnalyticsPreferences(user.userId));
  // The answer tells at once whether the child may play on.
  if (maxActiveTime > 0) await ActivityService.sendActivity();
}
