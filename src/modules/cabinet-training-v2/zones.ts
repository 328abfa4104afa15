import type Animated from 'react-native-reanimated';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

export type ZoneRef = AnimatedRef<Animated.View>;

/** The zones of a scene, and which picture each of them holds: 0 for none. */
export interface Zones {
  refs: readonly ZoneRef[];
  held: SharedValue<number[]>;
}
