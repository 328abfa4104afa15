import { useEffect, useLayoutEffect, useState } from 'react';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { getOrientation, onOrientationChange, unlockOrientation } from '#/platform/orientation';
import { hideSplashPicture } from '#/platform/splashPicture';
import { HorizontalSplashScreen } from './HorizontalSplashScreen';
import { textsReady } from './SplashText';
import { clearSession, startSession } from './startSession';
import { VerticalSplashScreen } from './VerticalSplashScreen';

/** Shown while a session starts. Then it calls `close`. */
export function SplashScreen({ close }: { close: () => void }) {
  const { t } = useTranslation();
  const [orientation, setOrientation] = useState(getOrientation);

  // Clears the session before the first frame, so that nothing of the last child is seen.
  // biome-ignore lint/correctness/useExhaustiveDependencies: one session for each splash
  useLayoutEffect(() => {
    const splash = new AbortController();
    clearSession();
    Promise.all([startSession(splash.signal), textsReady]).then(() => {
      if (!splash.signal.aborted) close();
    });
    Analytics.logScreenView('Splash');
    return () => splash.abort();
  }, []);

  useEffect(() => {
    unlockOrientation();
    const unsubscribe = onOrientationChange(setOrientation);
    return () => {
      unsubscribe();
      hideSplashPicture();
    };
  }, []);

  useEffect(reportTimeOnSplash, []);

  const View = orientation === 'landscape' ? HorizontalSplashScreen : VerticalSplashScreen;
  return <View updateStatusText={t('start:splash.updateStatus1')} />;
}

function reportTimeOnSplash(): () => void {
  const start = performance.now();
  return () => {
    const seconds = (performance.now() - start) / 1000;
    const uid = appStore.getState().auth.deviceId;
    Analytics.reportDisposableEvent('splash_screen_showed', { seconds, uid });
    Analytics.reportEvent('splash_screen_showed', { seconds }, ['appsFlyer']);
  };
}
