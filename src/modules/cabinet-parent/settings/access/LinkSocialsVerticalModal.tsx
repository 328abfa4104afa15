import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SettingsService } from '#/core/account/SettingsService';
import { Analytics } from '#/core/analytics/Analytics';
import { REGISTRATION_TYPES } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { SocialButton, useAvailableSocials, useSignIn } from '#/modules/login';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Waiting } from '#/shared/Waiting';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';
import { ROW_ARROW } from '../SettingsBlock';

/** The companies' own names are the same in every language. */
const NAMES: Partial<Record<REGISTRATION_TYPES, string>> = {
  [REGISTRATION_TYPES.APPLE]: 'Apple',
  [REGISTRATION_TYPES.GOOGLE]: 'Google',
  [REGISTRATION_TYPES.YANDEX]: 'Yandex',
  [REGISTRATION_TYPES.VK]: 'ВКонтакте',
  [REGISTRATION_TYPES.ORVIN]: 'Orvin',
};

/** Shows which other companies' sign-ins open this account, and adds further ones. */
export function LinkSocialsVerticalModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'LinkSocialsVerticalModal'>();
  const { onLogin } = useSignIn(trigger);
  const kinds = useAvailableSocials();
  const { data, isError, refetch } = useQuery({
    queryKey: ['linkedSignIns'],
    queryFn: () => SettingsService.loadMultiSettings(),
    // Loaded anew each time, as the last visit may have led to a new sign-in.
    gcTime: 0,
  });

  useEffect(() => {
    Analytics.reportEvent('authorization_showed', { trigger, auth_type: 'modal' });
  }, [trigger]);

  const link = (kind: REGISTRATION_TYPES) => {
    Analytics.reportEvent('authorization_button_pressed', { type: kind, trigger });
    onClose();
    onLogin(kind);
  };

  const isLinked = (kind: REGISTRATION_TYPES) =>
    data?.multiSettings?.socials?.some(({ name, isAttached }) => name === kind && isAttached) ?? false;
  return (
    <VerticalModal onClose={onClose} style={styles.column}>
      <ModalHead
        icon={require('../images/chain-36@opt.png')}
        title={t('settings:SettingsScreen.linkSocialNetworks')}
        subtitle={t('personal:SettingsScreen.linkYourAccountSubtitle')}
      />
      {data ? (
        kinds.map(kind => (
          <SocialButton
            key={kind}
            kind={kind}
            text={NAMES[kind]}
            disabled={isLinked(kind)}
            end={isLinked(kind) ? LINKED : ROW_ARROW}
            onPress={() => link(kind)}
          />
        ))
      ) : (
        <Waiting hasFailed={isError} onRetry={refetch} />
      )}
    </VerticalModal>
  );
}

const styles = StyleSheet.create({
  column: { gap: moderateScale(SPACING.small) },
  linked: { width: moderateScale(24), height: moderateScale(24) },
});

const LINKED = <ZImage source={require('#/shared/images/check-24@opt.png')} style={styles.linked} />;
