export interface Progress {
  completed: number;
  total: number;
}

/** What lacks a progress, such as a game, adds nothing. */
export function sumProgress(parts: readonly (Partial<Progress> | undefined)[]): Progress {
  const sum = { completed: 0, total: 0 };
  for (const part of parts) {
    sum.completed += part?.completed ?? 0;
    sum.total += part?.total ?? 0;
  }
  return sum;
}

/** Whole per cent; all but the last puzzle is not yet 100. */
export const getPercentage = ({ completed, total }: Progress): number =>
  total > 0 ? Math.floor((completed / total) * 100) : 0;
