import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';

const LENGTH = 1300;
/** Neighbours jump one after the other. */
const GAP = 90;

/** The view ducks, jumps, lands softly and hops once more. */
const MOMENTS = [0, 0.1, 0.28, 0.46, 0.54, 0.64, 0.76, 0.88, 0.94, 1];
const HEIGHTS = [0, 0, -22, 0, 0, 0, -10, 0, 0, 0].map(height => moderateScale(height));
const WIDTHS = [1, 1.07, 0.96, 1, 1.08, 1, 0.98, 1, 1.03, 1];
const TILTS = [0, 0, -5, 0, 0, 0, 4, 0, 0, 0];

/** The style of a view that jumps for joy as soon as `isGlad` is true. */
export function useJoy(isGlad: boolean, place = 0) {
  const time = useSharedValue(0);
  useEffect(() => {
    if (!isGlad) return;
    time.set(withDelay(place * GAP, withTiming(1, { duration: LENGTH, easing: Easing.linear })));
    return () => {
      cancelAnimation(time);
      time.set(0);
    };
  }, [isGlad, place, time]);

  return useAnimatedStyle(() => {
    const width = interpolate(time.get(), MOMENTS, WIDTHS);
    return {
      transform: [
        { translateY: interpolate(time.get(), MOMENTS, HEIGHTS) },
        { rotate: `${interpolate(time.get(), MOMENTS, TILTS)}deg` },
        { scaleX: width },
        // What grows wider gets lower.
        { scaleY: 2 - width },
      ],
    };
  });
}
