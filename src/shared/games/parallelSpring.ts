import { type SharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface Spring {
  value: SharedValue<number>;
  toValue: number;
  /** The threshold tells how still it must be to count as at rest; a larger one ends it sooner. */
  config: { stiffness: number; damping: number; mass: number; energyThreshold?: number };
}

/**
 * Several springs, one end. A spring that is cancelled or replaced never comes to its end, and so `onEnd` doesn't
 * either: a chain of steps stops with the values it moves.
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
    // A frame's time is the one at which it was due, maybe before this moment: a stiff spring would begin with a leap
    // backwards. After a pause, however short, it starts by the clock of the frames.
    value.set(withDelay(1, spring));
  }
}
