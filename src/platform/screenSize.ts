import { Dimensions } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** The whole display, system bars included. */
export const getScreenSize = (): Size => Dimensions.get('screen');
