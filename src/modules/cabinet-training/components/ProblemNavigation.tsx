import type { StyleProp, ViewStyle } from 'react-native';

/** Steps through the problems of a list. */
export function ProblemNavigation(_props: { style?: StyleProp<ViewStyle> }) {
  return null;
}
