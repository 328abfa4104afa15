import { useWindowDimensions } from 'react-native';
import { moderateScale } from '../scaling';

/** How many tiles stand side by side: `most`, or fewer if a tile would get narrower than `narrowest`. */
export function useColumns(most: number, narrowest: number): number {
  const { width } = useWindowDimensions();
  return Math.max(1, Math.min(most, Math.floor(width / moderateScale(narrowest))));
}
