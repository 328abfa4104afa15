import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { APP_TYPE } from '#/core/navigation/links';
import { GREY, PALE_BLUE, PALE_EDGE, TEXT } from '#/shared/colors';
import { QrCode } from '#/shared/QrCode';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { useAppLinks } from '#/shell/useAppLinks';
import { useModalData } from '#/shell/useModalData';
import { SplitCard } from './SplitCard';

/** Shows a code. Another device that reads the code opens this account. */
export function TransferAccessModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { fromParent } = useModalData<'TransferAccessModal'>();
  const { deepLink, hasFailed, retry } = useAppLinks(APP_TYPE.KIDS);
  return (
    <SplitCard
      isPanelRight
      color={PALE_BLUE}
      panel={
        <View style={styles.square}>
          {deepLink ? (
            <View role="img" accessibilityLabel={t('cabinet:TransferAccessModal.subtitle')}>
              <QrCode value={deepLink} size={moderateScale(146)} />
            </View>
          ) : (
            <Waiting hasFailed={hasFailed} onRetry={retry} style={styles.waiting} />
          )}
        </View>
      }
      title={t('cabinet:TransferAccessModal.title')}
      titleStyle={styles.title}
      onClose={onClose}
    >
      <Text style={styles.subtitle}>{t('cabinet:TransferAccessModal.subtitle')}</Text>
      {!fromParent && (
        <>
          <View style={styles.line} />
          <Text style={styles.hint}>{t('cabinet:TransferAccessModal.hint')}</Text>
        </>
      )}
    </SplitCard>
  );
}

const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(162),
    minHeight: moderateScale(162),
    borderRadius: moderateScale(18),
    backgroundColor: 'white',
  },
  waiting: { padding: moderateScale(SPACING.tiny) },
  title: { textAlign: 'left' },
  subtitle: { ...textObject('regular', 'regular', 'text'), marginTop: moderateScale(SPACING.small), color: TEXT },
  line: {
    width: moderateScale(60),
    height: moderateScale(3),
    marginVertical: moderateScale(SPACING.regular),
    borderRadius: 2,
    backgroundColor: PALE_EDGE,
  },
  hint: { ...textObject('regular', 'small', 'text'), color: GREY },
});
