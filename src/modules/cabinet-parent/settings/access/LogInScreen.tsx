import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { REGISTRATION_TYPES, TRIGGER_FOR_LOGINS } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { SocialButton, useAvailableSocials, useSignIn } from '#/modules/login';
import { PALE_BLUE } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { RootContext } from '#/shell/RootContext';
import { DetailsPage, PageTitle } from '../../DetailsPage';

const TRIGGER = TRIGGER_FOR_LOGINS.LOGIN_SETTINGS;

/** Signs in to another account that the family already has. */
export function LogInScreen() {
  const { t } = useTranslation();
  const { reset } = useContext(RootContext);
  const { isLoading, registrationType, onLogin } = useSignIn(TRIGGER, reset);
  const kinds = [REGISTRATION_TYPES.EMAIL, ...useAvailableSocials()];

  useEffect(() => {
    Analytics.reportEvent('authorization_showed', { trigger: TRIGGER, auth_type: 'screen' });
  }, []);

  return (
    <DetailsPage>
      <PageTitle
        picture={<ZImage source={require('../images/login-36@opt.png')} style={styles.picture} />}
        color={PALE_BLUE}
        title={t('start:Login1.title')}
      />
      <View style={styles.kinds}>
        {kinds.map(kind => (
          <SocialButton
            key={kind}
            kind={kind}
            text={kind === REGISTRATION_TYPES.EMAIL ? t('cabinet:SavePasswordModal.stage1.email') : undefined}
            isLoading={isLoading && registrationType === kind}
            onPress={() => {
              Analytics.reportEvent('authorization_button_pressed', { trigger: TRIGGER, type: kind });
              onLogin(kind);
            }}
          />
        ))}
      </View>
    </DetailsPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(48), height: moderateScale(48) },
  kinds: { gap: moderateScale(SPACING.small) },
});
