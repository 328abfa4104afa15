import { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Dims the body of the dashboard while a reward flies over it. */
export interface TopicBodyHandle {
  hide(): void;
  show(): void;
}

const DIMMED = 0.2;

export function useFade() {
  const dim = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(dim.get(), [0, 1], [1, DIMMED]) }));
  const run = (value: number, duration: number) => dim.set(withTiming(value, { duration, easing: Easing.linear }));
  return { fade, hide: () => run(1, 300), show: () => run(0, 500) };
}
