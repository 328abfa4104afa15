import {
  type DerivedValue,
  Easing,
  interpolate,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale, SPACING } from './scaling';

const { regular, medium, large } = SPACING;

/** How far the view is off its place, at equal steps of the way. */
const PATH = [0, regular, -medium, large, -medium, regular, 0].map(offset => moderateScale(offset));
const STEPS = PATH.map((_, step) => step / (PATH.length - 1));
const SHAKING = { duration: 1000, easing: Easing.linear };

/** A kind "not this one": the view moves from side to side; a new mistake begins anew. */
export function useShake(): { offset: DerivedValue<number>; shake: () => void } {
  const progress = useSharedValue(0);
  const offset = useDerivedValue(() => interpolate(progress.get(), STEPS, PATH));
  const shake = () => {
    progress.set(0);
    progress.set(withTiming(1, SHAKING));
  };
  return { offset, shake };
}
