import { Dimensions } from 'react-native';

import { SHORT_SIDE } from '#contract/stage';
import type { Size } from './screenSize';

/** The app may fill only a frame of the page: the monitor's size says nothing about it. */
export const getScreenSize = (): Size => Dimensions.get('window');

/** The frame in which the app starts may be larger or smaller than the device for which the app makes its sizes. */
export function getShortSide(): number {
  const { width, height } = Dimensions.get('window');
  return Number(window.frameElement?.getAttribute(SHORT_SIDE)) || Math.min(width, height);
}
