/*
 * Offers two ways on from a finished course, and both end by closing the card through `frame`.
 * `startAnew` waits for the reset and closes only if it worked, while `saveCertificate` closes at
 * once and lets the certificate open in the background. The certificate button is left out for a
 * quiz. `isBusy` belongs to the reset alone.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { findIssuedCertificate, issueCertificate } from '#/core/training/issueCertificate';
import { openIssuedCertificate } from '#/core/training/openIssuedCertificate';
import { resetCourse } from '#/core/training/resetCourse';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { DEEP_GREEN, GREEN } from '#/shared/colors';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { RichText } from '#/shell/RichText';
import { useModalData } from '#/shell/useModalData';
import { useCardFrame } from './AnimatedCardFrame';
import { SOFT_INK } from './colors';
import { SideCourseCard } from './SideCourseCard';

/** Offers to begin a finished side course anew, or to save its certificate. */
export function SideCourseResetProgressModalV2({ onClose }: ModalProps) {
  const { t } = useTranslation();
  // Renamed so that the shorthand in `report` sends the key as `theme_id`.
  const { themeId: theme_id, threadId, thread } = useModalData<'SideCourseResetProgressModalV2'>();
  const [isBusy, setIsBusy] = useState(false);
  // `theme_id` stands after the spread, so `params` can't replace it.
  const report = (name: string, params?: object) => Analytics.reportEvent(name, { ...params, theme_id }, ['appsFlyer']);
  const frame = useCardFrame(() => report('repeat_course_popup_showed'));
  // The cast is needed to read `isQuiz` from `thread`. A missing thread or flag counts as false,
  // so the certificate button is shown then.
  const isQuiz = Boolean((thread as { isQuiz?: boolean } | undefined)?.isQuiz);

  const saveCertificate = () => {
    // The certificate may not have been issued yet. That depends on how the child finished the course.
    const issuing = issueCertificate(threadId).then(() => findIssuedCertificate(threadId));
    // Nothing waits for this promise, so it needs its own `catch`; the `try` of a caller wouldn't
    // see the error. The alert may therefore appear when the card is already gone.
    openIssuedCertificate(issuing).catch(error => {
      captureException(error);
      showAlert(t('personal:certificates.Certificate.somethingWentWrong'));
    });
    // Reports the choice, not its outcome: it is sent while the certificate may still be on its
    // way.
    report('repeat_course_pressed', { answer: 'download' });
    frame.current?.runCloseAnimation();
  };

  const startAnew = async () => {
    if (isBusy) return;
    setIsBusy(true);
    // Sent before the reset, so a press is counted even when the reset then fails, and a repeated
    // try is counted again.
    report('repeat_course_pressed', { answer: 'reset' });
    try {
      await resetCourse(threadId);
      // Closing waits for the reset. If that fails, the card stays and `isBusy` is cleared below,
      // so the child can press again.
      frame.current?.runCloseAnimation();
    } catch (error) {
      captureException(error);
      setIsBusy(false);
    }
  };

  return (
    <SideCourseCard
      ref={frame}
      onClose={onClose}
      picture={require('./images/side-course-reset-v2@opt.png')}
      title={t('cabinet:SideCourseResetProgressModalV2.title')}
      text={
        <RichText
          i18nKey="cabinet:SideCourseResetProgressModalV2.hint"
          components={{ bold: <Text style={styles.warning} /> }}
        />
      }
    >
      {!isQuiz && (
        <ZButton kind="large" buttonColor="#FFFFFF" borderColor="#D9D9D9" onPress={saveCertificate}>
          <Text style={[styles.label, styles.quietLabel]}>{t('cabinet:SideCourseResetProgressModalV2.download')}</Text>
        </ZButton>
      )}
      <ZButton kind="large" buttonColor={GREEN} borderColor={DEEP_GREEN} isLoading={isBusy} onPress={startAnew}>
        <Text style={styles.label}>{t('cabinet:SideCourseResetProgressModalV2.reset')}</Text>
      </ZButton>
    </SideCourseCard>
  );
}

const styles = StyleSheet.create({
  warning: { ...textObject('bold', 'small', 'text'), color: '#FC4A32' },
  label: { ...textObject('bold', 'small'), color: 'white', textAlign: 'center' },
  quietLabel: { color: SOFT_INK },
});
