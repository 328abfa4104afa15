import { Dimensions } from 'react-native';

import type { Size } from './screenSize';

/** The app may fill only a frame of the page: the monitor's size says nothing about it. */
export const getScreenSize = (): Size => Dimensions.get('window');
