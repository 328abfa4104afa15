import { type SharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface Spring {
  value: SharedValue<number>;
  toValue: number;
  /** The threshold tells how still it must be to count as at rest; a larger one ends it sooner. */
  config: { stiffness: number; damping: number; mass: number; energyThreshold?: number };
}

/**
 * Starts several springs together, and calls `onEnd` when all have come to rest. If one of them is cancelled or
 * replaced, `onEnd` isn't called: a chain of such steps then ends.
 */
export function parallelSpring(springs: readonly Spring[], onEnd?: () => void): void {
  let moving = springs.length;
  const countDown = () => {
    moving -= 1;
    if (moving === 0) onEnd?.();
  };
  for (const { value, toValue, config } of springs) {
    const spring = withSpring(toValue, config, isFinished => {
      'worklet';
      if (isFinished) scheduleOnRN(countDown);
    });
    // A delay, however short, lets the spring start by the clock of the frames. Without it the spring would start at
    // the present moment, which may lie after the time of the next frame: a stiff spring would begin with a leap
    // backwards.
    value.set(withDelay(1, spring));
  }
}
