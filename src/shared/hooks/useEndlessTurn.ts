import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** A value that runs from 0 to 1 over and over, each time in so many milliseconds. */
export function useEndlessTurn(duration: number): SharedValue<number> {
  const turn = useSharedValue(0);
  useEffect(() => {
    turn.set(0);
    turn.set(withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1));
    return () => cancelAnimation(turn);
  }, [turn, duration]);
  return turn;
}
