import { moderateScale } from '#/shared/scaling';

/** What a card, and a separator, takes along the logic track. */
export const CardWidth = Math.floor(moderateScale(234));
/** What a present box takes. */
export const PresentWidth = Math.floor(moderateScale(148));

/** Free space before the first card and behind the last. */
export const TRACK_EDGE = moderateScale(21);
