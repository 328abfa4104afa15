import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { savePassword } from '#/modules/login';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';
import { NewPasswordForm } from './NewPasswordForm';

export function ChangePasswordVerticalModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  return (
    <VerticalModal onClose={onClose}>
      <ModalHead icon={require('../images/password-36@opt.png')} title={t('settings:SettingsScreen.changePassword')} />
      <NewPasswordForm
        label={t('settings:SettingsScreen.modals.changePassword.input1')}
        repeatLabel={t('personal:SettingsScreen.confirmNewPassword')}
        button={t('shared:continue')}
        save={async password => {
          const refusal = await savePassword(password);
          if (refusal) return refusal;
          Analytics.reportEvent('change_password_click');
          onClose();
          return undefined;
        }}
      />
    </VerticalModal>
  );
}
