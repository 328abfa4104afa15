import { appStore } from '#/core/store/appStore';
import { setAnalyticsPreferences } from '#/core/store/authActions';
import { setActivityState } from '#/core/store/globalActions';
import { getStoreUser } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import { ActivityService } from '../analytics/ActivityService';
import { ZDAnalyticsApi } from '../analytics/ZDAnalyticsApi';

export const MINUTE = 60_000;

/** Minutes a day that parents choose from; 0 is no limit. */
export const TIME_LIMITS = [0, 15, 20, 30, 40] as const;

/** In milliseconds a day. It holds for the child at once. */
export async function saveTimeLimit(maxActiveTime: number): Promise<void> {
  await ZDAnalyticsApi.setMaxActiveTime(maxActiveTime);
  if (maxActiveTime === 0) appStore.dispatch(setActivityState('active'));
  appStore.dispatch(setAnalyticsPreferences({ maxActiveTime }));
  const user = getStoreUser();
  // Only renews the copy on the device: it could answer with the limit of before.
  if (user) ZDAnalyticsApi.loadUserPreferences(user.userId).catch(captureException);
  // The answer tells at once whether the child may play on.
  if (maxActiveTime > 0) await ActivityService.sendActivity();
}
