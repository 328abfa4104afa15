import { useEffect, useRef } from 'react';
import type { Problem } from '#/core/content/Problem';

/** A timer that ends with its problem. Only one runs at a time: `start` replaces the one before. */
export function useProblemTimer(problem: Problem | null) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => clearTimeout(timer.current);
  const start = (ms: number, action: () => void) => {
    stop();
    timer.current = setTimeout(action, ms);
  };

  useEffect(() => {
    void problem;
    return () => clearTimeout(timer.current);
  }, [problem]);
  return { start, stop };
}
