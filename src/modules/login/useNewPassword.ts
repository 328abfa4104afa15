import { useState } from 'react';
import { useForm } from '#/shared/hooks/useForm';
import { fadeNextChange } from './fadeNextChange';
import { checkPassword } from './wayIn';

/** What a field for a new password tells the device's keyboard and its password manager. */
export const NEW_PASSWORD = {
  secureTextEntry: true,
  textContentType: 'newPassword',
  autoComplete: 'new-password',
  passwordRules: 'minlength: 6;',
} as const;

interface Options {
  /** Gives the words to show when the password isn't saved. */
  save: (password: string) => Promise<string | undefined>;
  /** Called in place of `save` when the password is too short or its repetition differs. */
  onMistake?: () => void;
}

/** The two fields of a new password, typed twice, and what their button does. */
export function useNewPassword({ save, onMistake }: Options) {
  const { form, errors, setValue, setError } = useForm({ password: '', repeated: '' });
  const [isSaving, setSaving] = useState(false);

  const submit = async () => {
    if (isSaving) return;
    const messages = checkPassword(form.password, form.repeated);
    if (messages.password || messages.repeated) onMistake?.();
    else {
      setSaving(true);
      messages.repeated = await save(form.password);
      setSaving(false);
    }
    fadeNextChange();
    setError('password', messages.password ?? '');
    setError('repeated', messages.repeated ?? '');
  };

  const getField = (name: keyof typeof form) => ({
    ...NEW_PASSWORD,
    value: form[name],
    errorMessage: errors?.[name],
    onChangeText: (text: string) => setValue(name, text),
  });

  return { getField, clearError: (name: keyof typeof form) => setError(name, ''), submit, isSaving };
}
