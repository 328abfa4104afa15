import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut, ZoomOut } from 'react-native-reanimated';
import { roomScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

const UNLOCKING = 200;

/**
 * What is still to come looks pale, with a lock in the corner where the tick will be. Only a card that opens before the
 * child's eyes has to lose its lock gracefully; the others are cheaper to draw.
 */
export function Lock({ canOpen = true }: { canOpen?: boolean }) {
  const lock = <ZImage source={require('../images/lock-54@opt.png')} style={styles.lock} />;
  if (!canOpen) {
    return (
      <View style={styles.veil}>
        <View style={styles.corner}>{lock}</View>
      </View>
    );
  }
  return (
    <>
      <Animated.View exiting={FadeOut.duration(UNLOCKING)} style={styles.veil} />
      <Animated.View exiting={ZoomOut.duration(UNLOCKING)} style={styles.corner}>
        {lock}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(255, 255, 255, 0.65)' },
  corner: { position: 'absolute', right: roomScale(10), bottom: roomScale(8) },
  lock: { width: roomScale(42), height: roomScale(42) },
});
