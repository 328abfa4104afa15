import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { useAppSelector } from '#/core/store/appStore';
import { captureException } from '#/platform/crashReports';
import { GREY, TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZBasicInputField } from '#/shared/ZBasicInputField';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { VerticalModal } from '../VerticalModal';
import { logicCertificatesQuery } from './certificates';
import { downloadLogicCertificate, downloadSideCertificate } from './downloadCertificate';

/** Asks for the name on an earned certificate and opens it outside the app, where it can be printed and kept. */
export function DownloadCertificateVerticalModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { certificate, isSide, isCommunity, trigger } = useModalData<'DownloadCertificateVerticalModal'>();
  const { data: manager } = useQuery({ ...logicCertificatesQuery, enabled: false });
  const request = isSide ? undefined : manager?.findOrCreateCertificateRequest(certificate.id);
  const user = useAppSelector(state => state.auth.user);
  const [name, setName] = useState(() => request?.name || user?.name || user?.names.first || '');
  const [error, setError] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const report = (event: string) =>
    Analytics.reportEvent(event, { category: certificate.threadId, trigger }, ['appsFlyer']);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once a visit
  useEffect(() => {
    report('certificate_popup_showed');
  }, []);

  const download = async () => {
    setError('');
    setIsBusy(true);
    try {
      await (isSide ? downloadSideCertificate : downloadLogicCertificate)(certificate, name.trim());
      report('certificate_downloaded');
    } catch (failure) {
      captureException(failure);
      setError(t('personal:certificates.Certificate.somethingWentWrong'));
    }
    setIsBusy(false);
  };

  return (
    <VerticalModal onClose={onClose} style={styles.content}>
      <ZImage source={require('../images/download-certificate-image@opt.png')} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {t(`cabinet:SideCourseCertificateModal.${isCommunity ? 'communityTitle' : 'title'}`)}
      </Text>
      <Text style={styles.subtitle}>{t('personal:certificates.Certificate.provideKidName')}</Text>
      <ZBasicInputField
        accessibilityLabel={t('personal:certificates.Certificate.provideName')}
        placeholder={t('personal:certificates.Certificate.provideName')}
        autoCapitalize="words"
        autoComplete="name"
        // Once a certificate is issued, the name on it can't change.
        editable={!request?.isStatusReadyForDownload()}
        errorMessage={error}
        value={name}
        onChangeText={text => {
          setError('');
          setName(text);
        }}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.REGULAR}
        text={t('personal:certificates.Certificate.download')}
        isLoading={isBusy}
        disabled={!name.trim()}
        buttonStyles={styles.button}
        onButtonPress={download}
      />
    </VerticalModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  picture: { width: moderateScale(162), height: moderateScale(114) },
  title: {
    ...textObject('bold', 'medium'),
    marginTop: moderateScale(SPACING.regular),
    marginBottom: moderateScale(SPACING.tiny),
    color: TEXT,
    textAlign: 'center',
  },
  subtitle: { ...textObject('regular', 'small', 'text'), color: GREY, textAlign: 'center' },
  button: { marginTop: moderateScale(SPACING.regular) },
});
