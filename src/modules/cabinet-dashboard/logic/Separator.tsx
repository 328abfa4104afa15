/*
 * Draws the column that opens a lesson in the track: its number, a translated label and an arrow,
 * centred one below the other.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

/** Tells which lesson begins. */
export function Separator({ number }: { number: number }) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <Text style={styles.number}>{number}</Text>
      <Text style={styles.label}>{t('course:dashboardV3.lesson')}</Text>
      <ZImage source={require('../images/arrow-right-36@opt.png')} style={styles.arrow} />
    </View>
  );
}

/**
 * White is set after the spread in both text styles, so it wins over any colour that textObject
 * might bring along.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: roomScale(SPACING.tiny), paddingHorizontal: roomScale(SPACING.small) },
  number: { ...textObject('black', 'huge', 'header'), color: 'white' },
  label: { ...textObject('bold', 'regular', 'header'), color: 'white', textAlign: 'center' },
  arrow: { width: roomScale(36), height: roomScale(36) },
});
