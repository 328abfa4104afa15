import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { savePassword, useNewPassword } from '#/modules/login';
import { RED } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZBasicInputField } from '#/shared/ZBasicInputField';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { SplitCard } from './SplitCard';

export function ChangePasswordModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'ChangePasswordModal'>();
  const report = (event: string) => Analytics.reportEvent(event, { trigger }, ['appsFlyer']);
  const reportOpening = useEffectEvent(() => report('change_password_showed'));
  useEffect(() => {
    reportOpening();
  }, []);

  const { getField, submit, isSaving } = useNewPassword({
    onMistake: () => report('change_password_save_fail'),
    save: async password => {
      const refusal = await savePassword(password);
      if (refusal) return refusal;
      report('password_changed');
      onClose();
      return undefined;
    },
  });

  return (
    <SplitCard
      color="#D1F5F5"
      panel={<ZImage source={require('../images/key-rotate@opt.png')} style={styles.picture} />}
      title={t('settings:SettingsScreen.modals.changePassword.title')}
      titleStyle={styles.title}
      onClose={onClose}
    >
      <ZBasicInputField
        {...getField('password')}
        placeholder="---"
        wrapperStyles={styles.field}
        label={t('settings:SettingsScreen.modals.changePassword.input1')}
        errorStyles={styles.error}
      />
      <ZBasicInputField
        {...getField('repeated')}
        placeholder="---"
        wrapperStyles={styles.field}
        label={t('settings:SettingsScreen.modals.changePassword.input2')}
        errorStyles={styles.error}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.SMALL}
        text={t('shared:continue')}
        isLoading={isSaving}
        buttonStyles={styles.button}
        onButtonPress={submit}
      />
    </SplitCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(186), height: moderateScale(264) },
  // The title is on a level with the close button. The margins keep a long title beside it.
  title: { ...textObject('bold', 'regular', 'header'), marginHorizontal: moderateScale(SPACING.regular) },
  field: { marginTop: moderateScale(SPACING.tiny) },
  error: { color: RED },
  button: { marginTop: moderateScale(SPACING.small) },
});
