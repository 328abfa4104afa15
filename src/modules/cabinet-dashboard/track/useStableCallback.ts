import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * A handler that stays one and the same function, so that cards aren't drawn again for it, and runs its newest form.
 */
export function useStableCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args): Result => latest.current(...args), []);
}
