import { useWindowDimensions } from 'react-native';
import { IS_TABLET } from '#/shared/scaling';

/** Phones turn for a puzzle, but a browser's window may stay upright: then there is no room for things side by side. */
export function useIsNarrow(): boolean {
  const { width, height } = useWindowDimensions();
  return width < height && !IS_TABLET;
}
