import { type ReactNode, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { moderateScale, SPACING } from './scaling';

/** How far a card's close icon may reach over the card's edge. */
const OVERHANG = moderateScale(SPACING.medium);

/**
 * Makes a card smaller if the window is too narrow for it, as on a tablet that stays upright though the app asks for
 * landscape.
 */
export function FitView({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(0);
  // A page that fills the window has no edge for an icon to reach over.
  const overhang = width === window.width ? 0 : OVERHANG;
  const scale = window.width / (width + 2 * overhang);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={scale < 1 && { transform: [{ scale }] }}
    >
      {children}
    </View>
  );
}
