import { useState } from 'react';
import { MINUTE, saveTimeLimit } from '#/core/account/timeLimit';
import { Analytics } from '#/core/analytics/Analytics';
import { appStore } from '#/core/store/appStore';
import { useSavedOnLeaving } from './useSavedOnLeaving';

const getStored = () => appStore.getState().auth.analyticsPreferences?.maxActiveTime;

/** How long the child may play on a day, in milliseconds, and how a parent chooses it: the last choice is saved. */
export function useTimeLimit() {
  const saveLater = useSavedOnLeaving();
  const [atOpening] = useState(getStored);
  const [chosen, setChosen] = useState<number>();

  const choose = (minutes: number) => {
    Analytics.reportEvent('pz_child_limit_changed', { time: minutes });
    const limit = minutes * MINUTE;
    setChosen(limit);
    saveLater(() => saveTimeLimit(limit));
  };
  return { limit: chosen ?? atOpening ?? 0, isChanged: chosen !== undefined && chosen !== atOpening, choose };
}
