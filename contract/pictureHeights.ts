/**
 * Heights, in points, at which the backend turns svg pictures into pixels for the app. The app asks for one, two or
 * three times as many pixels, depending on its screen. The backend refuses all other heights: add a new one here.
 */
export const PICTURE_HEIGHTS = [100, 102, 120, 150, 200, 300] as const;

export type PictureHeight = (typeof PICTURE_HEIGHTS)[number];
