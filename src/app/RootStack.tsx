import { Activity, useEffect, useState } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/store/appStore';
import { SplashScreen } from '#/modules/splash/SplashScreen';
import { captureException } from '#/platform/crashReports';
import { AppStack } from './AppStack';
import { isAppOutdated } from './isAppOutdated';
import { lazyScreen } from './lazyScreen';
import { bringHome, MainAppNavigator, prepareReturn, prepareWelcome } from './prepareDashboard';
import { type AppRoutes, OnboardingStackScreen, ROOT_ROUTES } from './routes';
import { useBackgroundSilence } from './useBackgroundSilence';

const ForcedUpdate = lazyScreen(() => import('./update/Index').then(m => m.Index));

/** The splash, then either the demand to update or the app itself. */
export function RootStack() {
  const [isSplashShown, setIsSplashShown] = useState(true);
  const [isHomeThere, setIsHomeThere] = useState(false);
  const isSignedIn = useAppSelector(state => Boolean(state.auth.user));
  const versions = useAppSelector(state => state.global.appConfig?.versions);
  useBackgroundSilence();

  // The next screen gets ready while the splash still shows.
  useEffect(() => {
    if (!isSplashShown) return;
    const prepare = isSignedIn ? prepareReturn : prepareWelcome;
    prepare().catch(captureException);
    if (isSignedIn) bringHome().then(() => setIsHomeThere(true), captureException);
  }, [isSignedIn, isSplashShown]);

  useEffect(() => {
    if (!isSplashShown) NavigationService.tryToRestoreState();
  }, [isSplashShown]);

  const routes: AppRoutes = {
    Content: {
      component: isSignedIn ? MainAppNavigator : OnboardingStackScreen,
      // Among the screens of the first run the dashboard would never learn that a puzzle covers it, or is closed again.
      key: isSignedIn ? 'child' : 'first run',
      orientationLock: isSignedIn ? 'landscape' : 'portrait',
    },
    ...ROOT_ROUTES,
    Update: {
      component: ForcedUpdate,
      orientationLock: versions?.updateScreen === 'change-region' ? 'landscape' : 'portrait',
    },
  };
  // What is there before the splash ends is drawn behind it, unseen, and comes to life when it shows.
  const isDrawn = !isSplashShown || (isHomeThere && versions !== undefined);
  return (
    <>
      {isDrawn && (
        <Activity mode={isSplashShown ? 'hidden' : 'visible'}>
          {isAppOutdated(versions) ? <ForcedUpdate /> : <AppStack routes={routes} orientationLock="portrait" />}
        </Activity>
      )}
      {isSplashShown && <SplashScreen close={() => setIsSplashShown(false)} />}
    </>
  );
}
