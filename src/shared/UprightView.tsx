import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { moderateScale } from './scaling';

/** What upright screens are laid out for. */
const LEAST = { width: moderateScale(380), height: moderateScale(660) };

/**
 * Room for upright screens. Phones and tablets turn for them; a computer's window lies on its side whatever the app
 * asks, so there they stand in its middle, as large as they fit whole.
 */
export function UprightView({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const height = Math.max(window.height, LEAST.height);
  // Out of the flow: a browser would scroll to what only reaches over the edge before it is made smaller.
  const middle = {
    width: LEAST.width,
    height,
    left: (window.width - LEAST.width) / 2,
    top: (window.height - height) / 2,
    transform: [{ scale: window.height / height }],
  };
  return (
    <View style={styles.window}>
      <View style={[styles.page, window.width > window.height ? middle : styles.whole]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', backgroundColor: '#ECE7FD' },
  page: { position: 'absolute', backgroundColor: 'white' },
  whole: { inset: 0 },
});
