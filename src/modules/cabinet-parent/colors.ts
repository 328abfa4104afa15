/** The background of white texts. */
export const BLUE = '#4C66DC';
/** The colours of a switch that is off. */
export const SWITCH_OFF = { borderColor: '#8B93B5', backgroundColor: '#A9B2CF' };
