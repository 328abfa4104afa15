import { Dimensions } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** The whole display, system bars included. */
export const getScreenSize = (): Size => Dimensions.get('screen');

/** The short side of the device for which the app makes its sizes. */
export function getShortSide(): number {
  const { width, height } = Dimensions.get('window');
  return Math.min(width, height);
}
