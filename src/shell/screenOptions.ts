import type { Orientation } from '#/platform/orientation';

/** What the root reads from the focused screen, besides the stack's own options. */
export interface AppScreenOptions {
  /** Absent: the screen keeps the orientation it was opened in. */
  orientationLock?: Orientation;
  /** The activity that the time on this screen is booked to; absent: "other". */
  idleType?: string;
}
