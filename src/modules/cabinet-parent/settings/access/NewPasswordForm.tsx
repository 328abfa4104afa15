import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { checkPassword, FormField, fadeNextChange } from '#/modules/login';
import { useForm } from '#/shared/hooks/useForm';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZBasicButton } from '#/shared/ZBasicButton';

interface Props {
  label: string;
  repeatLabel: string;
  button: string;
  /** Gives the words to show when the password isn't saved. */
  save: (password: string) => Promise<string | undefined>;
}

/** A new password, typed twice. */
export function NewPasswordForm({ label, repeatLabel, button, save }: Props) {
  const { form, errors, setValue, setError } = useForm({ password: '', repeated: '' });
  const [isLoading, setLoading] = useState(false);

  const submit = async () => {
    if (isLoading) return;
    const mistakes = checkPassword(form.password, form.repeated);
    if (!mistakes.password && !mistakes.repeated) {
      setLoading(true);
      mistakes.password = await save(form.password);
      setLoading(false);
    }
    fadeNextChange();
    setError('password', mistakes.password ?? '');
    setError('repeated', mistakes.repeated ?? '');
  };

  const getFieldProps = (name: keyof typeof form) =>
    ({
      placeholder: '- - - - - -',
      secureTextEntry: true,
      textContentType: 'newPassword',
      autoComplete: 'new-password',
      passwordRules: 'minlength: 6;',
      errorMessage: errors?.[name],
      value: form[name],
      onChangeText: (text: string) => {
        setValue(name, text);
        setError(name, '');
      },
    }) as const;

  return (
    <>
      <FormField label={label} {...getFieldProps('password')} />
      <FormField label={repeatLabel} {...getFieldProps('repeated')} returnKeyType="done" onSubmitEditing={submit} />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.REGULAR}
        text={button}
        isLoading={isLoading}
        buttonStyles={styles.button}
        onButtonPress={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: moderateScale(SPACING.regular) } });
