/** Browsers on tablets rarely vibrate, and a long buzz frightens small children: do nothing. */
export function tapLightly(): void {}
