import type { ViewStyle } from 'react-native';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import {
  type AnimatedStyle,
  cancelAnimation,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { isWorkletFunction } from 'react-native-worklets';

/** How far a thing is from its resting place. */
export interface Offset {
  x: number;
  y: number;
}

export interface Drag extends Offset {
  /** The finger in the window. */
  fingerX: number;
  fingerY: number;
}

/** The functions are worklets: they run off the script thread and begin with `'worklet';`. */
interface DragOptions {
  /** The finger is down; it may not move at all. */
  onStart?: (drag: Drag) => void;
  onMove?: (drag: Drag) => void;
  /**
   * Called at the end of every drag, also of an interrupted one. The thing then moves to the offset that this returns,
   * or without one back to its resting place. It stays where it is if this returns `drag` itself.
   */
  onDrop: (drag: Drag) => Offset | undefined;
  /** The thing's offset, if other code moves the thing, too. */
  x?: SharedValue<number>;
  y?: SharedValue<number>;
  isEnabled?: boolean;
}

interface Draggable {
  gesture: PanGesture;
  style: AnimatedStyle<ViewStyle>;
  x: SharedValue<number>;
  y: SharedValue<number>;
  isHeld: SharedValue<boolean>;
}

/** A thing that one finger drags about. What a drop means is the caller's business. */
export function useDrag({ onStart, onMove, onDrop, isEnabled = true, ...offsets }: DragOptions): Draggable {
  const ownX = useSharedValue(0);
  const ownY = useSharedValue(0);
  const { x = ownX, y = ownY } = offsets;
  const isHeld = useSharedValue(false);
  for (const react of [onStart, onMove, onDrop]) {
    // A browser would run any function, but a phone would crash during the drag.
    if (react && !isWorkletFunction(react)) throw new Error("A function for useDrag doesn't begin with 'worklet'");
  }

  const gesture = Gesture.Pan()
    .enabled(isEnabled)
    .maxPointers(1)
    .minDistance(0)
    .onBegin(({ absoluteX, absoluteY }) => {
      // A thing that is still moving stops under the finger.
      cancelAnimation(x);
      cancelAnimation(y);
      isHeld.set(true);
      onStart?.({ x: x.get(), y: y.get(), fingerX: absoluteX, fingerY: absoluteY });
    })
    .onChange(({ changeX, changeY, absoluteX, absoluteY }) => {
      x.set(x.get() + changeX);
      y.set(y.get() + changeY);
      onMove?.({ x: x.get(), y: y.get(), fingerX: absoluteX, fingerY: absoluteY });
    })
    .onFinalize(({ absoluteX, absoluteY }) => {
      if (!isHeld.get()) return;
      isHeld.set(false);
      const drag = { x: x.get(), y: y.get(), fingerX: absoluteX, fingerY: absoluteY };
      const place = onDrop(drag);
      if (place === drag) return;
      x.set(withSpring(place?.x ?? 0));
      y.set(withSpring(place?.y ?? 0));
    });

  const style = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { translateY: y.get() }] }));
  return { gesture, style, x, y, isHeld };
}
