export const SOFT_INK = '#6F6690';
/** The colour of a league's name, which is written on the league's own pale colour. */
export const LEAGUE_INK = '#2B1A4E';
