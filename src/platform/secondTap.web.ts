import type { GestureResponderEvent } from 'react-native';

/** Browsers count the presses on one spot themselves, with a finger and with a mouse. */
export function isSecondTap({ nativeEvent }: GestureResponderEvent): boolean {
  // A key's press may come without such an event.
  const { detail = 0 } = (nativeEvent ?? {}) as { detail?: number };
  return detail > 1;
}
