import { useEffect } from 'react';
import { Choices } from '#/core/account/Choices';
import { MINUTE } from '#/core/account/timeLimit';
import { Analytics } from '#/core/analytics/Analytics';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { loadAnalyticsPreferences } from '#/core/store/authThunks';
import { setActivityState } from '#/core/store/globalActions';
import { getStoreUser } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';

/**
 * The child's time limit in milliseconds a day; 0 means none. Undefined until it's loaded, which each page that needs
 * it starts.
 */
export function useStoredTimeLimit(): number | undefined {
  const stored = useAppSelector(state => state.auth.analyticsPreferences?.maxActiveTime);
  useEffect(() => {
    const user = getStoreUser();
    if (user && stored === undefined) {
      appStore.dispatch(loadAnalyticsPreferences(user.userId)).catch(captureException);
    }
  }, [stored]);
  return stored;
}

/** How long the child may play on a day, in milliseconds, and how a parent chooses it. */
export function useTimeLimit() {
  const limit = useStoredTimeLimit();
  const choose = (minutes: number) => {
    Analytics.reportEvent('pz_child_limit_changed', { time: minutes });
    Choices.choose('timeLimit', minutes * MINUTE);
    // More time holds at once, also without a network. The server tells later whether the child has played it already.
    if (minutes === 0 || minutes * MINUTE > (limit ?? 0)) appStore.dispatch(setActivityState('active'));
  };
  return { limit, choose };
}
