export const SOFT_INK = '#6F6690';
/** A league's name on its own pale colour. */
export const LEAGUE_INK = '#2B1A4E';
