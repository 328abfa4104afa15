import { lazyScreen } from './lazyScreen';
import { DashboardScreen } from './routes';

export const MainAppNavigator = lazyScreen(() => import('./MainAppNavigator').then(m => m.MainAppNavigator));

/**
 * While the first run still shows, brings in what stands on the child's first screen: its code, the topics, which the
 * code itself asks for, and the first cards.
 */
export async function prepareDashboard(): Promise<void> {
  await Promise.all([MainAppNavigator.preload(), DashboardScreen.preload()]);
  const { preloadExercise } = await import('#/modules/cabinet-dashboard');
  await preloadExercise();
}
