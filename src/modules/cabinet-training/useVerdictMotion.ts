import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import type { Problem } from '#/core/content/Problem';
import { linear } from '#/shared/linear';
import { useShake } from '#/shared/useShake';

/** A problem shakes at a mistake, and fades while the clip that rewards its solution rises over it. */
export function useVerdictMotion(problem: Problem | null) {
  const { offset, fade, shake } = useShake();
  const opacity = useSharedValue(1);
  const giveWayToClip = () => opacity.set(linear(0, 400));

  useEffect(() => {
    void problem;
    opacity.set(linear(1, 200));
  }, [problem, opacity]);

  const containerStyles = useAnimatedStyle(() => ({
    opacity: opacity.get() * fade.get(),
    transform: [{ translateX: offset.get() }],
  }));
  const reactionStyles = useAnimatedStyle(() => ({ opacity: 1 - opacity.get() }));
  return { shake, giveWayToClip, containerStyles, reactionStyles };
}
