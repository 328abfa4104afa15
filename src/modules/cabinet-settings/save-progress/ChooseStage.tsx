/*
 * Offers an e-mail address and the sign-ins available on this device as ways to save progress. The
 * address leads on through `onEmail`, while a sign-in is reported, started and followed by
 * `onClose`. The number of sign-ins decides which are drawn as wide buttons and which as icons.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { OtherTriggers, type REGISTRATION_TYPES, TRIGGER_FOR_LOGINS } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { SocialButton, useAvailableSocials, useSignIn } from '#/modules/login';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Stage, WideButton } from './Stage';

/**
 * The first step: the parent chooses an e-mail address or a sign-in. A sign-in closes the wizard and goes on without
 * it.
 */
export function ChooseStage({ onEmail, onClose }: { onEmail: () => void; onClose: () => void }) {
  const { t } = useTranslation();
  const { onLogin } = useSignIn(TRIGGER_FOR_LOGINS.UNKNOWN);
  const socials = useAvailableSocials();
  // Up to two sign-ins are all wide; from three on, only the first is wide and the others share a
  // row of icons. So 2 gives two wide buttons and no row, and 3 gives one wide button and two
  // icons.
  const wideCount = socials.length > 2 ? 1 : socials.length;

  // The empty list of dependencies sends this once, when the step appears.
  useEffect(() => {
    Analytics.reportEvent('sign_up_screen_showed', { trigger: OtherTriggers.PARENT_ZONE }, ['appsFlyer']);
  }, []);

  // The wizard closes without waiting for the outcome of the sign-in, so a refusal or a cancelled
  // sign-in doesn't bring the parent back to this step.
  const signIn = (kind: REGISTRATION_TYPES) => {
    Analytics.reportEvent('sign_up_pressed', { sign_in_type: kind }, ['appsFlyer']);
    onLogin(kind);
    onClose();
  };

  return (
    <Stage
      picture={require('../images/save-progress@opt.png')}
      title={t('cabinet:SavePasswordModal.stage1.title')}
      subtitle={t('cabinet:SavePasswordModal.stage1.subtitle')}
    >
      <WideButton
        icon={require('../images/letter-24@opt.png')}
        text={t('cabinet:SavePasswordModal.stage1.email')}
        onPress={onEmail}
      />
      {socials.slice(0, wideCount).map(kind => (
        <SocialButton key={kind} kind={kind} style={styles.wide} onPress={() => signIn(kind)} />
      ))}
      {socials.length > wideCount && (
        <View style={styles.row}>
          {socials.slice(wideCount).map(kind => (
            <SocialButton key={kind} kind={kind} size="icon" onPress={() => signIn(kind)} />
          ))}
        </View>
      )}
    </Stage>
  );
}

const styles = StyleSheet.create({
  wide: { justifyContent: 'center', minHeight: moderateScale(44), borderRadius: moderateScale(SPACING.small) },
  row: { flexDirection: 'row', gap: moderateScale(SPACING.tiny) },
});
