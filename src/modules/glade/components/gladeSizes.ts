import type { SharedValue } from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';

export const CARD_WIDTH = moderateScale(62);
export const CARD_HEIGHT = moderateScale(66);

export const SKY = '#B6E8F1';

export const getRandom = (min: number, max: number): number => min + Math.random() * (max - min);

/** How a glade lies on the screen, and the shared values that its items change. */
export interface Stage {
  /** Points to a unit of the glade. */
  unit: number;
  width: number;
  screenWidth: number;
  /** How far the glade is moved, from `screenWidth - width` to 0. */
  offset: SharedValue<number>;
  /** A finger holds an item, so that the glade doesn't follow the finger. */
  isItemHeld: SharedValue<boolean>;
  /** From 0 to 1 while something is held over the bin. */
  binState: SharedValue<number>;
  /** A finger above and to the right of this point is over the bin. */
  binCorner: { x: number; y: number };
}
