import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** The turning wheel of everything that loads. */
export function Spinner({ size = 24, color = '#fff', ...props }: ActivityIndicatorProps) {
  return <ActivityIndicator accessibilityRole="progressbar" size={size} color={color} {...props} />;
}
