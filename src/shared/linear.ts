import { Easing, withTiming } from 'react-native-reanimated';

/** An even move of a value. `onEnd` runs where the animation is drawn: it has to be a worklet. */
export const linear = (value: number, duration: number, onEnd?: (finished?: boolean) => void) =>
  withTiming(value, { duration, easing: Easing.linear }, onEnd);
