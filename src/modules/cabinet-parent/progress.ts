import type { ThreadProgress } from '#contract/course';

export interface Progress {
  completed: number;
  total: number;
}

/**
 * Adds up the progress of several parts. Parts without any, such as games, add nothing. For parents all counts that was
 * ever solved, also when the child has begun a course anew.
 */
export function sumProgress(parts: readonly (Partial<ThreadProgress> | undefined)[]): Progress {
  const sum = { completed: 0, total: 0 };
  for (const part of parts) {
    sum.completed += Math.max(part?.completed ?? 0, part?.everCompleted ?? 0);
    sum.total += part?.total ?? 0;
  }
  return sum;
}

/** Rounded down, so that it's 100 only when everything is done. */
export const getPercentage = ({ completed, total }: Progress): number =>
  total > 0 ? Math.floor((completed / total) * 100) : 0;
