import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Orientation } from '#/platform/orientation';

/** What the root reads from the focused screen, besides the stack's own options. */
export interface AppScreenOptions {
  /** Absent: the screen keeps the orientation it was opened in. */
  orientationLock?: Orientation;
  /** The activity that the time on this screen is booked to; absent: "other". */
  idleType?: string;
}

export type ScreenOptions = StackNavigationOptions & AppScreenOptions;

/** Cards of every stack slide in from the right, in the browser too, and are left by a button, never by a swipe. */
export const STACK_OPTIONS: ScreenOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  cardStyle: { flex: 1 },
};
