/**
 * Heights, in points, at which the app shows svg pictures as pixels: it asks for them once, twice or three times as
 * high, as its screen is sharp. The backend draws no others, so a new one begins here.
 */
export const PICTURE_HEIGHTS = [100, 102, 120, 150, 200, 300] as const;

export type PictureHeight = (typeof PICTURE_HEIGHTS)[number];
