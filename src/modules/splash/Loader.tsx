import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';

const TRACK_WIDTH = moderateScale(102);
const BAR_WIDTH = moderateScale(24);
const HEIGHT = moderateScale(12);
const ONE_WAY_MS = 1000;

/** A bar that slides to and fro. */
export function Loader() {
  const offset = useSharedValue(0);

  useEffect(() => {
    const timing = { duration: ONE_WAY_MS, easing: Easing.inOut(Easing.quad) };
    offset.set(withRepeat(withTiming(TRACK_WIDTH - BAR_WIDTH, timing), -1, true));
    return () => cancelAnimation(offset);
  }, [offset]);

  const barStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <View style={styles.track} role="progressbar">
      <Animated.View style={[styles.bar, barStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: TRACK_WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: '#E9E4FB',
  },
  bar: { width: BAR_WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: '#9A7CF0' },
});
