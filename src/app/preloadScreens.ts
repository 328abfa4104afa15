import { ParentGateModal } from './modalRegistry';
import { MAIN_ROUTES, OUTER_ROUTES, TrainingScreen } from './routes';

/** Milliseconds between two screens, so that loading them doesn't slow down what the child sees and plays. */
const QUIET_TIME = 1500;

const canPreload = (screen: object): screen is { preload(): Promise<void> } => 'preload' in screen;

/**
 * Loads the code of all screens one after another, until the returned function is called. Screens then open without
 * delay, and also without a network.
 */
export function preloadScreens(): () => void {
  const others = Object.values({ ...MAIN_ROUTES, ...OUTER_ROUTES }).map(({ component }) => component);
  const waiting = [...new Set<object>([TrainingScreen, ParentGateModal, ...others])].filter(canPreload);
  let timer: ReturnType<typeof setTimeout>;
  let isStopped = false;
  const bringNext = async () => {
    await waiting.shift()?.preload();
    if (!isStopped && waiting.length > 0) timer = setTimeout(bringNext, QUIET_TIME);
  };
  timer = setTimeout(bringNext);
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}
