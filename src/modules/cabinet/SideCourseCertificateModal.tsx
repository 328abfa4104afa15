import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { saveChildName } from '#/core/training/saveChildName';
import { captureException } from '#/platform/crashReports';
import { DEEP_GREEN, GREEN, GREY, INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject, textStyle } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { RichText } from '#/shell/RichText';
import { useModalData } from '#/shell/useModalData';
import { AnimatedCardFrame, useCardFrame } from './AnimatedCardFrame';
import { SOFT_INK } from './colors';
import { openCertificate } from './openCertificate';

/** A side course is done: asks for the name that goes on its certificate. */
export function SideCourseCertificateModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { threadId } = useModalData<'SideCourseCertificateModal'>();
  const user = useAppSelector(state => state.auth.user);
  const dispatch = useAppDispatch();
  const [name, setName] = useState(user?.name ?? '');
  const [isBusy, setIsBusy] = useState(false);
  const [isWrong, setIsWrong] = useState(false);
  const report = (event: string) =>
    Analytics.reportEvent(event, { category: threadId, trigger: 'course_finished' }, ['appsFlyer']);
  const frame = useCardFrame(() => report('certificate_popup_showed'));

  const download = async () => {
    if (isBusy) return;
    setIsWrong(!name);
    if (!name) return;
    setIsBusy(true);
    try {
      await dispatch(saveChildName(name));
    } catch (error) {
      captureException(error);
      setIsWrong(true);
      setIsBusy(false);
      return;
    }
    openCertificate(threadId).then(isOpen => {
      if (isOpen) report('certificate_downloaded');
    }, captureException);
    frame.current?.runCloseAnimation();
  };

  const picture = {
    color: '#DEF0FF',
    content: <ZImage source={require('./images/side-course-certificate@opt.png')} style={styles.picture} />,
  };
  return (
    <AnimatedCardFrame ref={frame} onClose={onClose} height={270} picture={picture}>
      <View style={styles.column}>
        <Text role="heading" style={styles.title}>
          {t('cabinet:SideCourseCertificateModal.title')}
        </Text>
        <Text style={styles.subtitle}>
          <RichText
            i18nKey="cabinet:SideCourseCertificateModal.subtitle"
            components={{ bold: <Text style={styles.strong} /> }}
          />
        </Text>
        <TextInput
          accessibilityLabel={t('cabinet:SideCourseCertificateModal.placeholder')}
          aria-invalid={isWrong}
          allowFontScaling={false}
          disableFullscreenUI
          placeholder={t('cabinet:SideCourseCertificateModal.placeholder')}
          placeholderTextColor={GREY}
          value={name}
          onChangeText={setName}
          style={[styles.field, isWrong && styles.wrong]}
        />
        <ZButton kind="huge" buttonColor={GREEN} borderColor={DEEP_GREEN} isLoading={isBusy} onPress={download}>
          <Text style={styles.label}>{t('cabinet:SideCourseCertificateModal.download')}</Text>
        </ZButton>
      </View>
    </AnimatedCardFrame>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(186), height: moderateScale(228) },
  column: { alignSelf: 'stretch', gap: moderateScale(SPACING.small), paddingHorizontal: moderateScale(SPACING.medium) },
  title: { ...textObject('bold', 'medium'), color: INK, textAlign: 'center' },
  subtitle: { ...textObject('regular', 'small', 'text'), color: SOFT_INK, textAlign: 'center' },
  strong: textObject('bold', 'small', 'text'),
  field: {
    ...textStyle('regular', 'small'),
    lineHeight: undefined,
    height: moderateScale(42),
    paddingHorizontal: moderateScale(SPACING.small),
    borderWidth: 2,
    borderColor: '#CCCCCC',
    borderRadius: moderateScale(SPACING.small),
    color: INK,
  },
  wrong: { borderColor: '#FF7467' },
  label: { ...textObject('bold', 'regular'), color: 'white', textAlign: 'center' },
});
