/** Milliseconds for which a reward clip is shown at least, over and over if need be. */
const LEAST_SHOWN = 3000;

/**
 * How long one round of a reward clip takes, and all of its rounds, in milliseconds. Views wait for this time and not
 * for the player: some browsers never tell that a film has ended.
 */
export function getClipTimes(seconds: number): { round: number; whole: number } {
  // Browsers may not know the length, or call it endless.
  const round = seconds > 0 && Number.isFinite(seconds) ? seconds * 1000 : 1000;
  return { round, whole: Math.ceil(LEAST_SHOWN / round) * round };
}
