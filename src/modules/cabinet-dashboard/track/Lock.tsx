import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut, ZoomOut } from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

const UNLOCKING = 200;

/** Only a card that opens before the child's eyes has to lose its lock gracefully; the others are cheaper to draw. */
export function Lock({ canOpen = true }: { canOpen?: boolean }) {
  const lock = <ZImage source={require('../images/lock-54@opt.png')} style={styles.lock} />;
  if (!canOpen) return <View style={[styles.veil, styles.place]}>{lock}</View>;
  return (
    <>
      <Animated.View exiting={FadeOut.duration(UNLOCKING)} style={styles.veil} />
      <Animated.View exiting={ZoomOut.duration(UNLOCKING)} style={styles.place}>
        {lock}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  place: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  lock: { width: moderateScale(54), height: moderateScale(54) },
});
