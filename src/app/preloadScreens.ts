import { fetchForOutage } from '#/shared/fetchPictures';
import { ParentGateModal } from './modalRegistry';
import { MAIN_ROUTES, OUTER_ROUTES, TrainingScreen } from './routes';

/** Milliseconds between two screens, so that loading them doesn't slow down what the child sees and plays. */
const QUIET_TIME = 1500;

/**
 * The pictures on the buttons that close a screen or lead back. A child who opens a screen without a network needs them
 * to get out again.
 */
const WAYS_OUT: number[] = [
  require('#/shared/images/back-24@opt.png'),
  require('#/shared/images/close-24@opt.png'),
  require('#/shared/images/close-30@opt.png'),
  require('#/shared/images/close-36@opt.png'),
  require('#/shared/images/close-red-48@opt.png'),
  require('#/shared/images/close-red-54@opt.png'),
  require('#/shared/images/home-36@opt.png'),
  require('#/shared/images/icon-close-without-circle-36@opt.png'),
  require('#/modules/cabinet-categories/images/close-24@opt.png'),
  require('#/modules/cabinet-parent/images/back-blue-icon@opt.png'),
  require('#/modules/cabinet-parent/images/back-icon-24@opt.png'),
  require('#/modules/cabinet-training-v2/images/close-54@opt.png'),
];

const canPreload = (screen: object): screen is { preload(): Promise<void> } => 'preload' in screen;

/**
 * Loads the code of all screens one after another, until the returned function is called. Screens then open without
 * delay, and also without a network. Those where a quest or a quiz ends come early: if an update has removed them by
 * then, the award is lost. Some seconds after the start it loads the `WAYS_OUT`.
 */
export function preloadScreens(): () => void {
  for (const picture of WAYS_OUT) fetchForOutage(picture);
  const others = Object.values({ ...MAIN_ROUTES, ...OUTER_ROUTES }).map(({ component }) => component);
  const first = [TrainingScreen, MAIN_ROUTES.EventResult!.component, ParentGateModal];
  const waiting = [...new Set<object>([...first, ...others])].filter(canPreload);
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
