import { lazyScreen } from './lazyScreen';
import { DashboardScreen } from './routes';

export const MainAppNavigator = lazyScreen(() => import('./MainAppNavigator').then(m => m.MainAppNavigator));

/** Brings in the code of the child's first screen, which itself asks for the topics, while the first run still shows. */
export async function prepareDashboard(): Promise<void> {
  await Promise.all([MainAppNavigator.preload(), DashboardScreen.preload()]);
}
