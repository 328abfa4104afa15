import { useEffect, useRef } from 'react';
import type { Problem } from '#/core/content/Problem';

/** One thing that happens later by itself: a new one takes its place, and it never outlives its problem. */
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
