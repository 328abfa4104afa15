/*
 * Removes the current user once WordForm has accepted a typed word, then logs out and resets the
 * app's root. WordForm waits for these steps: if one rejects, those after it are skipped, the
 * modal stays open with an error and the parent can try again.
 */
import { useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { UserApi } from '#/core/account/UserApi';
import { UserService } from '#/core/account/UserService';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { RED } from '#/shared/colors';
import { Text } from '#/shared/Text';
import { RichText } from '#/shell/RichText';
import { RootContext } from '#/shell/RootContext';
import { useModalData } from '#/shell/useModalData';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';
import { reportToUs } from './reportToUs';
import { WordForm } from './WordForm';

/** Deletes the account for good, after the parent has typed a word. */
export function ConfirmAccountDeletionVerticalModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'ConfirmAccountDeletionVerticalModal'>();
  const { reset } = useContext(RootContext);
  // An effect event can read the trigger without making it a dependency, so the opening is
  // reported once.
  const reportOpening = useEffectEvent(() => reportToUs('pz_delete_account_popup_showed', { trigger }));
  useEffect(() => reportOpening(), []);

  // Has three uses: the button's text, the word shown in the subtitle and one of the accepted
  // answers.
  const word = t('settings:SettingsScreen.modals.deleteAccount.delete_button');
  // The second accepted answer, which the placeholder names.
  const keyword = t('settings:SettingsScreen.modals.deleteAccount.deleteKeyword');
  return (
    <VerticalModal onClose={onClose}>
      <ModalHead
        isDangerous
        icon={require('../images/bin-36@opt.png')}
        title={t('settings:SettingsScreen.modals.deleteAccount.title')}
        subtitle={
          <RichText
            i18nKey="settings:SettingsScreen.modals.deleteAccount.subtitle"
            values={{ word }}
            components={{ tag: <Text style={styles.word} /> }}
          />
        }
      />
      <WordForm
        words={[word, keyword]}
        placeholder={t('settings:SettingsScreen.modals.deleteAccount.placeholder2', { keyword })}
        button={word}
        onConfirm={async () => {
          reportToUs('pz_account_deleted', { trigger });
          // The request is about the current user, so it has to come before the logout.
          await UserApi.removeCurrentUser();
          await UserService.logout();
          // Reached only when both calls have succeeded.
          reset();
          onClose();
        }}
        onCancel={onClose}
      />
    </VerticalModal>
  );
}

const styles = StyleSheet.create({ word: { color: RED, textTransform: 'uppercase' } });
