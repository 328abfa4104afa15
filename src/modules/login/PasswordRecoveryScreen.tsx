import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AuthService } from '#/core/account/AuthService';
import { useTranslation } from '#/core/language/i18n';
import { RED } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { GreenButton } from './GreenButton';
import { LoginInput } from './LoginInput';
import { LoginPage } from './LoginPage';
import type { LoginScreenProps } from './LoginStackParams';
import { PageText } from './PageText';

export function PasswordRecoveryScreen({ navigation, route }: LoginScreenProps<'Login-3'>) {
  const { t } = useTranslation();
  const [identifier, setIdentifier] = useState('');
  const [isRefused, setRefused] = useState(false);
  const [isUnsent, setUnsent] = useState(false);
  const [isLoading, setLoading] = useState(false);

  const send = async () => {
    if (isLoading) return;
    setLoading(true);
    setUnsent(false);
    const answer = await AuthService.recover(identifier).catch(() => undefined);
    const address = answer?.incorrectIdentifier ? undefined : answer?.recovery?.secureIdentifier;
    setLoading(false);
    setRefused(Boolean(answer && !address));
    setUnsent(!answer);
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
      {/* No letter was sent, as without a network, or if the server has no mail account. */}
      {isUnsent && (
        <PageText role="alert" style={styles.error}>
          {t('personal:certificates.Certificate.somethingWentWrong')}
        </PageText>
      )}
      <GreenButton text={t('start:Login3.buttonText')} isLoading={isLoading} onPress={send} />
    </LoginPage>
  );
}

const styles = StyleSheet.create({ error: { marginTop: moderateScale(SPACING.small), color: RED } });
