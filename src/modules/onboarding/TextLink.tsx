import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

/** A quiet way beside the green button. */
export function TextLink({
  text,
  onPress,
  style,
}: {
  text: string;
  onPress: () => void;
  style?: StyleProp<TextStyle>;
}) {
  return (
    <SoundTouchable hitSlop={moderateScale(SPACING.small)} onPress={onPress}>
      <Text style={[styles.text, style]}>{text}</Text>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  text: { ...textObject('bold', 'regular', 'header'), color: '#429A59', textAlign: 'center' },
});
