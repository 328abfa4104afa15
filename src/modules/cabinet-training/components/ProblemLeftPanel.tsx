import { useNavigation } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { Text } from '#/shared/Text';
import { SoundButton } from './SoundButton';

/** The way out, the hint and the voice. */
export function ProblemLeftPanel({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  return (
    <View style={[{ width: 96, justifyContent: 'space-between' }, style]}>
      <SoundTouchable accessibilityLabel="Close" onPress={navigation.goBack}>
        <Text>x</Text>
      </SoundTouchable>
      <SoundButton />
    </View>
  );
}
