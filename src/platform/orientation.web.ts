import { STAGE_MESSAGE, type StageMessage } from '#contract/stage';
import type { Orientation } from './orientation';

/**
 * Where the app lies in the frame of the stage (the page "/"), asks the stage to turn that frame. Without the stage
 * only a full-screen tablet turns.
 */
export function lockOrientation(orientation: Orientation): void {
  if (window.parent !== window) {
    const message: StageMessage = { type: STAGE_MESSAGE, orientation };
    window.parent.postMessage(message, window.location.origin);
    return;
  }
  const screenOrientation = window.screen.orientation as ScreenOrientation & { lock?(to: Orientation): Promise<void> };
  // Refused outside full screen and on desktops.
  screenOrientation?.lock?.(orientation).catch(() => {});
}

export function unlockOrientation(): void {
  if (window.parent === window) window.screen.orientation?.unlock?.();
}

export function getOrientation(): Orientation {
  return window.innerWidth > window.innerHeight ? 'landscape' : 'portrait';
}

export function onOrientationChange(listener: (orientation: Orientation) => void): () => void {
  let last = getOrientation();
  const check = () => {
    const now = getOrientation();
    if (now !== last) listener(now);
    last = now;
  };
  window.addEventListener('resize', check);
  return () => window.removeEventListener('resize', check);
}
