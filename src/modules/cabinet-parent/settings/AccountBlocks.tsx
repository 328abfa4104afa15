import { StyleSheet, View } from 'react-native';
import { isCnApp, SUPPORT_EMAIL } from '#/core/config/editions';
import { ParentZoneTriggers, TRIGGER_FOR_LOGINS } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { useAppSelector } from '#/core/store/appStore';
import { showAlert } from '#/platform/alert';
import { copyText } from '#/platform/clipboard';
import { captureException } from '#/platform/crashReports';
import { openAddress } from '#/platform/openAddress';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useZoneNavigation } from '../zoneRoutes';
import { ROW_ARROW, SettingsBlock } from './SettingsBlock';
import { useLogout } from './useLogout';

/** The account's id, and ways to save an unsaved account or to sign in to another one. */
export function AuthSettingsBlock() {
  const { t } = useTranslation();
  const navigation = useZoneNavigation();
  const user = useAppSelector(state => state.auth.user);
  const username = String(user?.username ?? '');

  const copy = async () => {
    try {
      await copyText(username);
      await ModalService.tryToActivateModal('SuccessVerticalModal', {
        text: t('personal:SettingsScreen.youCopiedUserID'),
      });
    } catch (error) {
      captureException(error);
    }
  };

  return (
    <SettingsBlock
      rows={[
        ...(user?.isAccountSaved()
          ? []
          : [
              {
                id: 'save-progress',
                icon: require('./images/save-progress-36@opt.png'),
                title: t('settings:Parent.Sidebar.saveProgress'),
                end: (
                  <View style={styles.end}>
                    <ZImage source={require('./images/attention-36@opt.png')} style={styles.attention} />
                    {ROW_ARROW}
                  </View>
                ),
                onPress: () => ModalService.tryToActivateModal('SaveProgressModalVertical'),
              },
              {
                id: 'login',
                icon: require('./images/login-36@opt.png'),
                title: t('personal:SettingsScreen.loginIntoAccount'),
                end: ROW_ARROW,
                onPress: () => navigation.navigate('LogIn'),
              },
            ]),
        {
          id: 'id',
          icon: require('./images/id-36@opt.png'),
          title: username,
          end: (
            <SoundOpacityTouchable style={styles.copy} onPress={copy}>
              <Text style={styles.copyText}>{t('personal:SettingsScreen.copy')}</Text>
            </SoundOpacityTouchable>
          ),
        },
      ]}
    />
  );
}

/** Settings for the ways into the account, and a way to write to our support. */
export function AccessSettingsBlock() {
  const { t } = useTranslation();
  const navigation = useZoneNavigation();

  const writeToUs = async () => {
    try {
      await openAddress(`mailto:${SUPPORT_EMAIL}`);
    } catch {
      // There is no app for e-mail. The alert tells the address.
      showAlert('', t('shared:mailError', { email: SUPPORT_EMAIL }));
    }
  };

  return (
    <SettingsBlock
      rows={[
        ...(isCnApp
          ? []
          : [
              {
                id: 'change-password',
                icon: require('./images/password-36@opt.png'),
                title: t('settings:SettingsScreen.changePassword'),
                end: ROW_ARROW,
                onPress: () => ModalService.tryToActivateModal('ChangePasswordVerticalModal'),
              },
              {
                id: 'link-socials',
                icon: require('./images/chain-36@opt.png'),
                title: t('settings:SettingsScreen.linkSocialNetworks'),
                end: ROW_ARROW,
                onPress: () =>
                  ModalService.tryToActivateModal('LinkSocialsVerticalModal', {
                    trigger: TRIGGER_FOR_LOGINS.SOCIAL_LOGINS,
                  }),
              },
              {
                id: 'transfer-access',
                icon: require('./images/code-36@opt.png'),
                title: t('settings:Parent.Sidebar.transferAccess'),
                end: ROW_ARROW,
                onPress: () => navigation.navigate('TransferAccess'),
              },
            ]),
        {
          id: 'message-us',
          icon: require('./images/mail-36@opt.png'),
          title: t('settings:Parent.Sidebar.mail'),
          end: ROW_ARROW,
          onPress: writeToUs,
        },
      ]}
    />
  );
}

/** Ways to delete the account and to sign out. */
export function AccountManagementBlock() {
  const { t } = useTranslation();
  const logout = useLogout();

  return (
    <SettingsBlock
      isPlain
      rows={[
        {
          id: 'delete-account',
          icon: require('./images/bin-36@opt.png'),
          title: t('settings:SettingsScreen.deleteAccount'),
          onPress: () =>
            ModalService.tryToActivateModal('AccountDeletionVerticalModal', {
              trigger: ParentZoneTriggers.PARENT_ZONE,
            }),
        },
        {
          id: 'logout',
          icon: require('./images/leave-36@opt.png'),
          title: t('personal:Profile.exit'),
          onPress: logout,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center' },
  attention: { width: moderateScale(20), height: moderateScale(20) },
  copy: { justifyContent: 'center', minHeight: moderateScale(44) },
  copyText: { ...textObject('bold', 'small', 'text'), color: '#3F63D2' },
});
