import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { readAgeLevel, showLevel } from '#/core/store/ageLevel';
import { appStore } from '#/core/store/appStore';
import { textsReady } from '#/modules/splash/SplashText';
import { lazyScreen } from './lazyScreen';
import { DashboardScreen, OnboardingStackScreen, TrainingScreen } from './routes';

export const MainAppNavigator = lazyScreen(() => import('./MainAppNavigator').then(m => m.MainAppNavigator));

/** The code of the child's first screen. */
export const bringHome = () => Promise.all([MainAppNavigator.preload(), DashboardScreen.preload()]);

/**
 * While the first run or the splash still shows, brings in what stands on the child's first screen: its code, the
 * topics, which the code itself asks for, and the first cards.
 */
export async function prepareDashboard(): Promise<void> {
  const code = bringHome();
  const { preloadExercise } = await import('#/modules/cabinet-dashboard/logic/bringExercise');
  await Promise.all([code, preloadExercise()]);
  // The first press is likely to be on a card.
  await TrainingScreen.preload();
}

/** The same for a child who comes back, at the level of the last visit. */
export async function prepareReturn(): Promise<void> {
  const { user } = appStore.getState().auth;
  if (!user) return;
  appStore.dispatch(showLevel(await readAgeLevel(user)));
  await prepareDashboard();
}

/** And for a device that nobody has signed in on: the welcome, behind what the splash itself waits for. */
export async function prepareWelcome(): Promise<void> {
  await textsReady;
  if (!(await Storage.getItem(AUTH_TOKEN_STORAGE_KEY))) await OnboardingStackScreen.preload();
}
