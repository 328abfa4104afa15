import type { StyleProp, ViewStyle } from 'react-native';

/** Celebrates a right answer. */
export function Confetti(_props: { style?: StyleProp<ViewStyle> }) {
  return null;
}
