import { type SharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface Spring {
  value: SharedValue<number>;
  toValue: number;
  config: { stiffness: number; damping: number; mass: number };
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
    value.set(
      withSpring(toValue, config, isFinished => {
        'worklet';
        if (isFinished) scheduleOnRN(countDown);
      }),
    );
  }
}
