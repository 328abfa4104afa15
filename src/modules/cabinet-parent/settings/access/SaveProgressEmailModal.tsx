import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { checkEmail, FormField, fadeNextChange, saveWayIn } from '#/modules/login';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZBasicButton, type ZBasicButtonProps } from '#/shared/ZBasicButton';
import { VerticalModal } from '../../VerticalModal';
import { ModalHead } from '../ModalHead';
import { NewPasswordForm } from './NewPasswordForm';

type Stage = 'address' | 'confirmation' | 'password' | 'saved';

/** Saves the account by an e-mail address and a password. */
export function SaveProgressEmailModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const [stage, setStage] = useState<Stage>('address');
  const [email, setEmail] = useState('');

  return (
    <VerticalModal onClose={onClose} style={styles.column}>
      {stage === 'address' && (
        <AddressStage email={email} setEmail={setEmail} onAccepted={() => setStage('confirmation')} />
      )}
      {stage === 'confirmation' && (
        <>
          <ModalHead
            icon={require('../images/mail-36@opt.png')}
            title={t('cabinet:SavePasswordModal.stage3.title')}
            subtitle={email}
          />
          <Button text={t('shared:continue')} onButtonPress={() => setStage('password')} />
          <Button
            type={ZBasicButtonTypes.SECONDARY}
            text={t('cabinet:SavePasswordModal.stage3.prev')}
            onButtonPress={() => setStage('address')}
          />
        </>
      )}
      {stage === 'password' && (
        <>
          <ModalHead
            icon={require('../images/password-36@opt.png')}
            title={t('cabinet:SavePasswordModal.stage4.title')}
            subtitle={t('cabinet:SavePasswordModal.stage4.subtitle')}
          />
          <NewPasswordForm
            label={t('cabinet:SavePasswordModal.stage4.password')}
            repeatLabel={t('cabinet:SavePasswordModal.stage4.repeatPassword')}
            button={t('cabinet:SavePasswordModal.stage4.save')}
            save={async password => {
              const refusal = await saveWayIn(email, password);
              if (!refusal) setStage('saved');
              return refusal;
            }}
          />
        </>
      )}
      {stage === 'saved' && (
        <>
          <ModalHead
            icon={require('../images/confirm-36@opt.png')}
            title={t('cabinet:SavePasswordModal.stage5.title')}
            subtitle={t('cabinet:SavePasswordModal.stage5.subtitle')}
          />
          <Button text={t('shared:continue')} onButtonPress={onClose} />
        </>
      )}
    </VerticalModal>
  );
}

interface AddressProps {
  email: string;
  setEmail: (email: string) => void;
  onAccepted: () => void;
}

function AddressStage({ email, setEmail, onAccepted }: AddressProps) {
  const { t } = useTranslation();
  const [error, setError] = useState('');
  const [isLoading, setLoading] = useState(false);

  const submit = async () => {
    if (isLoading || !email) return;
    setLoading(true);
    const refusal = await checkEmail(email);
    setLoading(false);
    if (!refusal) return onAccepted();
    fadeNextChange();
    setError(refusal);
  };

  return (
    <>
      <ModalHead icon={require('../images/mail-36@opt.png')} title={t('cabinet:SavePasswordModal.stage2.title')} />
      <FormField
        accessibilityLabel={t('cabinet:SavePasswordModal.stage2.title')}
        placeholder="parent@example.com"
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        returnKeyType="next"
        onSubmitEditing={submit}
        errorMessage={error}
        value={email}
        onChangeText={text => {
          setEmail(text);
          setError('');
        }}
      />
      <Button
        text={t('cabinet:SavePasswordModal.stage2.buttonText')}
        disabled={!email}
        isLoading={isLoading}
        onButtonPress={submit}
      />
    </>
  );
}

function Button({ type = ZBasicButtonTypes.PRIMARY, ...props }: Partial<ZBasicButtonProps>) {
  return <ZBasicButton type={type} size={ZBasicButtonSizes.REGULAR} {...props} />;
}

const styles = StyleSheet.create({ column: { gap: moderateScale(SPACING.small) } });
