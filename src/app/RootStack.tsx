import { Activity, useEffect, useState } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/store/appStore';
import { SplashScreen } from '#/modules/splash/SplashScreen';
import { captureException } from '#/platform/crashReports';
import { AppStack } from './AppStack';
import { isAppOutdated } from './isAppOutdated';
import { lazyScreen } from './lazyScreen';
import { loadHomeCode, MainAppNavigator, prepareReturn, prepareWelcome } from './prepareDashboard';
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

  // Loads the next screen while the splash still shows.
  useEffect(() => {
    if (!isSplashShown) return;
    const prepare = isSignedIn ? prepareReturn : prepareWelcome;
    prepare().catch(captureException);
    if (isSignedIn) loadHomeCode().then(() => setIsHomeThere(true), captureException);
  }, [isSignedIn, isSplashShown]);

  useEffect(() => {
    if (!isSplashShown) NavigationService.tryToRestoreState();
  }, [isSplashShown]);

  const routes: AppRoutes = {
    Content: {
      component: isSignedIn ? MainAppNavigator : OnboardingStackScreen,
      // After the first run this key has the route forget its screens. Otherwise the dashboard would never learn that a
      // puzzle has opened over it or closed again.
      key: isSignedIn ? 'child' : 'first run',
      orientationLock: isSignedIn ? 'landscape' : 'portrait',
    },
    ...ROOT_ROUTES,
    Update: {
      component: ForcedUpdate,
      orientationLock: versions?.updateScreen === 'change-region' ? 'landscape' : 'portrait',
    },
  };
  // Once the code of the child's home is loaded, it is drawn hidden behind the splash. Its effects run when that ends.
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
