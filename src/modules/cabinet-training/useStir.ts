import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  interpolate,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Milliseconds that the child may think before the cards sway. */
const PATIENCE = 7000;
const LENGTH = 1300;
/** Neighbours stir one after the other. */
const GAP = 110;

const MOMENTS = [0, 0.25, 0.5, 0.75, 1];
const DEGREES = [0, -2, 1.5, -1, 0];

/** The tilt, in degrees, of something to choose from: it sways a little while nothing is chosen. */
export function useStir(isWaiting: boolean, place: number) {
  const sway = useSharedValue(0);
  useEffect(() => {
    if (!isWaiting) return;
    const once = withDelay(PATIENCE, withTiming(1, { duration: LENGTH, easing: Easing.linear }));
    sway.set(withDelay(place * GAP, withRepeat(once, -1)));
    return () => {
      cancelAnimation(sway);
      sway.set(0);
    };
  }, [isWaiting, place, sway]);

  return useDerivedValue(() => interpolate(sway.get(), MOMENTS, DEGREES));
}
