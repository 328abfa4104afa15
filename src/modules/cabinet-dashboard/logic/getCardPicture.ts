import { toPixels } from '#/core/training/PreloadService';

const PICTURE_HEIGHT = 150;

/** Phones draw pixels much faster than svg, and a track has many cards. */
export const getCardPicture = (preview: string): string => toPixels(preview, PICTURE_HEIGHT);
