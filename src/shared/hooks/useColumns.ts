import { useWindowDimensions } from 'react-native';
import { moderateScale } from '../scaling';

/** How many tiles stand side by side: fewer where each would get less than this part of the window's width. */
export function useColumns(most: number, narrowest: number): number {
  const { width } = useWindowDimensions();
  return Math.max(1, Math.min(most, Math.floor(width / moderateScale(narrowest))));
}
