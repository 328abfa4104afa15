/*
 * Asks for a name, saves it, and then opens the certificate of the course given by `threadId`. One
 * press of the button runs the whole chain in `download`: check the name, save it, find the
 * certificate, open it, report, close the card. `isBusy` blocks a second run and shows the button
 * as loading, and `isWrong` marks the field. A failure at any step of the chain ends in the same
 * `catch`, which keeps the card open for another try.
 */
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { findIssuedCertificate } from '#/core/training/issueCertificate';
import { openIssuedCertificate } from '#/core/training/openIssuedCertificate';
import { RefusedNameError, saveChildName } from '#/core/training/saveChildName';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { DEEP_GREEN, GREEN, GREY, INK } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject, textStyle } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { RichText } from '#/shell/RichText';
import { useModalData } from '#/shell/useModalData';
import { useCardFrame } from './AnimatedCardFrame';
import { SideCourseCard } from './SideCourseCard';

/** Shown when a side course is finished: asks for the name on its certificate, and opens it. */
export function SideCourseCertificateModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { threadId } = useModalData<'SideCourseCertificateModal'>();
  const user = useAppSelector(state => state.auth.user);
  const dispatch = useAppDispatch();
  // The stored name is only the starting value. If the user changes in the store later, what has
  // been typed stays.
  const [name, setName] = useState(user?.name ?? '');
  const [isBusy, setIsBusy] = useState(false);
  const [isWrong, setIsWrong] = useState(false);
  const report = (event: string) =>
    Analytics.reportEvent(event, { category: threadId, trigger: 'course_finished' }, ['appsFlyer']);
  const frame = useCardFrame(() => report('certificate_popup_showed'));

  const download = async () => {
    if (isBusy) return;
    // This also takes away the mark of an earlier try: after a refused name, a press with a new
    // one clears the red border before the request starts.
    setIsWrong(!name);
    if (!name) return;
    setIsBusy(true);
    try {
      // The name must be saved before the certificate is looked up, so the lookup waits for the
      // save and doesn't run if the save fails. `openIssuedCertificate` gets the promise, not the
      // finished certificate.
      await openIssuedCertificate(dispatch(saveChildName(name)).then(() => findIssuedCertificate(threadId)));
      // Reached only when the opening has succeeded, so failed tries aren't counted as downloads.
      report('certificate_downloaded');
      // `isBusy` stays true on this path, so the button can't start a second download while the
      // card closes.
      frame.current?.runCloseAnimation();
    } catch (error) {
      captureException(error);
      // A refused name is something the child can correct, so it marks the field without an alert.
      // Any other error says nothing about the name and gets the general message.
      if (error instanceof RefusedNameError) setIsWrong(true);
      else showAlert(t('personal:certificates.Certificate.somethingWentWrong'));
      // Only a failure frees the button again.
      setIsBusy(false);
    }
  };

  return (
    <SideCourseCard
      ref={frame}
      onClose={onClose}
      picture={require('./images/side-course-certificate@opt.png')}
      title={t('cabinet:SideCourseCertificateModal.title')}
      text={
        <RichText
          i18nKey="cabinet:SideCourseCertificateModal.subtitle"
          components={{ bold: <Text style={styles.strong} /> }}
        />
      }
    >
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
    </SideCourseCard>
  );
}

/**
 * In `field`, `lineHeight: undefined` has to come after the spread, as it removes the line height
 * that `textStyle` may bring. `wrong` holds just the border colour and wins because it stands
 * after `field` in the style array.
 */
const styles = StyleSheet.create({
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
