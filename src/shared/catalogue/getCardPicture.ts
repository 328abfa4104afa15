import { toPixels } from '#/core/training/PreloadService';
import { IS_TABLET } from '#/shared/scaling';

/** Height of the pictures on cards and tiles, which are larger on tablets. */
export const CARD_PICTURE_HEIGHT = IS_TABLET ? 300 : 150;

/** Phones draw pixels much faster than svg, and a track has many cards. */
export const getCardPicture = (preview: string): string => toPixels(preview, CARD_PICTURE_HEIGHT);
