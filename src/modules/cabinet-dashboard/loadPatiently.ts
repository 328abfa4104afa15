import type { ComponentType } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { timeout } from '#/core/utilities/timeout';
import { loadNewerApp } from '#/platform/newerApp';

const LONGEST_PAUSE = 8000;

/** Loads code of the child's home, and tries again until it comes. */
export async function loadPatiently<Props>(
  load: () => Promise<ComponentType<Props>>,
  pause = 500,
): Promise<{ default: ComponentType<Props> }> {
  try {
    return { default: await load() };
  } catch {
    // An update may have removed this code from the server. The newer app is only loaded while the child is at home.
    await Promise.allSettled([timeout(pause), loadNewerApp('', () => !NavigationService.canGoBack())]);
    return loadPatiently(load, Math.min(2 * pause, LONGEST_PAUSE));
  }
}
