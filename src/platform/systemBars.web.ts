/** A page can't hide the browser's bars. */
export function hideSystemBars(): void {}
