import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';

const SOUNDS = { sticker: require('../assets/sounds/11_sticker@opt.mp3') };
/** The list brings the page to the middle first. */
const WAIT = 500;

const linear = (value: number, duration: number, onEnd?: (finished?: boolean) => void) =>
  withTiming(value, { duration, easing: Easing.linear }, onEnd);

/** A new page comes down large into its place, and stars fly out from below it. */
export function PageReveal({ children, onEnd }: { children: ReactNode; onEnd: () => void }) {
  const { registerSounds, playSound } = useComponentSound(SOUNDS);
  /** 1 it lies in its place, 4 the stars are gone. */
  const progress = useSharedValue(0);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    registerSounds();
    const land = () => playSound('sticker');
    const finish = () => end();
    const landing = linear(1, 300, finished => {
      'worklet';
      if (finished) scheduleOnRN(land);
    });
    const last = linear(4, 200, finished => {
      'worklet';
      if (finished) scheduleOnRN(finish);
    });
    progress.set(withSequence(withDelay(WAIT, landing), linear(2, 200), linear(3, 200), last));
    return () => cancelAnimation(progress);
  }, [progress, registerSounds, playSound]);

  const page = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 1], [0, 1], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(progress.get(), [0, 1, 2, 3], [2.4, 0.9, 1.1, 1], Extrapolation.CLAMP) }],
  }));
  const stars = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [1, 1.01, 4], [0, 1, 0], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(progress.get(), [1, 4], [0, 1.6], Extrapolation.CLAMP) }],
  }));
  return (
    <View style={styles.layer}>
      <AnimatedZImage source={require('../../../images/sticker/stars@opt.png')} style={[styles.stars, stars]} />
      <Animated.View style={page}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  stars: { position: 'absolute', width: moderateScale(360), height: moderateScale(360) },
});
