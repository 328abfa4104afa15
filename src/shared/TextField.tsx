import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { GREY, TEXT } from './colors';

import { moderateScale, SPACING } from './scaling';
import { textStyle } from './typography';

const PRESETS: Record<string, TextInputProps> = {
  email: {
    autoComplete: 'email',
    textContentType: 'emailAddress',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
  password: { autoComplete: 'password', textContentType: 'password', secureTextEntry: true },
  text: {},
};

export interface TextFieldProps {
  style?: StyleProp<ViewStyle>;
  value?: string;
  /** Its name for those who can't see it; the placeholder unless given. */
  label?: string;
  placeholder?: string;
  type?: 'email' | 'password' | 'text';
  onChange?: (text: string) => void;
  /** Paints the bottom edge red. */
  error?: boolean;
  testID?: string;
}

/** The white field of the landscape forms, resting on a coloured edge. */
export function TextField({
  style,
  value,
  placeholder,
  label = placeholder,
  type,
  onChange,
  error = false,
  testID,
}: TextFieldProps) {
  return (
    <View style={[styles.edge, error && styles.wrong, style]}>
      <TextInput
        accessibilityLabel={label}
        aria-invalid={error}
        testID={testID}
        allowFontScaling={false}
        disableFullscreenUI
        placeholderTextColor={GREY}
        style={styles.field}
        value={value}
        placeholder={placeholder}
        onChangeText={onChange}
        {...(type && PRESETS[type])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  edge: {
    paddingBottom: moderateScale(SPACING.xtiny),
    borderRadius: moderateScale(SPACING.small),
    backgroundColor: '#DEDEDE',
  },
  wrong: { backgroundColor: '#e57c73' },
  field: {
    ...textStyle(),
    // A line height of its own cuts letters off in fields.
    lineHeight: undefined,
    minHeight: 44,
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(16),
    borderRadius: moderateScale(SPACING.small),
    backgroundColor: '#FFFFFF',
    color: TEXT,
  },
});
