import { useEffect, useState } from 'react';
import { MINUTE, saveTimeLimit } from '#/core/account/timeLimit';
import { Analytics } from '#/core/analytics/Analytics';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { loadAnalyticsPreferences } from '#/core/store/authThunks';
import { getStoreUser } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import { useSavedOnLeaving } from './useSavedOnLeaving';

/** In milliseconds a day, 0 being no limit. Nothing while it isn't known: each page that shows it then asks anew. */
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

/** How long the child may play on a day, in milliseconds, and how a parent chooses it: the last choice is saved. */
export function useTimeLimit() {
  const saveLater = useSavedOnLeaving();
  const stored = useStoredTimeLimit();
  const [atOpening, setAtOpening] = useState(stored);
  if (atOpening === undefined && stored !== undefined) setAtOpening(stored);
  const [chosen, setChosen] = useState<number>();

  const choose = (minutes: number) => {
    Analytics.reportEvent('pz_child_limit_changed', { time: minutes });
    const limit = minutes * MINUTE;
    setChosen(limit);
    saveLater(() => saveTimeLimit(limit));
  };
  return { limit: chosen ?? atOpening, isChanged: chosen !== undefined && chosen !== atOpening, choose };
}
