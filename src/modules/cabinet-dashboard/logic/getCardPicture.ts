import { toPixels } from '#/core/training/PreloadService';
import { IS_TABLET } from '#/shared/scaling';

/** Tablets have larger cards. */
const PICTURE_HEIGHT = IS_TABLET ? 300 : 150;

/** Phones draw pixels much faster than svg, and a track has many cards. */
export const getCardPicture = (preview: string): string => toPixels(preview, PICTURE_HEIGHT);
