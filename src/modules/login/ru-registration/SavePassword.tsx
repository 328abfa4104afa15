import { useState } from 'react';
import { SettingsService } from '#/core/account/SettingsService';
import { REGISTRATION_TYPES, TRIGGER_FOR_LOGINS } from '#/core/enums';
import { ApiClient } from '#/core/http/ApiClient';
import { useForm } from '#/shared/hooks/useForm';
import { useTranslation } from '#/shell/i18n';
import { FormField } from '../FormField';
import { fadeNextChange } from '../fadeNextChange';
import { GreenButton } from '../GreenButton';
import { reportSignIn } from '../reportSignIn';
import { StageForm } from './StageForm';

const SHORTEST_PASSWORD = 6;

interface Props {
  email: string;
  onSaved: () => void;
}

/** The address gets its password, and both are saved. */
export function SavePassword({ email, onSaved }: Props) {
  const { t } = useTranslation();
  const { form, errors, setValue, setError } = useForm({ password: '' });
  const [isLoading, setLoading] = useState(false);

  const showError = (message: string) => {
    if (message === (errors?.password ?? '')) return;
    fadeNextChange();
    setError('password', message);
  };

  const save = async () => {
    if (isLoading) return;
    if (form.password.length < SHORTEST_PASSWORD) {
      showError(t('settings:SettingsScreen.modals.changePassword.error1'));
      return;
    }
    setLoading(true);
    try {
      const refusal = await saveWayIn(email, form.password);
      if (refusal) showError(refusal);
      else onSaved();
    } catch {
      // The client has told an outage already; the button is there to try again.
    }
    setLoading(false);
  };

  return (
    <StageForm
      title={t('cabinet:RuRegistrationScreen.SavePassword.title')}
      subtitle={t('cabinet:RuRegistrationScreen.SavePassword.subtitle')}
    >
      <FormField
        accessibilityLabel={t('cabinet:SavePasswordModal.stage4.password')}
        placeholder="- - - - - -"
        secureTextEntry
        textContentType="newPassword"
        autoComplete="new-password"
        passwordRules="minlength: 6;"
        returnKeyType="done"
        onSubmitEditing={save}
        errorMessage={errors?.password}
        value={form.password}
        onChangeText={text => {
          setValue('password', text);
          showError('');
        }}
      />
      <GreenButton text={t('cabinet:RuRegistrationScreen.save')} isLoading={isLoading} onPress={save} />
    </StageForm>
  );
}

/** Gives the server's words when it refuses one of the two. */
async function saveWayIn(email: string, password: string): Promise<string | undefined> {
  const { SAVE_PROGRESS, PASSWORD } = SettingsService.SETTING_TYPE;
  for (const body of [
    { settingType: SAVE_PROGRESS, email },
    { settingType: PASSWORD, password },
  ]) {
    const { errorMessages = {} } = await SettingsService.saveSettings(body);
    const [reason] = Object.values(errorMessages).flatMap(reasons => Object.values(reasons));
    if (reason) return reason;
  }
  // Access tokens tell whether the account is saved.
  ApiClient.resetAccessToken();
  await reportSignIn(REGISTRATION_TYPES.EMAIL, TRIGGER_FOR_LOGINS.RU_REGISTER, false);
}
