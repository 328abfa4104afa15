/*
 * Shows a centred green text that can be pressed.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { GREEN } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

/** A link for a choice of less weight than the green button. */
export function TextLink({
  text,
  onPress,
  style,
}: {
  text: string;
  onPress: () => void;
  /**
   * Goes to the text, not to the area that takes the press, and is applied last, so it can replace
   * the colour or the font.
   */
  style?: StyleProp<TextStyle>;
}) {
  return (
    <SoundTouchable onPress={onPress}>
      <Text style={[styles.text, style]}>{text}</Text>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  text: { ...textObject('bold', 'regular', 'header'), color: GREEN, textAlign: 'center' },
});
