/** Grounds under white words. */
export const BLUE = '#4C66DC';
/** Under bars and blocks on white. */
export const PALE_BLUE = '#ECF2FF';
/** A switch that is off. */
export const SWITCH_OFF = { borderColor: '#8B93B5', backgroundColor: '#A9B2CF' };
