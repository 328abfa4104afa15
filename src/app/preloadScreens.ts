import { ParentGateModal } from './modalRegistry';
import { MAIN_ROUTES, OUTER_ROUTES, TrainingScreen } from './routes';

/** The track draws itself first, and a child who plays meanwhile feels nothing of it. */
const QUIET_TIME = 1500;

const canPreload = (screen: object): screen is { preload(): Promise<void> } => 'preload' in screen;

/**
 * Brings the code of the screens that may be opened next, one after the other, until the returned function is called:
 * a press should not wait for it, and without a network it could not come.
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
