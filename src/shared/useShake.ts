import {
  type DerivedValue,
  Easing,
  interpolate,
  ReduceMotion,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale, SPACING } from './scaling';

const { regular, medium, large } = SPACING;

/** How far the view is off its place, at equal steps of the way. */
const PATH = [0, regular, -medium, large, -medium, regular, 0].map(offset => moderateScale(offset));
const STEPS = PATH.map((_, step) => step / (PATH.length - 1));
const SHAKING = { duration: 1000, easing: Easing.linear };

const PALE = 0.3;
const PALING = { duration: 300, reduceMotion: ReduceMotion.Never };

/**
 * Answers a mistake kindly: a view moves from side to side, by `offset`. On devices set to reduced motion it turns pale
 * for a moment instead, by `fade`, as a child who hears nothing must still see the answer.
 */
export function useShake(): { offset: DerivedValue<number>; fade: DerivedValue<number>; shake: () => void } {
  const isCalm = useReducedMotion();
  const progress = useSharedValue(0);
  const fade = useSharedValue(1);
  const offset = useDerivedValue(() => interpolate(progress.get(), STEPS, PATH));
  const shake = () => {
    if (isCalm) {
      fade.set(withSequence(ReduceMotion.Never, withTiming(PALE, PALING), withTiming(1, PALING)));
      return;
    }
    progress.set(0);
    progress.set(withTiming(1, SHAKING));
  };
  return { offset, fade, shake };
}
