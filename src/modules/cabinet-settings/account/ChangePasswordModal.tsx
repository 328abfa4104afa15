import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { checkPassword, fadeNextChange, savePassword } from '#/modules/login';
import { TEXT } from '#/shared/colors';
import { useForm } from '#/shared/hooks/useForm';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZBasicInputField } from '#/shared/ZBasicInputField';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { SplitCard } from './SplitCard';

const SECRET = {
  secureTextEntry: true,
  placeholder: '---',
  autoComplete: 'new-password',
  textContentType: 'newPassword',
  passwordRules: 'minlength: 6;',
} as const;

export function ChangePasswordModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'ChangePasswordModal'>();
  const { form, errors, setValue, setError } = useForm({ password: '', repeated: '' });
  const [isSaving, setSaving] = useState(false);
  const report = (event: string) => Analytics.reportEvent(event, { trigger }, ['appsFlyer']);
  const reportOpening = useEffectEvent(() => report('change_password_showed'));
  useEffect(() => {
    reportOpening();
  }, []);

  const save = async () => {
    const wrong = checkPassword(form.password, form.repeated);
    fadeNextChange();
    setError('password', wrong.password ?? '');
    setError('repeated', wrong.repeated ?? '');
    if (wrong.password || wrong.repeated) {
      report('change_password_save_fail');
      return;
    }
    setSaving(true);
    const refusal = await savePassword(form.password);
    setSaving(false);
    if (refusal) {
      setError('repeated', refusal);
      return;
    }
    report('password_changed');
    onClose();
  };

  return (
    <SplitCard
      color="#D1F5F5"
      panel={<ZImage source={require('../images/key-rotate@opt.png')} style={styles.picture} />}
      onClose={onClose}
    >
      <Text style={styles.title}>{t('settings:SettingsScreen.modals.changePassword.title')}</Text>
      <ZBasicInputField
        {...SECRET}
        wrapperStyles={styles.field}
        label={t('settings:SettingsScreen.modals.changePassword.input1')}
        value={form.password}
        errorMessage={errors?.password}
        errorStyles={styles.error}
        onChangeText={text => setValue('password', text)}
      />
      <ZBasicInputField
        {...SECRET}
        wrapperStyles={styles.field}
        label={t('settings:SettingsScreen.modals.changePassword.input2')}
        value={form.repeated}
        errorMessage={errors?.repeated}
        errorStyles={styles.error}
        onChangeText={text => setValue('repeated', text)}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.SMALL}
        text={t('shared:continue')}
        isLoading={isSaving}
        buttonStyles={styles.button}
        onButtonPress={save}
      />
    </SplitCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(186), height: moderateScale(264) },
  title: { ...textObject('bold', 'regular', 'header'), color: TEXT, textAlign: 'center' },
  field: { marginTop: moderateScale(SPACING.tiny) },
  error: { color: '#D93A2B' },
  button: { marginTop: moderateScale(SPACING.small) },
});
