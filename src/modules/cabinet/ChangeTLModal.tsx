import { useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentGateTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { APP_DISTRIBUTION_REGION, APP_TYPE } from '#/core/navigation/links';
import { openAddress } from '#/platform/openAddress';
import { INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useAppLinks } from '#/shell/useAppLinks';
import { useModalData } from '#/shell/useModalData';
import { AnimatedCardFrame, useCardFrame } from './AnimatedCardFrame';
import { CardButton } from './CardButton';
import { SOFT_INK } from './colors';

/** Says that puzzles for older children are in our other app, and lets a parent open it. */
export function ChangeTLModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'ChangeTLModal'>();
  const { googlePlayLink, appStoreLink, deepLink } = useAppLinks(APP_TYPE.ADULTS, APP_DISTRIBUTION_REGION.WORLD);
  const isPressed = useRef(false);
  const report = (event: string) => Analytics.reportEvent(event, { trigger }, ['appsFlyer']);
  const frame = useCardFrame(() => report('change_app_popup_showed'));

  const goOn = () => {
    if (isPressed.current) return;
    isPressed.current = true;
    frame.current?.runCloseAnimation();
    report('change_app_pressed');
    const address = deepLink || (Platform.OS === 'android' ? googlePlayLink : appStoreLink);
    ModalService.tryToActivateModal('ParentGateModal', {
      type: 'horizontal',
      trigger: ParentGateTriggers.CHANGE_TL_MODAL,
      onSuccess: () => {
        openAddress(address).catch(() => {
          // Nothing on this device opens the address. The family stays in this app.
        });
      },
    });
  };

  const picture = {
    color: '#D1F5F5',
    content: <ZImage source={require('./images/change-tl-image@opt.png')} style={styles.picture} />,
  };
  return (
    <AnimatedCardFrame ref={frame} onClose={onClose} height={270} picture={picture}>
      <View style={styles.column}>
        <Text role="heading" style={[textObject('bold', 'big', 'header'), styles.title]}>
          {t('course:ChangeTLModal.title')}
        </Text>
        <Text style={[textObject('regular', 'small', 'text'), styles.subtitle]}>
          {t('course:ChangeTLModal.subtitle')}
        </Text>
        <CardButton isWide text={t('course:ChangeTLModal.buttonText')} onPress={goOn} />
      </View>
    </AnimatedCardFrame>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(186), height: moderateScale(229) },
  column: { alignSelf: 'stretch', gap: moderateScale(SPACING.small), paddingHorizontal: moderateScale(SPACING.medium) },
  title: { color: INK, textAlign: 'center' },
  subtitle: { color: SOFT_INK, textAlign: 'center' },
});
