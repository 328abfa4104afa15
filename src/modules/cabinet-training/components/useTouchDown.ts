import { useRef } from 'react';

/** Handlers that act as soon as the finger comes down. Screen readers tell only of whole presses: those count too. */
export function useTouchDown(action: () => void) {
  const isHandled = useRef(false);
  return {
    // Browsers would first wait whether the finger wants to scroll.
    delayPressIn: 0,
    onPressIn: () => {
      isHandled.current = true;
      action();
    },
    onPress: () => {
      if (!isHandled.current) action();
      isHandled.current = false;
    },
  };
}
