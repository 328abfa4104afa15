import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** A value that goes from 0 to 1 and back while `isRunning`, and otherwise stays at 0. */
export function usePulse(duration: number, isRunning = true, delay = 0): SharedValue<number> {
  const pulse = useSharedValue(0);
  useEffect(() => {
    pulse.set(0);
    if (!isRunning) return;
    pulse.set(withDelay(delay, withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1, true)));
    return () => cancelAnimation(pulse);
  }, [pulse, duration, isRunning, delay]);
  return pulse;
}
