/*
 * Shows the server's sign-in page in a web view and acts on the one outcome it posts back. The
 * page's message is parsed, then either an error is shown and the screen closes, or the tokens are
 * kept, the sign-in is reported and the app is reset, in that order. A `social` that has no web
 * page falls back to the list of login methods. Loading, shown and failed states decide whether
 * the spinner, the page or the retry view is visible.
 */
import { useContext, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mayLeaveAccount } from '#/core/account/mayLeaveAccount';
import { ApiClient } from '#/core/http/ApiClient';
import { getApiUrl } from '#/core/http/ApiService';
import { useTranslation } from '#/core/language/i18n';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { showAlert } from '#/platform/alert';
import { ServerPageView } from '#/platform/ServerPageView';
import { CloseIconWithoutCircle } from '#/shared/CloseIconWithoutCircle';
import { TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { RootContext } from '#/shell/RootContext';
import { LoginMethodsScreen } from './LoginMethodsScreen';
import type { LoginScreenProps } from './LoginStackParams';
import { reportSignIn } from './reportSignIn';
import { parseSocialSignInMessage, type SocialSignInSuccess } from './socialSignInMessage';
import { isWebPageKind } from './useSignIn';

type Props = LoginScreenProps<'Webview'>;

/**
 * The check sits in a component of its own, so that the hooks of `SignInPage` run just for an
 * accepted `social`.
 */
export function SocialSignInWebView(props: Props) {
  // A link from outside may name any `social`. It becomes a part of the address, and the page there gets the account's
  // token.
  return isWebPageKind(props.route.params.social) ? <SignInPage {...props} /> : <LoginMethodsScreen {...props} />;
}

/** The server's page for signing in with another company; it does everything and tells the outcome. */
function SignInPage({ route }: Props) {
  const { t, i18n } = useTranslation();
  const goBack = useGoBack();
  const { reset } = useContext(RootContext);
  const { top, bottom } = useSafeArea();
  const { social, trigger } = route.params;
  // The page is mounted while `loading` and `shown`, with the spinner beside it until it loads.
  // `failed` unmounts it, so going back to `loading` on a retry mounts a new view that requests
  // the address again.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // A ref and not state, because it must hold at once: a second message may come before the next
  // render, or while the first one still waits for an answer.
  const isDone = useRef(false);

  const handleMessage = async (text: string) => {
    const message = parseSocialSignInMessage(text);
    // Messages that tell no outcome leave `isDone` untouched, so the page can post others before
    // the real one.
    if (!message || isDone.current) return;
    isDone.current = true;
    if (message.errorMessage !== undefined) {
      showAlert(message.socialName ?? '', message.errorMessage);
      goBack();
      return;
    }
    // Asked just when the sign-in belongs to an account that existed before, since going on would
    // swap the current account for it. This stands before `keepTokens`, so a refusal leaves the
    // stored tokens as they were.
    if (message.alreadyRegistered && !(await mayLeaveAccount())) {
      goBack();
      return;
    }
    // The stored token has to be written before `reset`, and the report is awaited so that it also
    // comes first.
    await keepTokens(message);
    await reportSignIn(social, trigger, Boolean(message.alreadyRegistered));
    reset();
  };

  // Sent as a bearer header so that the server can tie the sign-in to the current account. Without
  // a token the spread adds nothing and the header is left out.
  const refreshToken = ApiClient.getRefreshToken();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      {state === 'loading' && <Spinner size={moderateScale(36)} color={TEXT} style={styles.spinner} />}
      {state === 'failed' && <LoadFailedView onRetry={() => setState('loading')} />}
      {state !== 'failed' && (
        <ServerPageView
          title={t('personal:SettingsScreen.loginIntoAccount')}
          address={`${getApiUrl()}/auth/social-network/${social}?app=true&locale=${i18n.language}`}
          headers={{
            Locale: i18n.language,
            ...(refreshToken && { Authorization: `Bearer ${refreshToken}` }),
          }}
          onLoad={() => setState('shown')}
          onError={() => setState('failed')}
          onMessage={handleMessage}
        />
      )}
      <CloseIconWithoutCircle
        positionStyle={{ top: top + MARGIN, right: MARGIN }}
        iconStyle={styles.cross}
        onClose={goBack}
      />
    </View>
  );
}

/**
 * Handles each token on its own: a missing one leaves the value in `ApiClient` unchanged. The
 * refresh token also goes to storage, while the access token is handed to `ApiClient` alone.
 */
async function keepTokens({ refreshToken, accessToken }: SocialSignInSuccess): Promise<void> {
  if (refreshToken) {
    ApiClient.setToken(refreshToken);
    await Storage.setItem(AUTH_TOKEN_STORAGE_KEY, refreshToken);
  }
  if (accessToken) ApiClient.setAccessToken(accessToken);
}

const MARGIN = moderateScale(SPACING.tiny);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFF' },
  spinner: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  cross: { width: moderateScale(24), height: moderateScale(24) },
});
