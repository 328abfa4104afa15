/** For what moves in every frame: it is painted once and then only moved. */
export const OWN_LAYER = { willChange: 'transform, opacity' };
