import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { INK } from '#/shared/colors';
import { ModalOverlay } from '#/shared/ModalOverlay';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { RateService } from '#/shell/RateService';
import { useModalData } from '#/shell/useModalData';
import { AnimatedCardFrame, useCardFrame } from './AnimatedCardFrame';
import { CardButton } from './CardButton';
import { SOFT_INK } from './colors';

/** Asks whether the family likes the app. If it does, the store asks for a rating. */
export function RateModal(props: ModalProps) {
  return Platform.OS === 'ios' ? <RateModalIos {...props} /> : <RateModalAndroid {...props} />;
}

function RateModalAndroid({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'RateModal'>();
  const isClosed = useRef(false);
  const count = RateService.tasksCompleted;

  // biome-ignore lint/correctness/useExhaustiveDependencies: shown once
  useEffect(() => {
    Analytics.reportEvent('rate_app_showed', { trigger, count });
    RateService.setHasPrompted();
  }, []);

  const close = () => {
    // A second touch must not close the notice that waits behind this one.
    if (isClosed.current) return false;
    isClosed.current = true;
    onClose();
    return true;
  };
  const like = () => {
    if (!close()) return;
    Analytics.reportEvent('rate_app_pressed', { answer: 'like', trigger, count });
    RateService.setIsItemSelected();
    RateService.rate();
  };

  return (
    <ModalOverlay onClose={() => close() && RateService.setIsCancelled()}>
      <View style={styles.card}>
        <View style={styles.picturePanel}>
          <ZImage source={require('./images/rate-modal-android@opt.png')} style={styles.picture} />
        </View>
        <View style={styles.column}>
          <Text role="heading" style={[textObject('bold', 'big', 'header'), styles.title]}>
            {t('cabinet:RateAndroidModal.title')}
          </Text>
          <Text style={[textObject('regular', 'small', 'text'), styles.subtitle]}>
            {t('cabinet:RateAndroidModal.subtitle')}
          </Text>
          <CardButton isWide text={t('cabinet:RateAndroidModal.like')} onPress={like} />
        </View>
      </View>
    </ModalOverlay>
  );
}

function RateModalIos({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'RateModal'>();
  const frame = useCardFrame(() => {
    Analytics.reportEvent('rate_app_showed', { trigger });
    RateService.setHasPrompted();
  });
  const isPressed = useRef(false);
  const rate = () => {
    if (isPressed.current) return;
    isPressed.current = true;
    Analytics.reportEvent('rate_app_pressed', { answer: 'like', trigger });
    RateService.rate();
    frame.current?.runCloseAnimation();
  };
  const picture = {
    color: '#D1F5F5',
    content: <ZImage source={require('./images/rate-ios-image@opt.png')} style={styles.iosPicture} />,
  };
  return (
    <AnimatedCardFrame ref={frame} onClose={onClose} height={264} picture={picture}>
      <View style={styles.column}>
        <Text role="heading" style={[textObject('bold', 'big', 'header'), styles.title]}>
          {t('cabinet:RateIOSModal.title')}
        </Text>
        <CardButton isWide text={t('cabinet:RateIOSModal.rate')} onPress={rate} />
      </View>
    </AnimatedCardFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    width: moderateScale(496),
    height: moderateScale(270),
    overflow: 'hidden',
    borderRadius: moderateScale(18),
    backgroundColor: 'white',
  },
  picturePanel: {
    width: moderateScale(210),
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: '#DEF0FF',
  },
  picture: { width: moderateScale(186), height: moderateScale(264) },
  iosPicture: { alignSelf: 'flex-end', width: moderateScale(186), height: moderateScale(229) },
  column: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: moderateScale(SPACING.regular),
    paddingHorizontal: moderateScale(SPACING.medium),
  },
  title: { color: INK, textAlign: 'center' },
  subtitle: { color: SOFT_INK, textAlign: 'center' },
});
