import { moderateScale, SPACING } from '#/shared/scaling';

/** The margins of a page: at its sides, and below, where the device's own inset is added. */
export const PAGE_SIDE = moderateScale(SPACING.medium);
export const PAGE_BOTTOM = moderateScale(SPACING.large);
