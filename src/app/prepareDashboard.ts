import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { readAgeLevel, showLevel } from '#/core/store/ageLevel';
import { appStore } from '#/core/store/appStore';
import { textsReady } from '#/modules/splash/SplashText';
import { lazyScreen } from './lazyScreen';
import { DashboardScreen, OnboardingStackScreen, TrainingScreen } from './routes';

export const MainAppNavigator = lazyScreen(() => import('./MainAppNavigator').then(m => m.MainAppNavigator));

/** Loads the code of the child's first screen. */
export const loadHomeCode = () => Promise.all([MainAppNavigator.preload(), DashboardScreen.preload()]);

/**
 * Loads what the child's first screen shows, while the first run or the splash still lies over it: the code, the
 * topics, which `childParts.ts` loads with the code, and the first cards.
 */
export async function prepareDashboard(): Promise<void> {
  const code = loadHomeCode();
  const { preloadExercise } = await import('#/modules/cabinet-dashboard/logic/bringExercise');
  await Promise.all([code, preloadExercise()]);
  // The child is likely to press a card first, which opens this screen.
  await TrainingScreen.preload();
}

/** Prepares the dashboard for a child who comes back, at the age level of the last visit. */
export async function prepareReturn(): Promise<void> {
  const { user } = appStore.getState().auth;
  if (!user) return;
  appStore.dispatch(showLevel(await readAgeLevel(user)));
  await prepareDashboard();
}

/**
 * Loads the welcome for a device on which nobody is signed in. The texts and fonts come first: the splash needs them.
 */
export async function prepareWelcome(): Promise<void> {
  await textsReady;
  if (!(await Storage.getItem(AUTH_TOKEN_STORAGE_KEY))) await OnboardingStackScreen.preload();
}
