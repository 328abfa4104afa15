/*
 * Draws the tick over a card's lower right corner and, on a fresh card, fades and swells it in
 * after a pause. One shared value, growth, runs from 0 to 1 and drives both opacity and scale. A
 * card that isn't fresh starts at 1 and stands still.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { roomScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';

const DELAY = 800;
const GROWTH = 1000;
/** Milliseconds from the child's return until the tick has grown in. */
export const SOLVED_TIME = DELAY + GROWTH;

/** The tick of a solved card; a fresh one grows in. */
export function SolvedBadge({ isFresh }: { isFresh: boolean }) {
  // Kept from the first render, so a later change of the prop neither restarts the growth nor cuts
  // it short.
  const [growsIn] = useState(isFresh);
  const growth = useSharedValue(growsIn ? 0 : 1);
  useEffect(() => {
    if (growsIn) growth.set(withDelay(DELAY, withTiming(1, { duration: GROWTH, easing: Easing.linear })));
    return () => cancelAnimation(growth);
  }, [growsIn, growth]);

  // At growth 0.1, 900 ms after the start, the tick is opaque; at 0.5, after 1300 ms, it is
  // largest. Without the clamp opacity would run on to 10.
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(growth.get(), [0, 0.1], [0, 1], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(growth.get(), [0, 0.5, 1], [1, 1.125, 1]) }],
  }));
  return (
    <AnimatedZImage
      testID="solved"
      source={require('../images/badge-advanced-complete-48@opt.png')}
      style={[styles.badge, style]}
    />
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: roomScale(6),
    bottom: roomScale(12),
    width: roomScale(48),
    height: roomScale(48),
  },
});
