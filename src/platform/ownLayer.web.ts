/** For a view that moves in every frame: the browser paints it once and then only moves the picture. */
export const OWN_LAYER = { willChange: 'transform, opacity' };
