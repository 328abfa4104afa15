import { roomScale } from '#/shared/scaling';

/** What a card, and a separator, takes along the logic track. */
export const CardWidth = Math.floor(roomScale(234));
/** What a present box takes. */
export const PresentWidth = Math.floor(roomScale(148));

/** Free space before the first card and behind the last. */
export const TRACK_EDGE = roomScale(21);
