import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentGateTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { lockOrientation } from '#/platform/orientation';
import { DEEP_GREEN, GREEN, INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImageBackground } from '#/shared/ZImage';
import { openUpdate } from '#/shell/openUpdate';

const SIDE_PADDING = Math.max(0, ...Object.values(initialWindowMetrics?.insets ?? {}));

/** Asks a grown-up to install the new version; there is no way past it. */
export function UpdateScreen() {
  const { t } = useTranslation();

  useEffect(() => {
    Analytics.logScreenView('Update');
    lockOrientation('portrait');
    Analytics.reportEvent('force_update_screen_showed');
  }, []);

  const askParent = () =>
    ModalService.tryToActivateModal('ParentGateModal', {
      type: 'vertical',
      trigger: ParentGateTriggers.FORCE_UPDATE,
      onSuccess: () => openUpdate(),
    });

  return (
    <ZImageBackground source={require('../images/update-background@opt.png')} style={styles.screen} resizeMode="cover">
      <View style={styles.column}>
        <Text style={[textObject('bold', 'big', 'header'), styles.text]}>{t('cabinet:UpdateScreen.header')}</Text>
        <Text style={[textObject('regular', 'regular', 'text'), styles.text]}>{t('cabinet:UpdateScreen.body')}</Text>
        <ZButton
          kind="xhuge"
          height={moderateScale(54)}
          buttonColor={GREEN}
          borderColor={DEEP_GREEN}
          style={styles.button}
          onPress={askParent}
        >
          <Text style={[textObject('bold', 'regular', 'header'), styles.label]}>
            {t('cabinet:UpdateScreen.update')}
          </Text>
        </ZButton>
      </View>
    </ZImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: SIDE_PADDING },
  column: {
    width: '100%',
    maxWidth: moderateScale(400),
    alignSelf: 'center',
    gap: moderateScale(SPACING.small),
    paddingTop: moderateScale(SPACING.xhuge * 1.5),
    paddingHorizontal: moderateScale(SPACING.medium),
  },
  text: { color: INK, textAlign: 'center' },
  button: { marginTop: moderateScale(SPACING.small) },
  label: { color: 'white', textAlign: 'center' },
});
