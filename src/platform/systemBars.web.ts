/** A browser's bars are its own. */
export function hideSystemBars(): void {}
