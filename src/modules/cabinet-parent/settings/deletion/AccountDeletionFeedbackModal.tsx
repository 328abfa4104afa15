/*
 * Collects a free text answer, reports it and leads on to the confirmation of the deletion. The
 * text lives only in this component's state, so closing the modal in another way drops it unsent.
 * Nothing is deleted here: the next modal asks for a typed word first.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalProps } from '#/core/modals/modals';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZBasicInputField } from '#/shared/ZBasicInputField';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';
import { reportToUs } from './reportToUs';

/** Asks for the reason in the parent's own words. The modal that deletes the account comes next. */
export function AccountDeletionFeedbackModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  // While this is empty, the button is disabled, so an empty answer is never reported.
  const [answer, setAnswer] = useState('');
  // Serves as the accessibility label too, since the field has no visible label.
  const placeholder = t('settings:SettingsScreen.modals.deleteAccount.placeholder1');

  return (
    <VerticalModal onClose={onClose}>
      <ModalHead
        isDangerous
        icon={require('../images/bin-36@opt.png')}
        title={t('settings:SettingsScreen.modals.deleteAccount.title1')}
        subtitle={t('settings:SettingsScreen.modals.deleteAccount.subtitle1')}
      />
      <ZBasicInputField
        multiline
        autoCapitalize="sentences"
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        style={styles.field}
        value={answer}
        onChangeText={setAnswer}
      />
      <ZBasicButton
        type={ZBasicButtonTypes.PRIMARY}
        size={ZBasicButtonSizes.REGULAR}
        text={t('shared:send')}
        disabled={!answer}
        buttonStyles={styles.button}
        onButtonPress={() => {
          // This modal is told to close before the next one is requested. The report isn't
          // awaited, so the parent doesn't wait for it.
          onClose();
          reportToUs('pz_delete_account_reason_sent', { answer });
          ModalService.tryToActivateModal('ConfirmAccountDeletionVerticalModal');
        }}
      />
    </VerticalModal>
  );
}

const styles = StyleSheet.create({
  field: { height: moderateScale(132), textAlignVertical: 'top' },
  button: { marginTop: moderateScale(SPACING.small) },
});
