import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { captureException } from '#/platform/crashReports';
import { RED } from '#/shared/colors';
import { useTypedWord } from '#/shared/hooks/useTypedWord';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZBasicInputField } from '#/shared/ZBasicInputField';

interface Props {
  /** Each of these words confirms. */
  words: readonly string[];
  placeholder: string;
  button: string;
  /** Does what can't be undone. If it fails, the parent can try again. */
  onConfirm: () => Promise<void>;
  onCancel: () => void;
}

/** The last question before something is deleted. The parent has to type a word to go on. */
export function WordForm({ words, placeholder, button, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  const { field, check } = useTypedWord(words);
  const [state, setState] = useState<'asking' | 'busy' | 'failed'>('asking');

  const confirm = async () => {
    if (state === 'busy' || !check()) return;
    setState('busy');
    try {
      await onConfirm();
    } catch (error) {
      captureException(error);
      setState('failed');
    }
  };

  return (
    <View style={styles.form}>
      <ZBasicInputField
        {...field}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        style={styles.field}
        returnKeyType="done"
        onSubmitEditing={confirm}
      />
      {state === 'failed' && (
        <Text role="alert" style={styles.error}>
          {t('personal:certificates.Certificate.somethingWentWrong')}
        </Text>
      )}
      <ZBasicButton
        type={ZBasicButtonTypes.ATTENTION}
        size={ZBasicButtonSizes.REGULAR}
        text={button}
        isLoading={state === 'busy'}
        onButtonPress={confirm}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.REGULAR}
        text={t('shared:cancel')}
        onButtonPress={onCancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: moderateScale(SPACING.small) },
  // A small font, as the placeholder is long in some languages and ends with the word to type.
  field: { ...textObject('regular', 'small', 'text'), lineHeight: undefined, height: moderateScale(48) },
  error: { ...textObject('bold', 'small', 'text'), color: RED, textAlign: 'center' },
});
