import { Dimensions } from 'react-native';

import { getShortSide } from '#/platform/screenSize';

const REFERENCE_SHORT_SIDE = 360;
const REFERENCE_LONG_SIDE = 640;

/** Steps for gaps and paddings, in reference units: pass them through `moderateScale`. */
export const SPACING = {
  xtiny: 3,
  tiny: 6,
  small: 12,
  regular: 18,
  medium: 24,
  big: 30,
  large: 36,
  huge: 42,
  xhuge: 48,
} as const;

// Style tables are built once, so the scale is read once too: one screen never mixes two scales.
const { width, height } = Dimensions.get('window');
const shortSide = getShortSide();
const shortRatio = (shortSide || REFERENCE_SHORT_SIDE) / REFERENCE_SHORT_SIDE;
const longRatio = (Math.max(width, height) || REFERENCE_LONG_SIDE) / REFERENCE_LONG_SIDE;

/** Whether this is a tablet, which gets pictures with more pixels. */
export const IS_TABLET = shortSide > 600;

export const scale = (size: number): number => shortRatio * size;
export const verticalScale = (size: number): number => longRatio * size;

/** A size written for the reference phone, grown by half of what this device is larger. */
export const moderateScale = (size: number, factor = 0.5): number => size + (scale(size) - size) * factor;
export const moderateVerticalScale = (size: number, factor = 0.5): number =>
  size + (verticalScale(size) - size) * factor;

const ROOM_RATIO = Math.max((1 + shortRatio) / 2, shortRatio);

/** For the few big things of a child's screen: they take the same part of it on a tablet as on a phone. */
export const roomScale = (size: number): number => size * ROOM_RATIO;
