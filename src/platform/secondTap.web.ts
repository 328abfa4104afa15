import type { GestureResponderEvent } from 'react-native';

/** Browsers count the presses on one spot themselves, with a finger and with a mouse. */
export function isSecondTap({ nativeEvent }: GestureResponderEvent): boolean {
  // A press by a key may have no `nativeEvent`.
  const { detail = 0 } = (nativeEvent ?? {}) as { detail?: number };
  return detail > 1;
}
