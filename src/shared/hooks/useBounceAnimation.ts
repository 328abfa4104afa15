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

/** The style of a view that pops in after `delay`; both times in milliseconds. */
export function useBounceAnimation(delay: number, duration: number) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(delay, withTiming(1, { duration, easing: Easing.linear })));
    return () => cancelAnimation(progress);
  }, [delay, duration, progress]);

  return useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.6, 1], [0, 1, 1]),
    transform: [{ scale: interpolate(progress.get(), [0, 0.2, 0.4, 0.6, 0.8, 1], [0.3, 1.1, 0.9, 1.03, 0.97, 1]) }],
  }));
}
