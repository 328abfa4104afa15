import type { ComponentType } from 'react';
import { timeout } from '#/core/utilities/timeout';

const LONGEST_PAUSE = 8000;

/** Loads code, and tries again until it comes. */
export async function loadPatiently<Props>(
  load: () => Promise<ComponentType<Props>>,
  pause = 500,
): Promise<{ default: ComponentType<Props> }> {
  try {
    return { default: await load() };
  } catch {
    await timeout(pause);
    return loadPatiently(load, Math.min(2 * pause, LONGEST_PAUSE));
  }
}
