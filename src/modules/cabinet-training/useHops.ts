import {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';

/** Three ever smaller hops, then a rest for the second half of the time. */
const BUTTON_EXTRAPOLATION = {
  progress: [0, 0.1, 0.2, 0.22, 0.27, 0.35, 0.4, 0.45, 0.5],
  offset: [0, 0, -8, -8, 0, -5, 0, -2, 0].map(offset => moderateScale(offset)),
};
const CYCLE = { duration: 2500, easing: Easing.inOut(Easing.ease) };
const PAUSE = 300;

/** The style of a button that hops to invite a press, from `startHopping` to `stopHopping`. */
export function useHops() {
  const animation = useSharedValue(0);
  const hop = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(animation.get(), BUTTON_EXTRAPOLATION.progress, BUTTON_EXTRAPOLATION.offset, 'clamp') },
    ],
  }));
  const stopHopping = () => {
    cancelAnimation(animation);
    animation.set(0);
  };
  const startHopping = () => {
    stopHopping();
    const cycle = withSequence(withTiming(0, { duration: 0 }), withDelay(PAUSE, withTiming(1, CYCLE)));
    animation.set(withRepeat(cycle, -1));
  };
  return { hop, startHopping, stopHopping };
}
