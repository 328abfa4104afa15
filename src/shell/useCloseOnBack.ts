import { useEffect, useEffectEvent } from 'react';
import { takeKeys } from '#/platform/backButton';

/** The functions that close what now lies over the screen, the topmost last. */
const closers: (() => void)[] = [];

/** Closes what lies on top. Answers whether there was anything to close. */
export function closeTopmost(): boolean {
  const close = closers.at(-1);
  close?.();
  return close !== undefined;
}

/**
 * For a modal, or anything else that lies over a screen: while it is on top, the back button, and Escape in browsers,
 * closes it instead of leaving the screen.
 */
export function useCloseOnBack(close: () => void): void {
  const closeLatest = useEffectEvent(close);
  useEffect(() => {
    const closer = () => closeLatest();
    closers.push(closer);
    takeKeys();
    return () => {
      closers.splice(closers.indexOf(closer), 1);
    };
  }, []);
}
