/*
 * Has the server reset the progress of the user's card after a typed word, then forgets the
 * presents and resets the app's root. The steps run in order inside WordForm's confirmation, so a
 * failure stops the rest and leaves the form open for another try.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { UserApi } from '#/core/account/UserApi';
import { forgetPresents } from '#/core/collections/present';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { appStore } from '#/core/store/appStore';
import { GREEN } from '#/shared/colors';
import { Text } from '#/shared/Text';
import { RichText } from '#/shell/RichText';
import { RootContext } from '#/shell/RootContext';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';
import { reportToUs } from './reportToUs';
import { WordForm } from './WordForm';

/** Deletes the child's progress, after the parent has typed a word. The account stays. */
export function ResetProgressVerticalModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { reset } = useContext(RootContext);
  useEffect(() => reportToUs('pz_reset_progress_popup_showed'), []);

  // Read from the store without a subscription: a later change of the card doesn't render the
  // modal again by itself.
  const cardId = appStore.getState().auth.user?.cardId;
  // The same word appears in the subtitle and is the one that WordForm accepts.
  const keyword = t('cabinet:ResetProgressModal.keyword');
  return (
    <VerticalModal onClose={onClose}>
      <ModalHead
        isDangerous
        icon={require('../images/warning-36@opt.png')}
        title={t('settings:SettingsScreen.modals.deleteAccount.title2')}
        subtitle={
          <RichText
            i18nKey="cabinet:ResetProgressModal.subtitle"
            values={{ keyword }}
            components={{ yellow: <Text style={styles.word} /> }}
          />
        }
      />
      <WordForm
        // Without a `cardId` there is nothing to reset: no word is then accepted.
        words={cardId ? [keyword] : []}
        placeholder={t('settings:SettingsScreen.modals.deleteAccount.placeholder')}
        button={t('settings:SettingsScreen.modals.deleteAccount.resetProgress')}
        onConfirm={async () => {
          await UserApi.resetUserProgress({ cardId: cardId ?? null });
          // Waits for the server's reset, so a refused reset leaves the presents alone.
          await forgetPresents();
          reset();
          onClose();
          // Comes last, so that only a reset that went through is reported.
          reportToUs('pz_progress_reset');
        }}
        onCancel={onClose}
      />
    </VerticalModal>
  );
}

const styles = StyleSheet.create({ word: { color: GREEN, textTransform: 'uppercase' } });
