import { toPixels } from '#/core/training/PreloadService';
import { moderateScale } from '#/shared/scaling';

/** Tablets have larger cards. */
const PICTURE_HEIGHT = moderateScale(126) > 150 ? 210 : 150;

/** Phones draw pixels much faster than svg, and a track has many cards. */
export const getCardPicture = (preview: string): string => toPixels(preview, PICTURE_HEIGHT);
