/*
 * Asks for a password twice and saves it with the address from the caller. `save` first lets
 * `findFault` check the two entries and calls `saveWayIn` only if they pass. Both sources of
 * failure give a text that ends up in the same message, and `onSaved` runs only when there is
 * none.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { checkPassword, fadeNextChange, saveWayIn } from '#/modules/login';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { TextField } from '#/shared/TextField';
import { textObject } from '#/shared/typography';
import { Message, Stage, WideButton } from './Stage';

/** The last step: address and password are saved together. */
export function PasswordStage({ email, onSaved }: { email: string; onSaved: () => void }) {
  const { t } = useTranslation();
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [message, setMessage] = useState('');
  const [isLoading, setLoading] = useState(false);

  // Reports one fault at a time, the password itself before the repetition. If both are wrong, the
  // parent first reads about the length. With no fault the result must be `undefined`, since `??`
  // in `save` would take an empty string for an answer and skip the saving.
  const findFault = (): string | undefined => {
    const wrong = checkPassword(password, repeated);
    if (wrong.password) return t('cabinet:SavePasswordModal.stage4.errorMinLength');
    return wrong.repeated && t('cabinet:SavePasswordModal.stage4.errorSamePasswords');
  };
  const save = async () => {
    setLoading(true);
    // The right side runs only if the local check found nothing, so a password that is too short
    // causes no call. What `saveWayIn` resolves to is shown as it is, and an empty result counts
    // as saved.
    const fault = findFault() ?? (await saveWayIn(email, password));
    setLoading(false);
    if (!fault) {
      onSaved();
      return;
    }
    fadeNextChange();
    setMessage(fault);
  };

  // Both fields are drawn from this list. The titles also serve as React keys, so they must differ
  // in every language.
  const fields = [
    { title: t('cabinet:SavePasswordModal.stage4.password'), value: password, setValue: setPassword },
    { title: t('cabinet:SavePasswordModal.stage4.repeatPassword'), value: repeated, setValue: setRepeated },
  ];
  return (
    <Stage
      picture={require('../images/save-progress-key@opt.png')}
      title={t('cabinet:SavePasswordModal.stage4.title')}
      subtitle={t('cabinet:SavePasswordModal.stage4.subtitle')}
    >
      <View style={styles.fields}>
        {fields.map(({ title, value, setValue }) => (
          <View key={title} style={styles.field}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <TextField
              type="password"
              label={title}
              placeholder="*******"
              value={value}
              error={message !== ''}
              onChange={text => {
                // The message is shared, and while it stands both fields are marked. An edit in
                // either one therefore clears it for both.
                setMessage('');
                setValue(text);
              }}
            />
          </View>
        ))}
      </View>
      <Message text={message} />
      <WideButton text={t('cabinet:SavePasswordModal.stage4.save')} isLoading={isLoading} onPress={save} />
    </Stage>
  );
}

/**
 * Equal `flex` values give the two fields the same width, side by side.
 */
const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: moderateScale(SPACING.small) },
  field: { flex: 1, minWidth: 0 },
  title: { ...textObject('bold', 'tiny', 'text'), marginBottom: moderateScale(SPACING.xtiny), color: 'white' },
});
