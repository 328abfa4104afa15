/*
 * Lets three letters z fade in one by one, each larger, higher and further left than the one
 * before. They share a single clock, `time`, and each `Letter` takes its own third of it, which
 * keeps them in step without separate timers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useEndlessTurn } from '#/shared/hooks/useEndlessTurn';
import { moderateScale } from '#/shared/scaling';
import { FONTS } from '#/shared/typography';

/**
 * The sizes also serve as React keys, so they must differ.
 */
const LETTERS = [
  { size: 30, bottom: 0, left: 0 },
  { size: 50, bottom: 24, left: -18 },
  { size: 70, bottom: 60, left: -42 },
];

/** Three letters that rise from a sleeping pet, one after the other. */
export function SleepMarks({ style }: { style?: StyleProp<ViewStyle> }) {
  const time = useEndlessTurn(1600);

  return (
    <View testID="sleep-marks" aria-hidden pointerEvents="none" style={[styles.marks, style]}>
      {LETTERS.map((_, index) => (
        <Letter key={LETTERS[index].size} index={index} time={time} />
      ))}
    </View>
  );
}

function Letter({ index, time }: { index: number; time: SharedValue<number> }) {
  const { size, bottom, left } = LETTERS[index];
  // At a time of 0.5 the scaled value is 1.5: the first letter has reached 0.6, the second is
  // halfway at 0.3 and the third is still at 0. Clamping keeps a letter visible after its own
  // third.
  const appearing = useAnimatedStyle(() => ({
    opacity: interpolate(time.get() * LETTERS.length, [index, index + 1], [0, 0.6], 'clamp'),
  }));
  // The line height doesn't go below 41, so the letter of size 30 gets 41 and the larger ones
  // their own size.
  const place = {
    fontFamily: FONTS().black,
    fontSize: moderateScale(size),
    lineHeight: moderateScale(Math.max(size, 41)),
    bottom: moderateScale(bottom),
    left: moderateScale(left),
  };
  return <Animated.Text style={[styles.letter, place, appearing]}>z</Animated.Text>;
}

const styles = StyleSheet.create({
  marks: { position: 'absolute', zIndex: 100 },
  letter: { position: 'absolute', color: 'white' },
});
