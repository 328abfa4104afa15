/*
 * Draws a titled text field with an error line below it. It keeps no state: the caller holds the
 * text and decides what counts as an error.
 */
import { StyleSheet, View } from 'react-native';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { TextField } from '#/shared/TextField';
import { textObject } from '#/shared/typography';

interface Props {
  title: string;
  value: string;
  /**
   * `undefined` and an empty string both mean no error. Any other text marks the field and is
   * shown below it, where a screen reader can announce it.
   */
  error?: string;
  onChange: (text: string) => void;
}

export function PupilField({ title, value, error, onChange }: Props) {
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <TextField type="text" placeholder={title} value={value} error={Boolean(error)} onChange={onChange} />
      {error ? (
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {error}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...textObject('bold', 'tiny', 'text'), marginBottom: moderateScale(SPACING.xtiny), color: '#D9CFFF' },
  error: { ...textObject('bold', 'tiny', 'text'), marginTop: moderateScale(SPACING.xtiny), color: '#FFB4B4' },
});
