import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a function that always calls the newest `callback`, but stays the same itself, so that cards aren't drawn
 * again for it.
 */
export function useStableCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args): Result => latest.current(...args), []);
}
