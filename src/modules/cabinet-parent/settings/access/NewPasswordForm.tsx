import { StyleSheet } from 'react-native';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { FormField, useNewPassword } from '#/modules/login';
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
  const { getField, clearError, submit, isSaving } = useNewPassword({ save });
  const getFieldProps = (name: 'password' | 'repeated') => {
    const field = getField(name);
    const type = (text: string) => {
      field.onChangeText(text);
      clearError(name);
    };
    return { ...field, placeholder: '- - - - - -', onChangeText: type };
  };

  return (
    <>
      <FormField label={label} {...getFieldProps('password')} />
      <FormField label={repeatLabel} {...getFieldProps('repeated')} returnKeyType="done" onSubmitEditing={submit} />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.REGULAR}
        text={button}
        isLoading={isSaving}
        buttonStyles={styles.button}
        onButtonPress={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: moderateScale(SPACING.regular) } });
