import { useContext, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, FadeIn } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { REGISTRATION_TYPES } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { getStoreUser } from '#/core/store/selectors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { RootContext } from '#/shell/RootContext';
import { LoginPage } from './LoginPage';
import type { WithTrigger } from './LoginStackParams';
import { QuietLink } from './QuietLink';
import { SocialButton } from './SocialButton';
import { useAvailableSocials } from './useAvailableSocials';
import { useSignIn } from './useSignIn';

const METHODS_ON_PAGE = 4;
const APPEARING = FadeIn.duration(250).easing(Easing.linear);

export function LoginMethodsScreen({ route }: { route: { params?: WithTrigger } }) {
  const { t } = useTranslation();
  const { reset } = useContext(RootContext);
  const trigger = route.params?.trigger;
  const { isLoading, registrationType, onLogin } = useSignIn(trigger, () =>
    getStoreUser() ? appStore.dispatch(loadUser()) : reset(),
  );
  const kinds = [REGISTRATION_TYPES.EMAIL, ...useAvailableSocials()];
  const pageCount = Math.ceil(kinds.length / METHODS_ON_PAGE);
  const [turns, setTurns] = useState(0);
  const first = (turns % pageCount) * METHODS_ON_PAGE;

  useEffect(() => {
    Analytics.reportEvent('authorization_showed', { trigger, auth_type: 'screen' }, ['appsFlyer']);
  }, [trigger]);

  const choose = (kind: REGISTRATION_TYPES) => {
    Analytics.reportEvent('authorization_button_pressed', { type: kind, trigger });
    onLogin(kind);
  };

  return (
    <LoginPage image={require('./images/key@opt.png')} title={t('start:Login1.title')}>
      <Animated.View
        key={first}
        entering={turns > 0 ? APPEARING : undefined}
        style={[styles.rows, pageCount > 1 && styles.fullPage]}
      >
        {kinds.slice(first, first + METHODS_ON_PAGE).map(kind => (
          <SocialButton
            key={kind}
            kind={kind}
            isLoading={isLoading && registrationType === kind}
            onPress={() => choose(kind)}
          />
        ))}
      </Animated.View>
      {pageCount > 1 && <QuietLink text={t('start:Login1.otherMethods')} onPress={() => setTurns(turns + 1)} />}
    </LoginPage>
  );
}

const ROW_HEIGHT = moderateScale(60);
const GAP = moderateScale(SPACING.small);

const styles = StyleSheet.create({
  rows: { alignSelf: 'stretch', gap: GAP },
  /** The link below stays under the finger, however short the last page is. */
  fullPage: { minHeight: METHODS_ON_PAGE * (ROW_HEIGHT + GAP) - GAP },
});
