import { Dimensions } from 'react-native';

import { getScreenSize, type Size } from '#/platform/screenSize';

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

const shortSide = ({ width, height }: Size) => Math.min(width, height);
const longSide = ({ width, height }: Size) => Math.max(width, height);

// Style tables are built once, so the scale is read once too: one screen never mixes two scales.
const startWindow = Dimensions.get('window');
const shortRatio = (shortSide(startWindow) || REFERENCE_SHORT_SIDE) / REFERENCE_SHORT_SIDE;
const longRatio = (longSide(startWindow) || REFERENCE_LONG_SIDE) / REFERENCE_LONG_SIDE;

export const scale = (size: number): number => shortRatio * size;
export const verticalScale = (size: number): number => longRatio * size;

/** A size written for the reference phone, grown by half of what this device is larger. */
export const moderateScale = (size: number, factor = 0.5): number => size + (scale(size) - size) * factor;
export const moderateVerticalScale = (size: number, factor = 0.5): number =>
  size + (verticalScale(size) - size) * factor;

/** For the few big things of a child's screen: on a tablet they fill it as they do on a phone. */
export const roomScale = (size: number): number => Math.max(moderateScale(size), scale(size));

// Width always names the long side: the child's screens lie on their side.
export let SCREEN_WIDTH = longSide(getScreenSize());
export let SCREEN_HEIGHT = shortSide(getScreenSize());
/** The width of a portrait screen. */
export let VERTICAL_SCREEN_WIDTH = SCREEN_HEIGHT;
export let WINDOW_WIDTH = longSide(startWindow);
export let WINDOW_HEIGHT = shortSide(startWindow);

// A browser's window can grow: what opens afterwards covers all of it.
Dimensions.addEventListener('change', ({ window }) => {
  SCREEN_WIDTH = longSide(getScreenSize());
  SCREEN_HEIGHT = shortSide(getScreenSize());
  VERTICAL_SCREEN_WIDTH = SCREEN_HEIGHT;
  WINDOW_WIDTH = longSide(window);
  WINDOW_HEIGHT = shortSide(window);
});
