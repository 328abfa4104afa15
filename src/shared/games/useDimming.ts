import { useEffect } from 'react';
import { cancelAnimation, type SharedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Lets a view fade away and come back; what happens in between isn't seen. */
export function useDimming(): { opacity: SharedValue<number>; dim: (between: () => void) => void } {
  const opacity = useSharedValue(1);
  // Who has left needs no next step.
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
