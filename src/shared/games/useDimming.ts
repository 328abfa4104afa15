import { useEffect } from 'react';
import { cancelAnimation, type SharedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** `dim` lets a view fade out, calls `between` while nothing is seen of it, and lets it fade in again. */
export function useDimming(): { opacity: SharedValue<number>; dim: (between: () => void) => void } {
  const opacity = useSharedValue(1);
  // When the child leaves the screen, `between` isn't called any more.
  useEffect(() => () => cancelAnimation(opacity), [opacity]);
  const dim = (between: () => void) => {
    opacity.set(
      withTiming(0, { duration: 300 }, isOver => {
        if (!isOver) return;
        scheduleOnRN(between);
        opacity.set(withDelay(100, withTiming(1, { duration: 500 })));
      }),
    );
  };
  return { opacity, dim };
}
