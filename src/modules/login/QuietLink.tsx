/*
 * Draws bold, centred green text inside a touchable. The touchable's props pass through, but the
 * style is set here, after the spread, and the types leave out `style` and `children`.
 */
import { StyleSheet } from 'react-native';
import { GREEN } from '#/shared/colors';
import { SoundTouchable, type SoundTouchableProps } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

/** A link for what a page offers besides its main action. */
export function QuietLink({ text, ...props }: Omit<SoundTouchableProps, 'children' | 'style'> & { text: string }) {
  return (
    <SoundTouchable {...props} style={styles.link}>
      <Text style={styles.text}>{text}</Text>
    </SoundTouchable>
  );
}

/**
 * The padding belongs to the touchable, so it widens the area that takes a press and not just the
 * gap around the words.
 */
const styles = StyleSheet.create({
  link: { marginTop: moderateScale(SPACING.tiny), padding: moderateScale(SPACING.small) },
  text: { ...textObject('bold', 'regular', 'header'), color: GREEN, textAlign: 'center' },
});
