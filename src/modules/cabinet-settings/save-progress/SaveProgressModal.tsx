import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { fadeNextChange } from '#/modules/login';
import { FramedModal } from '#/shared/FramedModal';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ChooseStage } from './ChooseStage';
import { EmailStage } from './EmailStage';
import { PasswordStage } from './PasswordStage';
import { Stage, WideButton } from './Stage';

/** A wizard that gives the account a sign-in, so that it can be opened on any device. */
export function SaveProgressModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const [stage, setStage] = useState<'choose' | 'email' | 'confirm' | 'password' | 'done'>('choose');
  const [email, setEmail] = useState('');
  const goTo = (next: typeof stage) => () => {
    fadeNextChange();
    setStage(next);
  };

  return (
    <FramedModal onClose={onClose}>
      {stage === 'choose' && <ChooseStage onEmail={goTo('email')} onClose={onClose} />}
      {stage === 'email' && <EmailStage email={email} setEmail={setEmail} onAccepted={goTo('confirm')} />}
      {stage === 'confirm' && (
        <Stage
          picture={require('../images/save-progress-letter@opt.png')}
          title={t('cabinet:SavePasswordModal.stage3.title')}
        >
          <Text style={styles.email}>{email}</Text>
          <WideButton text={t('cabinet:SavePasswordModal.stage3.next')} onPress={goTo('password')} />
          <WideButton color="purple" text={t('cabinet:SavePasswordModal.stage3.prev')} onPress={goTo('email')} />
        </Stage>
      )}
      {stage === 'password' && <PasswordStage email={email} onSaved={goTo('done')} />}
      {stage === 'done' && (
        <Stage
          picture={require('../images/save-progress-complete@opt.png')}
          title={t('cabinet:SavePasswordModal.stage5.title')}
          subtitle={t('cabinet:SavePasswordModal.stage5.subtitle')}
        >
          <WideButton text={t('cabinet:SavePasswordModal.stage5.next')} onPress={onClose} />
        </Stage>
      )}
    </FramedModal>
  );
}

const styles = StyleSheet.create({
  email: { ...textObject('bold', 'regular', 'text'), color: '#FFE566', textAlign: 'center' },
});
