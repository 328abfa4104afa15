import { type RefObject, useEffect } from 'react';
import { AppState } from 'react-native';
import { UserAnimationService } from '#/core/account/UserAnimationService';
import { Analytics } from '#/core/analytics/Analytics';
import { webSocketClient } from '#/core/http/webSocketClient';
import { ServerTimeService } from '#/core/storage/ServerTimeService';
import { appStore } from '#/core/store/appStore';
import { resetSessionAward } from '#/core/store/globalActions';
import { DashboardService } from '#/core/training/DashboardService';
import { loadNewerApp } from '#/platform/newerApp';

const ABSENCE_MS = 30_000;
const LONG_ABSENCE_MS = 5 * 60_000;
/** The splash shows for at least this long, so nobody plays yet when the page loads anew. */
const SPLASH_MS = 1500;

function startAgain(remount: () => void): void {
  // Other listeners to the return are called first.
  setTimeout(remount, 0);
  const end = Date.now() + SPLASH_MS;
  loadNewerApp('', () => Date.now() < end).catch(() => {
    // Without a network the app goes on as it is.
  });
}

/**
 * Reports each period of use when the app goes to the background. After `ABSENCE_MS` away the app loads what has
 * changed. After `LONG_ABSENCE_MS` it starts again from the splash, and loads a newer app if there is one.
 */
export function useAppPeriods(lastScreen: RefObject<string>, remountKey: number, remount: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a remount begins a new period
  useEffect(() => {
    let periodStart = Date.now();
    let wasInBackground = false;

    const handleBackground = () => {
      wasInBackground = true;
      const { sessionAwards } = appStore.getState().global;
      const params = {
        screen: lastScreen.current,
        seconds: (Date.now() - periodStart) / 1000,
        ...sessionAwards,
        last_activity: DashboardService.activeTopicId ?? 'none',
      };
      Analytics.reportEvent('session_end', params, ['appsFlyer']);
      appStore.dispatch(resetSessionAward());
      UserAnimationService.resetSessionState();
      periodStart = Date.now();
    };

    const handleReturn = () => {
      wasInBackground = false;
      const absence = Date.now() - periodStart;
      if (absence > LONG_ABSENCE_MS) startAgain(remount);
      else if (absence > ABSENCE_MS) webSocketClient.renew();
      // Somebody may have put the device's clock right.
      ServerTimeService.measure();
      periodStart = Date.now();
    };

    const subscription = AppState.addEventListener('change', state => {
      if (state === 'background') handleBackground();
      if (state === 'active' && wasInBackground) handleReturn();
    });
    return () => subscription.remove();
  }, [remountKey]);
}
