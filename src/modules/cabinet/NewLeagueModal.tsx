import { StyleSheet, View } from 'react-native';
import { LeagueService } from '#/core/config/LeagueService';
import { LevelService } from '#/core/config/LevelService';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { captureException } from '#/platform/crashReports';
import { INK } from '#/shared/colors';
import { FramedModal } from '#/shared/FramedModal';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { LEAGUE_INK } from './colors';

/** Congratulates the child on a new league. It comes again until somebody has closed it. */
export function NewLeagueModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { name, imageLeague, borderColor, cardColor } = LevelService.getCurrentConfigLevel();

  const close = () => {
    LeagueService.removeFromStorage().catch(captureException);
    onClose();
  };

  return (
    <FramedModal onClose={close}>
      <View style={styles.row}>
        <ZImage source={imageLeague} style={styles.picture} resizeMode="contain" />
        <View style={styles.column}>
          <Text role="heading" style={[textObject('bold', 'large', 'header'), styles.title]}>
            {t('cabinet:NewLeagueModal.title')}
          </Text>
          <Text style={[textObject('bold', 'regular', 'text'), styles.text]}>
            {t('cabinet:NewLeagueModal.subtitle')}
          </Text>
          <View style={[styles.ring, { backgroundColor: borderColor }]}>
            <Text style={[textObject('bold', 'small', 'header'), styles.name, { backgroundColor: cardColor.trim() }]}>
              {name}
            </Text>
          </View>
          <ZButton
            kind="xhuge"
            height={moderateScale(42)}
            buttonColor="#FFE566"
            borderColor="#F2C230"
            style={styles.button}
            onPress={close}
          >
            <Text style={[textObject('bold', 'regular', 'header'), styles.label]}>
              {t('cabinet:NewLeagueModal.great')}
            </Text>
          </ZButton>
        </View>
      </View>
    </FramedModal>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.large),
    minHeight: moderateScale(260),
  },
  picture: { width: moderateScale(132), height: moderateScale(192) },
  column: { width: moderateScale(260), gap: moderateScale(SPACING.small) },
  title: { color: '#FFE566' },
  text: { color: 'white' },
  ring: {
    alignSelf: 'flex-start',
    padding: moderateScale(SPACING.xtiny),
    borderRadius: moderateScale(SPACING.regular),
  },
  name: {
    overflow: 'hidden',
    paddingVertical: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderRadius: moderateScale(SPACING.regular),
    color: LEAGUE_INK,
  },
  button: { width: '62.5%' },
  label: { color: INK, textAlign: 'center' },
});
