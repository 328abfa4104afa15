import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ApplyButton } from './ApplyButton';

/** Holds the button that sends the answer. */
export function ProblemRightPanel({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[{ width: 96, justifyContent: 'flex-end' }, style]}>
      <ApplyButton />
    </View>
  );
}
