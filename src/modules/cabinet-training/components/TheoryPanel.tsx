import type { StyleProp, ViewStyle } from 'react-native';

/** The problem's hint, over the content. */
export function TheoryPanel(_props: { style?: StyleProp<ViewStyle> }) {
  return null;
}
