export const MINUTE = 60_000;

/** Minutes a day that parents choose from; 0 is no limit. */
export const TIME_LIMITS = [0, 15, 20, 30, 40] as const;
