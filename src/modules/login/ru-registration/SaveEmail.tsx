import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegistrationService } from '#/core/account/RegistrationService';
import { REGISTRATION_TYPES, TRIGGER_FOR_LOGINS } from '#/core/enums';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { useForm } from '#/shared/hooks/useForm';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { Analytics } from '#/shell/Analytics';
import { useTranslation } from '#/shell/i18n';
import { ModalService } from '#/shell/ModalService';
import { NavigationService } from '#/shell/NavigationService';
import { FormField } from '../FormField';
import { fadeNextChange } from '../fadeNextChange';
import { GreenButton } from '../GreenButton';
import { useSignIn } from '../useSignIn';
import { StageForm } from './StageForm';

const TRIGGER = TRIGGER_FOR_LOGINS.RU_REGISTER;

const PROVIDERS = [
  {
    kind: REGISTRATION_TYPES.VK,
    text: 'cabinet:RuRegistrationScreen.vk',
    icon: require('../images/vk-18@opt.png'),
  },
  {
    kind: REGISTRATION_TYPES.YANDEX,
    text: 'cabinet:RuRegistrationScreen.yandex',
    icon: require('../images/yandex-18@opt.png'),
  },
] as const;

interface Props {
  email: string;
  onAccepted: (email: string) => void;
}

/** The address that the server accepts for this account, or a sign-in that keeps working. */
export function SaveEmail({ email, onAccepted }: Props) {
  const { t } = useTranslation();
  const { form, errors, setValue, setError } = useForm({ email });
  const [isLoading, setLoading] = useState(false);
  const { onLogin } = useSignIn(TRIGGER, () => {
    NavigationService.goToTop();
    return appStore.dispatch(loadUser());
  });

  /** The screen comes by itself, to a child, too, and the company's page may sign in to another account. */
  const chooseProvider = (kind: REGISTRATION_TYPES) => {
    Analytics.reportEvent('authorization_button_pressed', { type: kind, trigger: TRIGGER });
    const onSuccess = () => onLogin(kind);
    ModalService.tryToActivateModal('ParentGateModal', { type: 'horizontal', trigger: TRIGGER, onSuccess });
  };

  const showError = (message: string) => {
    if (message === (errors?.email ?? '')) return;
    fadeNextChange();
    setError('email', message);
  };

  const save = async () => {
    if (isLoading) return;
    setLoading(true);
    Analytics.reportEvent('authorization_button_pressed', { type: REGISTRATION_TYPES.EMAIL, trigger: TRIGGER });
    const refusal = await findRefusal(form.email);
    setLoading(false);
    if (refusal === null) onAccepted(form.email);
    else if (refusal) showError(t(refusal));
  };

  return (
    <StageForm title={t('cabinet:RuRegistrationScreen.title')} subtitle={t('cabinet:RuRegistrationScreen.subtitle')}>
      <FormField
        accessibilityLabel={t('cabinet:SavePasswordModal.stage2.title')}
        placeholder="parent@example.com"
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        returnKeyType="done"
        onSubmitEditing={save}
        errorMessage={errors?.email}
        value={form.email}
        onChangeText={text => {
          setValue('email', text);
          showError('');
        }}
      />
      <GreenButton text={t('cabinet:RuRegistrationScreen.save')} isLoading={isLoading} onPress={save} />
      <View style={styles.providers}>
        {PROVIDERS.map(({ kind, text, icon }) => (
          <SoundOpacityTouchable
            key={kind}
            accessibilityLabel={t(text)}
            activeOpacity={0.5}
            style={styles.provider}
            onPress={() => chooseProvider(kind)}
          >
            <ZImage source={icon} style={styles.icon} />
            <Text style={styles.name}>{t(text)}</Text>
          </SoundOpacityTouchable>
        ))}
      </View>
    </StageForm>
  );
}

type RefusalText = `cabinet:SavePasswordModal.stage2.${'emailAddressInvalidFormat' | 'not_unique'}`;

/** The words for the server's refusal; nothing (null) when it takes the address, "" when it gives no known reason. */
async function findRefusal(email: string): Promise<RefusalText | '' | null> {
  try {
    const { errorMessages } = await RegistrationService.checkEmail(email);
    if (!errorMessages?.email) return null;
    if (errorMessages.email.notUnique) return 'cabinet:SavePasswordModal.stage2.not_unique';
    const isMalformed = Object.keys(errorMessages.email).some(reason => reason.includes('emailAddressInvalid'));
    return isMalformed ? 'cabinet:SavePasswordModal.stage2.emailAddressInvalidFormat' : '';
  } catch {
    // The client has told an outage already; the button is there to try again.
    return '';
  }
}

const styles = StyleSheet.create({
  providers: {
    flexDirection: 'row',
    gap: moderateScale(SPACING.small),
    marginTop: moderateScale(SPACING.small),
  },
  provider: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.tiny),
    height: moderateScale(48),
    borderWidth: moderateScale(2),
    borderBottomWidth: moderateScale(4),
    borderRadius: moderateScale(14),
    borderColor: '#C5D0E7',
  },
  icon: { width: moderateScale(18), height: moderateScale(18) },
  name: { ...textObject('bold', 'small', 'header'), color: '#39414B' },
});
