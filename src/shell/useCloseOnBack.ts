import { useEffect, useEffectEvent } from 'react';
import { takeKeys } from '#/platform/backButton';

/** What lies over the screen, the topmost last. */
const closers: (() => void)[] = [];

/** Closes one thing; answers whether there was any. */
export function closeTopmost(): boolean {
  const close = closers.at(-1);
  close?.();
  return close !== undefined;
}

/**
 * While what uses it lies on top, it is closed by back on Android, and by back and Escape in browsers. The screen below
 * stays where it is.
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
