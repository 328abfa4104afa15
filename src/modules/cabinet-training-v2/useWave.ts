import { type RefObject, useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import {
  type AnimatedStyle,
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { SPACING } from '#/shared/scaling';
import { sceneScale } from './sceneScale';

const PAUSE = 5000;
const DURATION = 2000;
const HEIGHT = sceneScale(SPACING.tiny);

/**
 * While nobody plays, a wave runs through the things to choose from every few seconds, to invite the child. It's left
 * out while `isBusy` is true, as when `FingerHint` is shown.
 */
export function useWave(count: number, isIdle: boolean, isBusy?: RefObject<boolean>): SharedValue<number> {
  const wave = useSharedValue(-1);
  useEffect(() => {
    if (!isIdle) return;
    const timer = setInterval(() => {
      if (isBusy?.current) return;
      const pass = withTiming(count + 1, { duration: DURATION, easing: Easing.linear });
      wave.set(withSequence(pass, withTiming(-1, { duration: 0 })));
    }, PAUSE);
    return () => {
      clearInterval(timer);
      cancelAnimation(wave);
      wave.set(-1);
    };
  }, [count, isIdle, isBusy, wave]);
  return wave;
}

/** Lifts the thing at `index` while the wave passes below it. */
export function useWaveStyle(wave: SharedValue<number>, index: number): AnimatedStyle<ViewStyle> {
  return useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(wave.get(), [index - 1, index, index + 1], [0, -HEIGHT, 0], 'clamp') }],
  }));
}
