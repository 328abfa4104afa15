import type { StyleProp, ViewStyle } from 'react-native';

/** How full the next present is. */
export function Present(_props: { style?: StyleProp<ViewStyle> }) {
  return null;
}
