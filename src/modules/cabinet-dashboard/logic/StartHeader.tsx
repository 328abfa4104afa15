/*
 * Draws the title box that opens the track, with a picture as its slanting right end. The picture
 * hangs outside the box, so the room the header needs is wider than the box itself, and
 * START_HEADER_WIDTH tells the track how much to keep free. Either of two sale experiments
 * switches border and picture together.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { useExperiment } from '#/core/store/selectors';
import { roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

/**
 * The exported width adds 78 to this: 60 for the corner and 18 as a gap before the first card.
 */
const BOX_WIDTH = roomScale(180);
const CORNER_WIDTH = roomScale(60);
/** The width of the box with its corner, and of the space before the first card. */
export const START_HEADER_WIDTH = BOX_WIDTH + roomScale(78);

/** The box at the beginning of the track, in front of the first lesson. */
export function StartHeader() {
  const { t } = useTranslation();
  const isHalloween = useExperiment('halloweenSale');
  const isNewYear = useExperiment('newYearSale2023');
  const isSeason = Boolean(isHalloween || isNewYear);
  return (
    <View style={[styles.box, isSeason && styles.seasonalBox]}>
      <Text style={styles.title}>{t('course:dashboardV3.header.title')}</Text>
      <Text style={styles.subtitle}>{t('course:dashboardV3.header.subtitle')}</Text>
      <ZImage
        source={
          isSeason
            ? require('../images/header-corner-halloween@opt.png')
            : require('../images/header-corner-white-opacity@opt.png')
        }
        style={styles.corner}
      />
    </View>
  );
}

/**
 * The box has no right border because the corner picture continues it there. Absolute children are
 * placed inside the border, so the corner needs top -2 to line up with the outer edge.
 */
const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    width: BOX_WIDTH,
    height: roomScale(174),
    paddingLeft: roomScale(SPACING.medium),
    borderWidth: 2,
    borderRightWidth: 0,
    borderColor: 'rgba(255,255,255,0.3)',
    borderTopLeftRadius: roomScale(24),
    borderBottomLeftRadius: roomScale(24),
  },
  seasonalBox: { borderColor: '#fff' },
  title: { ...textObject('black', 'large', 'header'), color: 'white' },
  subtitle: { ...textObject('bold', 'regular', 'text'), color: 'white' },
  corner: { position: 'absolute', top: -2, right: -CORNER_WIDTH, width: CORNER_WIDTH, height: roomScale(174) },
});
