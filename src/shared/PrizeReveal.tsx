import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useComponentSound } from './games/useComponentSound';
import type { AnySource } from './getSource';
import { linear } from './linear';
import { AnimatedZImage } from './ZImage';

const SOUNDS = { landing: require('./sounds/prize@opt.mp3') };

interface Props {
  /** Milliseconds until the prize falls. */
  delay: number;
  stars: AnySource;
  /** Width and height of the stars' picture when they have flown furthest. */
  starsSize: number;
  style?: ViewStyle;
  children: ReactNode;
  onEnd: () => void;
}

/** What a child has won falls into its place and bounces, and stars burst out from under it. */
export function PrizeReveal({ delay, stars, starsSize, style, children, onEnd }: Props) {
  const { registerSounds, playSound } = useComponentSound(SOUNDS);
  /** At 1 the prize has landed, at 4 the stars are gone. */
  const progress = useSharedValue(0);
  const prepare = useEffectEvent(registerSounds);
  const land = useEffectEvent(() => playSound('landing'));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    prepare();
    const hasLanded = () => land();
    const hasEnded = () => end();
    const landing = linear(1, 300, finished => {
      'worklet';
      if (finished) scheduleOnRN(hasLanded);
    });
    const last = linear(4, 200, finished => {
      'worklet';
      if (finished) scheduleOnRN(hasEnded);
    });
    progress.set(withSequence(withDelay(delay, landing), linear(2, 200), linear(3, 200), last));
    return () => cancelAnimation(progress);
  }, [progress, delay]);

  const fall = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 1], [0, 1], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(progress.get(), [0, 1, 2, 3], [2.4, 0.9, 1.1, 1], Extrapolation.CLAMP) }],
  }));
  const burst = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [1, 1.01, 4], [0, 1, 0], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(progress.get(), [1, 4], [0.01, 1], Extrapolation.CLAMP) }],
  }));

  return (
    <View style={[styles.layer, style]}>
      <AnimatedZImage source={stars} style={[styles.stars, { width: starsSize, height: starsSize }, burst]} />
      <Animated.View style={[styles.prize, fall]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  stars: { position: 'absolute' },
  prize: { alignItems: 'center', justifyContent: 'center' },
});
