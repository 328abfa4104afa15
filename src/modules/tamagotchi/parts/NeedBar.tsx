/*
 * Shows a need of the open pet as a coloured bar in the upper right corner. The value comes from
 * the pet's stats; its colour changes at once, while the width glides there in 200 ms.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { FULL, type Need } from '../needs';
import { usePetWords } from '../petWords';
import { useOpenPet } from '../useOpenPet';

/**
 * Green from 67, yellow from 34 to 66, red up to 33.
 */
const getColor = (value: number) => {
  if (value > 66) return '#49D457';
  return value > 33 ? '#F8CA27' : '#FF5050';
};

/** How far the room's need is filled. */
export function NeedBar({ need }: { need: Need }) {
  const { right } = useSafeArea();
  const say = usePetWords();
  // Without an open pet, or with a need that is null, the bar stands at 0.
  const value = useOpenPet().stats?.[need] ?? 0;
  // Starts at the current value, so the bar doesn't fill up from 0 when a room opens.
  const width = useSharedValue(value);
  useEffect(() => {
    width.set(withTiming(value, { duration: 200, easing: Easing.linear }));
  }, [value, width]);
  const filling = useAnimatedStyle(() => ({ width: `${width.get()}%` }));

  return (
    <View
      role="progressbar"
      accessibilityLabel={say(need)}
      aria-valuenow={value}
      aria-valuemin={0}
      aria-valuemax={FULL}
      style={[styles.bar, { right: right + moderateScale(15) }]}
    >
      <Animated.View style={[styles.fill, { backgroundColor: getColor(value) }, filling]} />
    </View>
  );
}

/**
 * The fill's minimum width equals its height, so even at 0 a round dot remains. The bar's 18
 * points less 3 of padding on either side leave the 12 for the fill.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: moderateScale(15),
    zIndex: 2,
    width: moderateScale(141),
    height: moderateScale(18),
    padding: moderateScale(3),
    borderRadius: moderateScale(9),
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  fill: { height: moderateScale(12), minWidth: moderateScale(12), borderRadius: moderateScale(6) },
});
