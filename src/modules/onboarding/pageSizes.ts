import { moderateScale, SPACING } from '#/shared/scaling';

/** What a page keeps free at its sides and, above the device's own inset, below. */
export const PAGE_SIDE = moderateScale(SPACING.medium);
export const PAGE_BOTTOM = moderateScale(SPACING.large);
