/** Words on white and pale grounds. */
export const TEXT = '#39414B';
/** The line round every drawing, and words that belong to one. */
export const INK = '#4A3F6F';
/** The one green of all that leads on, and of words that say "right": white and it stand out from one another. */
export const GREEN = '#1C8846';
/** The edge that a green button sinks onto. */
export const DEEP_GREEN = '#14653A';
/** Words of less weight on white and pale grounds. */
export const GREY = '#5E6585';
/** What fills a bar, and the edge of what is chosen. */
export const LIGHT_GREEN = '#5CBB73';
/** What went wrong, and what can't be taken back. */
export const RED = '#D93A2B';
/** Under bars and blocks on white. */
export const PALE_BLUE = '#ECF2FF';
/** The edge of fields and of what isn't chosen. */
export const PALE_EDGE = '#C5D0E7';
