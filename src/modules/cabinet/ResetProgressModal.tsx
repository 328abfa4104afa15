/*
 * Lets an action go ahead only after a shown keyword has been typed. The translated keyword goes
 * both into the subtitle and into `useTypedWord`, whose `field` drives the input and whose `check`
 * decides whether `confirm` may go on. The action itself comes with the modal's data as
 * `onConfirm`, and `LanguageQuestion` hands `confirm` the function that closes the dialog.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { useTypedWord } from '#/shared/hooks/useTypedWord';
import { Text } from '#/shared/Text';
import { TextField } from '#/shared/TextField';
import { RichText } from '#/shell/RichText';
import { useModalData } from '#/shell/useModalData';
import { LanguageQuestion } from './LanguageQuestion';

/** Asks to type a word that is shown on the screen, so that no stray press changes the child's language. */
export function ResetProgressModal({ onClose }: ModalProps) {
  const { t, i18n } = useTranslation();
  const { onConfirm } = useModalData<'ResetProgressModal'>();
  // A ref and not state, because it changes at once: a second press sees it even before the next
  // render.
  const isConfirmed = useRef(false);
  // The same string is shown and checked, so a change to its capitals has to be made here, for
  // both.
  const keyword = t('cabinet:ResetProgressModal.keyword').toLocaleUpperCase(i18n.language);
  const { field, check } = useTypedWord([keyword]);

  const confirm = (close: () => void) => {
    // A failed check leaves `isConfirmed` false, so the child can correct the word and press
    // again.
    if (isConfirmed.current || !check()) return;
    isConfirmed.current = true;
    onConfirm?.();
    close();
  };

  return (
    <LanguageQuestion
      onClose={onClose}
      height={260}
      title={t('cabinet:ResetProgressModal.title')}
      subtitle={
        <RichText
          i18nKey="cabinet:ResetProgressModal.subtitle"
          values={{ keyword }}
          components={{ yellow: <Text style={styles.keyword} /> }}
        />
      }
      confirmation={t('cabinet:ResetProgressModal.reset')}
      onConfirm={confirm}
      cancellation={t('cabinet:ResetProgressModal.cancel')}
    >
      <TextField
        type="text"
        placeholder={t('cabinet:ResetProgressModal.placeholder')}
        value={field.value}
        error={field.errorMessage}
        onChange={field.onChangeText}
      />
    </LanguageQuestion>
  );
}

const styles = StyleSheet.create({ keyword: { color: '#FFE566' } });
