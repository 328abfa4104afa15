/** Only browsers need this style. */
export const OWN_LAYER = {};
