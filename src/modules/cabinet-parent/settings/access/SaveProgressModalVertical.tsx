import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { REGISTRATION_TYPES, TRIGGER_FOR_LOGINS } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { SocialButton, useAvailableSocials, useSignIn } from '#/modules/login';
import { GREY } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';

const TRIGGER = TRIGGER_FOR_LOGINS.SAVE_PROGRESS;
const { EMAIL, APPLE, GOOGLE, YANDEX, VK } = REGISTRATION_TYPES;
const WITH_TEXT: readonly REGISTRATION_TYPES[] = [APPLE, GOOGLE];
const AS_ICON: readonly REGISTRATION_TYPES[] = [YANDEX, VK];

/** Offers ways to save the account by a sign-in, so that it can be opened on any device. */
export function SaveProgressModalVertical({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { onLogin } = useSignIn(TRIGGER);
  const kinds = useAvailableSocials();
  const iconKinds = kinds.filter(kind => AS_ICON.includes(kind));

  useEffect(() => {
    Analytics.reportEvent('authorization_showed', { auth_type: 'modal', trigger: TRIGGER });
  }, []);

  const choose = (kind: REGISTRATION_TYPES) => {
    Analytics.reportEvent('authorization_button_pressed', { type: kind, trigger: TRIGGER });
    onClose();
    if (kind === EMAIL) ModalService.tryToActivateModal('SaveProgressEmailModal');
    else onLogin(kind);
  };

  return (
    <VerticalModal onClose={onClose} style={styles.column}>
      <ModalHead
        icon={require('../images/save-progress-36@opt.png')}
        title={t('settings:Parent.Sidebar.saveProgress')}
        subtitle={t('personal:SettingsScreen.saveProgressModalSubtitle')}
      />
      <SocialButton kind={EMAIL} text={t('cabinet:SavePasswordModal.stage1.email')} onPress={() => choose(EMAIL)} />
      {kinds
        .filter(kind => WITH_TEXT.includes(kind))
        .map(kind => (
          <SocialButton key={kind} kind={kind} onPress={() => choose(kind)} />
        ))}
      {iconKinds.length > 0 && (
        <>
          <Text style={styles.or}>{t('personal:StatisticsScreen.or')}</Text>
          <View style={styles.icons}>
            {iconKinds.map(kind => (
              <SocialButton key={kind} kind={kind} size="icon" onPress={() => choose(kind)} />
            ))}
          </View>
        </>
      )}
    </VerticalModal>
  );
}

const styles = StyleSheet.create({
  column: { gap: moderateScale(SPACING.small) },
  or: { ...textObject('regular', 'small', 'text'), color: GREY, textAlign: 'center' },
  icons: { flexDirection: 'row', gap: moderateScale(SPACING.small) },
});
