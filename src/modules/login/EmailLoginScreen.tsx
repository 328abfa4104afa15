import { useContext, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { AuthService } from '#/core/account/AuthService';
import { REGISTRATION_TYPES, type TRIGGER_FOR_LOGINS } from '#/core/enums';
import { isVerdict } from '#/core/http/keptRequests';
import { i18n, useTranslation } from '#/core/language/i18n';
import { AUTH_TOKEN_STORAGE_KEY, Storage } from '#/core/storage/Storage';
import { useForm } from '#/shared/hooks/useForm';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { RootContext } from '#/shell/RootContext';
import { FormField } from './FormField';
import { fadeNextChange } from './fadeNextChange';
import { GreenButton } from './GreenButton';
import { LoginPage } from './LoginPage';
import type { LoginScreenProps } from './LoginStackParams';
import { QuietLink } from './QuietLink';
import { reportSignIn } from './reportSignIn';

export function EmailLoginScreen({ navigation, route }: LoginScreenProps<'Login-2'>) {
  const { t } = useTranslation();
  const { reset } = useContext(RootContext);
  const { form, errors, setValue, setError } = useForm({ email: '', password: '' });
  const [isLoading, setLoading] = useState(false);
  const passwordField = useRef<TextInput>(null);
  const trigger = route.params?.trigger;
  const recover = usePressDown(() => navigation.navigate('Login-3', { trigger }));

  const type = (field: keyof typeof form) => (text: string) => {
    setValue(field, text);
    if (!errors?.password) return;
    fadeNextChange();
    setError('password', '');
  };

  const logIn = async () => {
    if (isLoading) return;
    setLoading(true);
    try {
      if (await signIn(form.email, form.password, trigger)) reset();
    } catch (error) {
      fadeNextChange();
      setError('password', explain(error));
    }
    setLoading(false);
  };

  return (
    <LoginPage image={require('./images/letter@opt.png')} title={t('start:Login2.title')}>
      {/* A form of its own, so that password managers see what belongs together. */}
      <View role="form" aria-label={t('start:Login2.title')} style={styles.form}>
        <FormField
          accessibilityLabel={t('start:Login2.loginPlaceholder')}
          placeholder={t('start:Login2.loginPlaceholder')}
          keyboardType="email-address"
          textContentType="username"
          autoComplete="email"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
          errorMessage={Boolean(errors?.password)}
          value={form.email}
          onChangeText={type('email')}
        />
        <FormField
          ref={passwordField}
          accessibilityLabel={t('cabinet:SavePasswordModal.stage4.password')}
          placeholder="* * * * * * *"
          secureTextEntry
          textContentType="password"
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={logIn}
          errorMessage={errors?.password}
          value={form.password}
          onChangeText={type('password')}
        />
        <GreenButton text={t('start:Login2.buttonText')} isLoading={isLoading} onPress={logIn} />
      </View>
      <QuietLink text={t('start:Login2.forgotPassword')} {...recover} />
    </LoginPage>
  );
}

const WRONG_LOGIN = new Error('Login or password are wrong');

/** Only the server knows that a login is wrong. While it fails, nobody may think that of a right password. */
function explain(error: unknown): string {
  const { response } = error as { response?: { status: number; data?: { message?: string } } };
  // After too many wrong passwords the server says how long to wait. Until then it refuses the right one, too.
  if (response?.status === 429 && response.data?.message) return response.data.message;
  if (error === WRONG_LOGIN || isVerdict(error)) return i18n.t('start:Ob3Steps.EmailScreen.validationError');
  return i18n.t(response ? 'shared:serverError' : 'personal:certificates.Certificate.somethingWentWrong');
}

/**
 * Signs in and stores the account's token on the device, where the next start finds it. False if the parent decides to
 * stay in the present account.
 */
async function signIn(login: string, password: string, trigger: TRIGGER_FOR_LOGINS | undefined): Promise<boolean> {
  const answer = await AuthService.loginViaEmail({ login, password });
  if (!answer) return false;
  const { refreshToken } = answer;
  if (!refreshToken) throw WRONG_LOGIN;
  await Promise.all([
    reportSignIn(REGISTRATION_TYPES.EMAIL, trigger, true),
    Storage.setItem(AUTH_TOKEN_STORAGE_KEY, refreshToken),
  ]);
  return true;
}

const styles = StyleSheet.create({ form: { alignSelf: 'stretch' } });
