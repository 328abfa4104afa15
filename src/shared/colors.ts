/** Words on white and pale grounds. */
export const TEXT = '#39414B';
/** The line round every drawing, and words that belong to one. */
export const INK = '#4A3F6F';
/** Buttons that lead on, and words that say "right". White text is readable on it, and this green on white. */
export const GREEN = '#1C8846';
/** The edge that a green button sinks onto. */
export const DEEP_GREEN = '#14653A';
/** Words of less weight on white and pale grounds. */
export const GREY = '#5E6585';
/** What fills a bar, and the edge of what is chosen. */
export const LIGHT_GREEN = '#5CBB73';
/** Errors, and buttons for what can't be undone. */
export const RED = '#D93A2B';
/** The ground of bars and blocks on white. */
export const PALE_BLUE = '#ECF2FF';
/** The edge of fields and of what isn't chosen. */
export const PALE_EDGE = '#C5D0E7';
