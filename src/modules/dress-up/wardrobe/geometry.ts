import { moderateScale } from '#/shared/scaling';

/** Where the figure's parts sit and about which points they turn. */
export const ARM_WIDTH = moderateScale(84);
export const ARM_HEIGHT = moderateScale(84);
/** From the figure's middle to the middle of an arm's box. */
export const ARM_OFFSET = moderateScale(48);
/** The shoulder, from the side and the top of the arm's box that are nearer to the body. */
export const ARM_X_OFFSET = moderateScale(22);
export const ARM_Y_OFFSET = moderateScale(20);

export const HAND_WIDTH = moderateScale(38.36);
export const HAND_HEIGHT = moderateScale(38.75);
/** The wrist, from the right and the top of the hand's box. */
export const HAND_X_OFFSET = moderateScale(11.36);
export const HAND_Y_OFFSET = moderateScale(9.63);

/** The neck, below the middle of the head's box. */
export const HEAD_Y = moderateScale(138) / 2 - moderateScale(20);
/** From the head's top to the body's top. */
export const BODY_HEIGHT = moderateScale(126);
/** The hip, below the middle of head and body together. */
export const CORE_Y = moderateScale(206) / 2 - moderateScale(6);
