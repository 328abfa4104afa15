import { useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { UserApi } from '#/core/account/UserApi';
import { UserService } from '#/core/account/UserService';
import { Analytics } from '#/core/analytics/Analytics';
import { ParentGateTriggers, ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { isCanceled } from '#/core/http/canceled';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZImage } from '#/shared/ZImage';
import { RootContext } from '#/shell/RootContext';
import { useModalData } from '#/shell/useModalData';
import { SplitCard } from './SplitCard';

/** Asks whether the account is really to be deleted. Only a grown-up gets further, as the parental gate comes next. */
export function DeleteAccountModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'DeleteAccount'>();
  const { reset } = useContext(RootContext);
  const reportOpening = useEffectEvent(() =>
    Analytics.reportEvent('pz_delete_account_popup_showed', { trigger }, ['appsFlyer']),
  );
  useEffect(() => {
    reportOpening();
  }, []);

  const deleteAccount = async () => {
    try {
      await Analytics.reportEvent('pz_account_deleted', { trigger }, ['appsFlyer']);
      await UserApi.removeCurrentUser();
      await UserService.logout();
      reset();
    } catch (error) {
      captureException(error);
      if (isCanceled(error)) return;
      showAlert(t('shared:error'), t('personal:certificates.Certificate.somethingWentWrong'));
    }
  };

  const askGrownUp = () => {
    onClose();
    ModalService.tryToActivateModal('ParentGateModal', {
      type: 'horizontal',
      trigger: ParentGateTriggers.DELETE_ACCOUNT_BUTTON,
      onSuccess: deleteAccount,
    });
  };

  const stay = () => {
    const { section } = (NavigationService.getRouteParams() ?? {}) as { section?: string };
    Analytics.reportEvent('save_account_button_pressed', { trigger, page_name: section });
    onClose();
  };

  return (
    <SplitCard
      color="#FFE5E5"
      panel={<ZImage source={require('../images/delete-account@opt.png')} style={styles.picture} />}
      title={t('settings:SettingsScreen.modals.deleteAccount.title')}
      onClose={onClose}
    >
      <ZBasicButton
        type={ZBasicButtonTypes.ATTENTION}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('settings:SettingsScreen.modals.deleteAccount.delete_button')}
        buttonStyles={styles.button}
        onButtonPress={askGrownUp}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.MEDIUM}
        text={t('settings:SettingsScreen.modals.deleteAccount.leave_button')}
        buttonStyles={styles.button}
        onButtonPress={stay}
      />
    </SplitCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(186), height: moderateScale(264) },
  button: { marginTop: moderateScale(SPACING.regular) },
});
