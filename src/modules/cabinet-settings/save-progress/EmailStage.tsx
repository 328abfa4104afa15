/*
 * Asks for the e-mail address and moves on once `checkEmail` has no objection. The caller holds
 * the address, while the message and the loading state live here.
 */
import { useState } from 'react';
import { useTranslation } from '#/core/language/i18n';
import { checkEmail, fadeNextChange } from '#/modules/login';
import { TextField } from '#/shared/TextField';
import { Message, Stage, WideButton } from './Stage';

interface Props {
  email: string;
  setEmail: (email: string) => void;
  onAccepted: () => void;
}

export function EmailStage({ email, setEmail, onAccepted }: Props) {
  const { t } = useTranslation();
  const [message, setMessage] = useState('');
  const [isLoading, setLoading] = useState(false);

  const submit = async () => {
    setLoading(true);
    // The result is the text to show if the address is refused, and empty or missing if it's
    // accepted.
    const refusal = await checkEmail(email);
    setLoading(false);
    if (!refusal) {
      onAccepted();
      return;
    }
    fadeNextChange();
    setMessage(refusal);
  };

  return (
    <Stage
      picture={require('../images/save-progress-letter@opt.png')}
      title={t('cabinet:SavePasswordModal.stage2.title')}
    >
      <TextField
        type="email"
        placeholder="anna@example.com"
        value={email}
        error={message !== ''}
        onChange={text => {
          // The old message was about the old text, so the first edit removes it along with the
          // mark on the field.
          setMessage('');
          setEmail(text);
        }}
      />
      <Message text={message} />
      <WideButton text={t('cabinet:SavePasswordModal.stage2.buttonText')} isLoading={isLoading} onPress={submit} />
    </Stage>
  );
}
