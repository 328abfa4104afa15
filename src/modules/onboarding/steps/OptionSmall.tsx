/*
 * Draws a bordered row with a text and, if given, a picture before it, and calls `onPress` when
 * tapped. The row keeps no selection: its one state is the highlight while a finger is down.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PALE_EDGE, TEXT } from '#/shared/colors';
import type { AnySource } from '#/shared/getSource';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface Props {
  text: string;
  onPress: () => void;
  image?: AnySource;
  textAlign?: TextStyle['textAlign'];
  style?: StyleProp<ViewStyle>;
}

/** An answer that is given with one tap. */
export function OptionSmall({ text, onPress, image, textAlign = 'left', style }: Props) {
  // Follows press-in and press-out rather than `onPress`, so the highlight also ends when the
  // finger slides away without completing a tap.
  const [isPressed, setPressed] = useState(false);
  // Later styles win. A picture raises the height from 48 to 66 before scaling, and the caller's
  // `style` comes last, so it can override even the pressed background.
  return (
    <SoundTouchable onPress={onPress} onPressIn={() => setPressed(true)} onPressOut={() => setPressed(false)}>
      <View style={[styles.row, image ? styles.withPicture : null, isPressed && styles.pressed, style]}>
        {image ? <ZImage source={image} style={styles.picture} /> : null}
        <Text style={[styles.text, { textAlign }]}>{text}</Text>
      </View>
    </SoundTouchable>
  );
}

/**
 * `flex: 1` gives the text the width left beside the picture, so centred text is centred in that
 * remainder and not in the whole row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    height: moderateScale(48),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(12),
    borderColor: PALE_EDGE,
    backgroundColor: '#FFF',
  },
  withPicture: { height: moderateScale(66) },
  pressed: { backgroundColor: '#E9F1FF' },
  picture: { width: moderateScale(30), height: moderateScale(30) },
  text: { ...textObject('bold', 'regular', 'header'), flex: 1, color: TEXT },
});
