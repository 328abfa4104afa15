import type { GestureResponderEvent } from 'react-native';

/** Browsers count the presses on one spot themselves, with a finger and with a mouse. */
export function isSecondTap({ nativeEvent }: GestureResponderEvent): boolean {
  return (nativeEvent as unknown as MouseEvent).detail > 1;
}
