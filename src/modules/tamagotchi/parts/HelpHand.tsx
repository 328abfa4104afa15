import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PICTURES } from '../petPack';

/** Places of the hand during a round: `at` in milliseconds, `x` and `y` in points from its resting place. */
export type HandPath = readonly { at: number; x: number; y: number }[];

interface HelpHandProps {
  points: 'left-top' | 'right' | 'bottom-right';
  path: HandPath;
  /** Milliseconds without a touch after which the hand appears. */
  wait: number;
  /** After each round the hand disappears and waits again. */
  takesBreaks?: boolean;
  /** After one touch the hand never comes back. */
  isShy?: boolean;
  style?: StyleProp<ViewStyle>;
}

const FADE = 200;
/** The number of rounds for a hand without breaks: practically endless. */
const MANY = 10_000;

/**
 * A hand that shows a child what to do, as small children can't read. Every touch makes it disappear, so that it's
 * never in the way.
 */
export function HelpHand({ points, path, wait, takesBreaks = false, isShy = false, style }: HelpHandProps) {
  const [touches, setTouches] = useState(0);
  useEffect(() => deviceEvents.subscribe('user:tap', () => setTouches(count => count + 1)), []);

  const time = useSharedValue(0);
  const round = path[path.length - 1].at;
  const isAway = isShy && touches > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: every touch starts the wait anew
  useEffect(() => {
    time.set(0);
    if (isAway) return;
    const rounds = takesBreaks ? 1 : MANY;
    const move = withDelay(wait, withTiming(round * rounds, { duration: round * rounds, easing: Easing.linear }));
    time.set(takesBreaks ? withRepeat(move, -1) : move);
    return () => cancelAnimation(time);
  }, [time, touches, isAway, wait, round, takesBreaks]);

  const moments = path.map(({ at }) => at);
  const [xs, ys] = [path.map(({ x }) => x), path.map(({ y }) => y)];
  const moving = useAnimatedStyle(() => {
    const moment = time.get() % round;
    return {
      opacity: Math.min(1, time.get() / FADE, takesBreaks ? (round - time.get()) / FADE : 1),
      transform: [{ translateX: interpolate(moment, moments, xs) }, { translateY: interpolate(moment, moments, ys) }],
    };
  });

  return (
    <Animated.View testID="help-hand" aria-hidden pointerEvents="none" style={[styles.hand, style, moving]}>
      <ZImage source={PICTURES[`finger-${points}`]} style={styles.picture} />
    </Animated.View>
  );
}

/** A path to and fro between two places, with `legs` moves of `leg` milliseconds each. */
export const swing = (from: { x: number; y: number }, to: { x: number; y: number }, leg = 1000, legs = 2): HandPath =>
  Array.from({ length: legs + 1 }, (_, i) => ({ at: i * leg, ...(i % 2 ? to : from) }));

const styles = StyleSheet.create({
  hand: { position: 'absolute', zIndex: 100 },
  picture: { width: moderateScale(150), height: moderateScale(150) },
});
