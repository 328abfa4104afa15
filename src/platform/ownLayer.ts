/** For what moves in every frame: it is painted once and then only moved. Phones do so by themselves. */
export const OWN_LAYER = {};
