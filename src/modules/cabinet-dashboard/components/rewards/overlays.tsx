/** The scene in which the child opens a full present. */
export const StickerPresent = () => null;

/** A sticker that the child can buy with stars now. */
export const SituationalCard = () => null;

/** Explains the colouring pages. */
export const ColoringBlock = () => null;

/** Explains the presents. */
export const PresentInfo = () => null;
