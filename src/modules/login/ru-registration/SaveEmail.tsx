/*
 * First stage of the flow: takes an e-mail address, or starts a sign-in with one of two providers.
 * The address goes through `checkEmail`, and either its refusal appears under the field or the
 * address is handed to the parent component. A provider is reached through the parental gate,
 * after which `useSignIn` takes over. Nothing is saved here for the e-mail way; that happens after
 * the password.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { REGISTRATION_TYPES, TRIGGER_FOR_LOGINS } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { loadUser } from '#/core/store/authThunks';
import { useForm } from '#/shared/hooks/useForm';
import { moderateScale, SPACING } from '#/shared/scaling';
import { FormField } from '../FormField';
import { fadeNextChange } from '../fadeNextChange';
import { GreenButton } from '../GreenButton';
import { SocialButton } from '../SocialButton';
import { useSignIn } from '../useSignIn';
import { checkEmail } from '../wayIn';
import { StageForm } from './StageForm';

/**
 * One trigger for the gate, the sign-in and the analytics events, so that they are counted under
 * the same source.
 */
const TRIGGER = TRIGGER_FOR_LOGINS.RU_REGISTER;

/**
 * `as const` keeps the translation keys as literal types instead of plain strings.
 */
const PROVIDERS = [
  { kind: REGISTRATION_TYPES.VK, text: 'cabinet:RuRegistrationScreen.vk' },
  { kind: REGISTRATION_TYPES.YANDEX, text: 'cabinet:RuRegistrationScreen.yandex' },
] as const;

interface Props {
  email: string;
  onAccepted: (email: string) => void;
}

/** Asks for an e-mail address that the server accepts for this account, or for a sign-in that keeps working. */
export function SaveEmail({ email, onAccepted }: Props) {
  const { t } = useTranslation();
  const { form, errors, setValue, setError } = useForm({ email });
  const [isLoading, setLoading] = useState(false);
  // The callback is for a provider newly linked to this account: it leaves the flow, then loads
  // the user again so that the store learns of the link. A sign-in to an account known before
  // doesn't come here; `useSignIn` resets the app instead.
  const { onLogin } = useSignIn(TRIGGER, () => {
    NavigationService.goToTop();
    return appStore.dispatch(loadUser());
  });

  /**
   * Opens the sign-in behind the parental gate. The screen appears by itself, also before a child, and the company's
   * page may sign in to another account.
   */
  const chooseProvider = (kind: REGISTRATION_TYPES) => {
    // Reported before the gate opens, so it counts presses, including those where the gate is
    // never passed.
    Analytics.reportEvent('authorization_button_pressed', { type: kind, trigger: TRIGGER });
    const onSuccess = () => onLogin(kind);
    ModalService.tryToActivateModal('ParentGateModal', { type: 'horizontal', trigger: TRIGGER, onSuccess });
  };

  // An empty message clears the error. Typing calls this at each change, so an unchanged message
  // returns early; otherwise a layout animation would be set up with no error to fade.
  // `fadeNextChange` has to precede `setError`, as it applies to the next layout change.
  const showError = (message: string) => {
    if (message === (errors?.email ?? '')) return;
    fadeNextChange();
    setError('email', message);
  };

  // The guard is needed because the keyboard's done key calls this too, not just the button.
  // `checkEmail` gives the words of a refusal, or something falsy when the address is accepted.
  const save = async () => {
    if (isLoading) return;
    setLoading(true);
    Analytics.reportEvent('authorization_button_pressed', { type: REGISTRATION_TYPES.EMAIL, trigger: TRIGGER });
    const refusal = await checkEmail(form.email);
    setLoading(false);
    if (refusal) showError(refusal);
    else onAccepted(form.email);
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
          // An old refusal no longer fits the edited address, so it goes away with the first
          // change.
          setValue('email', text);
          showError('');
        }}
      />
      <GreenButton text={t('cabinet:RuRegistrationScreen.save')} isLoading={isLoading} onPress={save} />
      <View style={styles.providers}>
        {PROVIDERS.map(({ kind, text }) => (
          <SocialButton key={kind} kind={kind} text={t(text)} size="small" onPress={() => chooseProvider(kind)} />
        ))}
      </View>
    </StageForm>
  );
}

const styles = StyleSheet.create({
  providers: {
    flexDirection: 'row',
    gap: moderateScale(SPACING.small),
    marginTop: moderateScale(SPACING.small),
  },
});
