const RATIO = 16 / 9;
/** Part of the screen that the film covers. */
const COVERED = 0.8;

/** The film's window: 16 by 9 and never larger than the screen. */
export function calculateWindowSize(screenWidth: number, screenHeight: number): { width: number; height: number } {
  const wanted = Math.sqrt(COVERED * screenWidth * screenHeight * RATIO);
  const width = Math.min(wanted, screenWidth, screenHeight * RATIO);
  return { width, height: width / RATIO };
}
