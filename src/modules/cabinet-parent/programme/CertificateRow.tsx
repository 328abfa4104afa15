import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { File } from '#/core/content/File';
import { ParentZoneTriggers } from '#/core/enums';
import { isCanceled } from '#/core/http/canceled';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { DashboardService } from '#/core/training/DashboardService';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { UserCertificateApi } from '#/core/training/UserCertificateApi';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { CircularProgress } from '#/shared/CircularProgress';
import { GREEN, GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import { FileView } from '#/shared/FileView';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import type { CertificateEntry } from './certificates';

/** A certificate to download, or how far the child is on the way to it. */
export function CertificateRow({ entry }: { entry: CertificateEntry }) {
  const { t } = useTranslation();
  const { certificate, progress, isDownloaded, isSide, isCommunity } = entry;
  const { image, preview } = certificate;
  const [isBusy, setIsBusy] = useState(false);
  const isEarned = progress === 100;

  const download = async () => {
    setIsBusy(true);
    try {
      if (isSide) await issue(certificate.id);
      const trigger = ParentZoneTriggers.PARENT_ZONE;
      ModalService.tryToActivateModal('DownloadCertificateVerticalModal', {
        certificate,
        isSide,
        isCommunity,
        trigger,
      });
    } catch (error) {
      captureException(error);
      if (!isCanceled(error)) showAlert(t('personal:certificates.Certificate.somethingWentWrong'));
    }
    setIsBusy(false);
  };

  return (
    <View style={styles.row}>
      <FileView
        file={typeof image === 'string' ? new File({ url: image }) : (image ?? preview)}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.title}>{certificate.title}</Text>
        {isEarned && (
          <Text style={[styles.status, isDownloaded && styles.downloaded]}>
            {t(`personal:certificates.Certificate.${isDownloaded ? 'downloaded' : 'notDownloaded'}`)}
          </Text>
        )}
      </View>
      {isEarned ? (
        <SoundOpacityTouchable
          accessibilityLabel={`${t('personal:certificates.Certificate.download')}: ${certificate.title}`}
          disabled={isBusy}
          style={styles.end}
          onPress={download}
        >
          {isBusy ? (
            <Spinner color={GREEN} size={moderateScale(24)} />
          ) : (
            <ZImage source={require('../images/download-36@opt.png')} style={styles.download} />
          )}
        </SoundOpacityTouchable>
      ) : (
        <Ring progress={progress} />
      )}
    </View>
  );
}

/** Issues the child's certificate, unless that was done before. */
async function issue(certificateId: number): Promise<void> {
  if (DashboardService.userCertificates.some(issued => issued.certificateId === certificateId)) return;
  const issued = await UserCertificateApi.store({ certificateId }, SIDE_COURSES);
  DashboardService.userCertificates = [...DashboardService.userCertificates, issued];
}

const RING = moderateScale(42);
const LINE = moderateScale(3);

function Ring({ progress }: { progress: number }) {
  const share = useSharedValue(progress / 100);
  return (
    <CircularProgress
      animation={share}
      R={(RING - LINE) / 2}
      center={RING / 2}
      width={RING}
      height={RING}
      strokeWidth={LINE}
      backgroundColor={PALE_BLUE}
      color="#6EC161"
    >
      <Text style={styles.percent}>{progress}%</Text>
    </CircularProgress>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    minHeight: moderateScale(60),
    paddingVertical: moderateScale(SPACING.tiny),
  },
  picture: { width: moderateScale(54), height: moderateScale(42) },
  texts: { flex: 1, gap: moderateScale(SPACING.xtiny) },
  title: { ...textObject('bold', 'small', 'text'), color: TEXT },
  status: { ...textObject('regular', 'tiny', 'text'), color: GREEN },
  downloaded: { color: GREY },
  end: { alignItems: 'center', justifyContent: 'center', width: moderateScale(44), height: moderateScale(44) },
  download: { width: moderateScale(36), height: moderateScale(36) },
  percent: { ...textObject('bold', 'xtiny'), color: TEXT },
});
