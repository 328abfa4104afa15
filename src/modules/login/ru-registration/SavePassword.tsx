/*
 * Second stage of the flow: takes one password for the address accepted before and saves the two
 * together. A local check comes first, then `saveWayIn`; a message from either one lands under the
 * same field. On success the parent component moves on to the last stage.
 */
import { useState } from 'react';
import { TRIGGER_FOR_LOGINS } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { useForm } from '#/shared/hooks/useForm';
import { FormField } from '../FormField';
import { fadeNextChange } from '../fadeNextChange';
import { GreenButton } from '../GreenButton';
import { NEW_PASSWORD } from '../useNewPassword';
import { checkPassword, saveWayIn } from '../wayIn';
import { StageForm } from './StageForm';

interface Props {
  email: string;
  onSaved: () => void;
}

/** Asks for a password to the address, and saves both. */
export function SavePassword({ email, onSaved }: Props) {
  const { t } = useTranslation();
  const { form, errors, setValue, setError } = useForm({ password: '' });
  const [isLoading, setLoading] = useState(false);

  // Skips an unchanged message, so that typing without an error shown sets up no animation.
  const showError = (message: string) => {
    if (message === (errors?.password ?? '')) return;
    fadeNextChange();
    setError('password', message);
  };

  const save = async () => {
    if (isLoading) return;
    // Called without a repetition, as this form has a single field. A mistake returns before
    // loading begins, so the button doesn't flash a spinner and `saveWayIn` isn't called.
    const mistake = checkPassword(form.password).password;
    if (mistake) {
      showError(mistake);
      return;
    }
    setLoading(true);
    // Resolves to the words to show when saving is refused, and to something falsy on success.
    const refusal = await saveWayIn(email, form.password, TRIGGER_FOR_LOGINS.RU_REGISTER);
    setLoading(false);
    if (refusal) showError(refusal);
    else onSaved();
  };

  return (
    <StageForm
      title={t('cabinet:RuRegistrationScreen.SavePassword.title')}
      subtitle={t('cabinet:RuRegistrationScreen.SavePassword.subtitle')}
    >
      <FormField
        accessibilityLabel={t('cabinet:SavePasswordModal.stage4.password')}
        placeholder="- - - - - -"
        {...NEW_PASSWORD}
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
