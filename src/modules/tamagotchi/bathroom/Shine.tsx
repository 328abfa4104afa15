/*
 * Draws three sparkles round a washed pet for as long as it is mounted. One shared clock runs from
 * 0 to 4, and each sparkle reads its own size and angle off it, so they stay in step.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PICTURES } from '../petPack';

interface Sparkle {
  place: ViewStyle;
  sizes: number[];
  angles: number[];
}

/**
 * The four sizes and angles belong to the clock values 0, 1, 2 and 3. The second size is also the
 * React key, so it has to differ between sparkles.
 */
const SPARKLES: Sparkle[] = [
  { place: { bottom: 4, left: 7 }, sizes: [0.16, 1, 1, 0.66], angles: [0, -14, -10, -14] },
  { place: { bottom: 23, right: 7 }, sizes: [0.16, 0.58, 1, 1], angles: [0, 16, 8, 16] },
  { place: { top: 4, right: 45 }, sizes: [0.16, 0.33, 0.75, 0.75], angles: [0, 10, -10, 10] },
];

/** A clean pet sparkles. */
export function Shine() {
  const time = useSharedValue(0);
  useEffect(() => {
    // One unit of the clock is 425 ms. The jump from 4 back to 0 can't be seen, as the opacity is
    // 0 at both ends.
    time.set(withRepeat(withDelay(400, withTiming(4, { duration: 1700, easing: Easing.linear })), -1));
    return () => cancelAnimation(time);
  }, [time]);
  return (
    <View testID="shine" aria-hidden pointerEvents="none" style={styles.shine}>
      {SPARKLES.map(sparkle => (
        <SparkleView key={sparkle.sizes[1]} {...sparkle} time={time} />
      ))}
    </View>
  );
}

function SparkleView({ place, sizes, angles, time }: Sparkle & { time: SharedValue<number> }) {
  // At time 0.5 the first sparkle has opacity 0.5, scale 0.58 and angle -7. After 3, 'clamp' keeps
  // the last size and angle while the sparkle fades.
  const sparkling = useAnimatedStyle(() => ({
    opacity: interpolate(time.get(), [0, 1, 3, 4], [0, 1, 1, 0]),
    transform: [
      { scale: interpolate(time.get(), [0, 1, 2, 3], sizes, 'clamp') },
      { rotate: `${interpolate(time.get(), [0, 1, 2, 3], angles, 'clamp')}deg` },
    ],
  }));
  // The places have to be plain numbers, as each is scaled here; a percentage wouldn't work.
  const scaled = Object.fromEntries(Object.entries(place).map(([edge, size]) => [edge, moderateScale(size as number)]));
  return (
    <Animated.View style={[styles.sparkle, scaled, sparkling]}>
      <ZImage source={PICTURES.shine} style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shine: {
    position: 'absolute',
    top: -moderateScale(32),
    alignSelf: 'center',
    zIndex: 1,
    width: moderateScale(196),
    height: moderateScale(112),
  },
  sparkle: { position: 'absolute' },
  picture: { width: moderateScale(24), height: moderateScale(24) },
});
