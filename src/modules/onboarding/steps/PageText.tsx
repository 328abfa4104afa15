/*
 * Sets a centred title above an optional smaller subtitle, with a fixed margin below that
 * separates them from the answers. The title goes through SpokenTitle, the subtitle through plain
 * Text.
 */
import { StyleSheet, View } from 'react-native';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { SpokenTitle } from '../SpokenTitle';

/** The question and, smaller, what the answer is good for. */
export function PageText({ title, subtitle }: { title: string; subtitle?: string }) {
  // An empty subtitle counts as none. The box then has a single child, so its gap takes no space.
  return (
    <View style={styles.box}>
      <SpokenTitle style={styles.title}>{title}</SpokenTitle>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: moderateScale(SPACING.tiny), marginBottom: moderateScale(SPACING.regular) },
  title: { ...textObject('bold', 'medium', 'header'), color: TEXT, textAlign: 'center' },
  subtitle: { ...textObject('regular', 'small', 'text'), color: '#6B7486', textAlign: 'center' },
});
