import { useWindowDimensions } from 'react-native';
import { moderateScale } from '#/shared/scaling';

/** The size of the picker and the piano together, in units of the layout. */
const SCREEN = { width: 640, height: 364 };

/** Points of a layout unit: an instrument gets smaller where the window hasn't room for all its keys. */
export function useUnit(): number {
  const { width, height } = useWindowDimensions();
  return Math.min(moderateScale(1), width / SCREEN.width, height / SCREEN.height);
}
