import { roomScale } from '#/shared/scaling';

/** Width of a card or a separator on the logic track, with the space around it. */
export const CardWidth = Math.floor(roomScale(234));
/** Width of a present on the logic track, with the space around it. */
export const PresentWidth = Math.floor(roomScale(148));

/** Free space before the first card and behind the last. */
export const TRACK_EDGE = roomScale(21);
