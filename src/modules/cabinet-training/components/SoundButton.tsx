import type { StyleProp, ViewStyle } from 'react-native';

/** Reads the problem aloud. */
export function SoundButton(_props: { style?: StyleProp<ViewStyle> }) {
  return null;
}
