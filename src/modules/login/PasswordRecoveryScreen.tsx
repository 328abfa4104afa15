import { useState } from 'react';
import { AuthService } from '#/core/account/AuthService';
import { useTranslation } from '#/core/language/i18n';
import { GreenButton } from './GreenButton';
import { LoginInput } from './LoginInput';
import { LoginPage } from './LoginPage';
import type { LoginScreenProps } from './LoginStackParams';
import { PageText } from './PageText';

export function PasswordRecoveryScreen({ navigation, route }: LoginScreenProps<'Login-3'>) {
  const { t } = useTranslation();
  const [identifier, setIdentifier] = useState('');
  const [isRefused, setRefused] = useState(false);
  const [isLoading, setLoading] = useState(false);

  const send = async () => {
    if (isLoading) return;
    setLoading(true);
    const address = await askForRecovery(identifier);
    setLoading(false);
    setRefused(!address);
    if (!address) return;
    // The way back from the notice leads to signing in, not to sending again.
    navigation.reset({
      index: 1,
      routes: [
        { name: 'Login-1', params: { trigger: route.params?.trigger } },
        { name: 'Login-4', params: { recovery: address } },
      ],
    });
  };

  return (
    <LoginPage image={require('./images/letter@opt.png')} title={t('start:Login3.title')}>
      <PageText>{t('start:Login3.subtitle')}</PageText>
      <LoginInput
        type="email"
        accessibilityLabel={t('start:Login3.subtitle').replace('\n', ' ')}
        placeholder="parent@example.com"
        returnKeyType="send"
        onSubmitEditing={send}
        error={isRefused}
        value={identifier}
        onChange={text => {
          setIdentifier(text);
          setRefused(false);
        }}
      />
      <GreenButton text={t('start:Login3.buttonText')} isLoading={isLoading} onPress={send} />
    </LoginPage>
  );
}

/** Where the server has sent the letter, in the form to show; nothing when it didn't. */
async function askForRecovery(identifier: string): Promise<string | undefined> {
  try {
    const { incorrectIdentifier, recovery } = await AuthService.recover(identifier);
    return incorrectIdentifier ? undefined : recovery?.secureIdentifier;
  } catch {
    return undefined;
  }
}
