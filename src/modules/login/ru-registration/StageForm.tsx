/*
 * Lays out a title, a subtitle and whatever the stage puts below them, in a column that scrolls
 * when it doesn't fit. The stages of the registration share it, so a change here moves them all.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

interface Props {
  title: string;
  subtitle: string;
  children: ReactNode;
}

/** Centred while there is room; on low screens it scrolls. */
export function StageForm({ title, subtitle, children }: Props) {
  // With `handled`, a press on a button works at once while the keyboard is open, instead of just
  // closing the keyboard.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      alwaysBounceVertical={false}
      style={styles.place}
      contentContainerStyle={styles.content}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
      {children}
    </ScrollView>
  );
}

/**
 * `flexGrow` makes the content at least as high as the view, which gives `justifyContent` room to
 * centre in; taller content grows past it and scrolls.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: moderateScale(400),
    paddingVertical: moderateScale(SPACING.small),
    paddingHorizontal: moderateScale(SPACING.medium),
  },
  title: { ...textObject('bold', 'medium', 'header'), color: TEXT, textAlign: 'center' },
  subtitle: {
    ...textObject('regular', 'small', 'text'),
    marginTop: moderateScale(SPACING.tiny),
    color: '#6B7486',
    textAlign: 'center',
  },
});
