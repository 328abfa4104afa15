/*
 * Shows the current interface language in a field that opens a list of the available locales. A
 * press on a locale closes the list, hands the choice to LanguageService and then tells the parent
 * through onLocaleChanged. Only the open state is kept here; the shown language is read from i18n
 * on each render.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { TEXT } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { AVAILABLE_LOCALES, type Locale } from '#/translations/locales';

interface Props extends ViewProps {
  /**
   * Runs once setLocale has resolved, so the parent can rely on the change being done. It also
   * runs when the current locale is chosen again, but not when setLocale rejects.
   */
  onLocaleChanged: () => void;
}

/** Lets administrators change the language of texts and content at once. */
export function LocaleSwitcher({ onLocaleChanged, style, ...props }: Props) {
  const { i18n } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const choose = async (locale: Locale) => {
    // Closed before the wait, so that the list does not stay open for a second choice while the
    // language changes.
    setIsOpen(false);
    await LanguageService.setLocale(locale);
    onLocaleChanged();
  };
  return (
    <View {...props} style={[styles.frame, style]}>
      <SoundTouchable
        accessibilityLabel="Language"
        aria-expanded={isOpen}
        style={styles.field}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={styles.text}>{i18n.language}</Text>
        <ZImage source={require('../images/select-icon@opt.png')} style={styles.chevron} />
      </SoundTouchable>
      {isOpen && (
        <ScrollView style={styles.list}>
          {AVAILABLE_LOCALES.map(locale => (
            <SoundTouchable key={locale} style={styles.field} onPress={() => choose(locale)}>
              <Text style={styles.text}>{locale}</Text>
            </SoundTouchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The frame's zIndex lifts the open list above neighbours that it overlaps. At 220 against 36 per
 * row, about six locales show before the list has to scroll.
 */
const styles = StyleSheet.create({
  frame: {
    zIndex: 100,
    padding: 1,
    paddingBottom: moderateScale(SPACING.xtiny),
    borderRadius: moderateScale(6),
    backgroundColor: '#DEDEDE',
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: moderateScale(36),
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(4),
    backgroundColor: 'white',
  },
  text: { ...textObject('regular', 'regular', 'header'), color: TEXT },
  chevron: { width: moderateScale(20), height: moderateScale(20) },
  list: { maxHeight: moderateScale(220) },
});
