import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/**
 * Handlers of a control that acts as soon as the finger touches down. Screen readers only report the whole press: then
 * it acts as well.
 */
export function usePressDown(action: (event: GestureResponderEvent) => void) {
  const isDone = useRef(false);
  return {
    // Browsers would first wait whether the finger wants to scroll.
    delayPressIn: 0,
    onPressIn: (event: GestureResponderEvent) => {
      isDone.current = true;
      action(event);
    },
    onPress: (event: GestureResponderEvent) => {
      if (!isDone.current) action(event);
      isDone.current = false;
    },
  };
}
