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
  const { width, height } = useWindowDimensions();
  const isLying = width > height;
  const scale = Math.min(1, height / LEAST.height);
  return (
    <View style={styles.window}>
      <View
        style={
          isLying
            ? { width: LEAST.width, height: Math.max(height, LEAST.height), transform: [{ scale }] }
            : styles.whole
        }
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: 'white' },
  whole: { width: '100%', height: '100%' },
});
