import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { GREY, PALE_EDGE, TEXT } from '#/shared/colors';
import { moderateScale } from '#/shared/scaling';
import { textStyle } from '#/shared/typography';

const PRESETS = {
  email: {
    autoComplete: 'email',
    textContentType: 'emailAddress',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    autoCorrect: false,
  },
  password: { autoComplete: 'current-password', textContentType: 'password', secureTextEntry: true },
  text: {},
} satisfies Record<string, TextInputProps>;

export interface LoginInputProps extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'style'> {
  type?: keyof typeof PRESETS;
  /** Receives the whole text after every change. */
  onChange?: (text: string) => void;
  error?: boolean;
  borderColor?: string;
  style?: StyleProp<TextStyle>;
}

/** The large field of pages that ask for one thing only. */
export function LoginInput({
  type = 'text',
  onChange,
  error = false,
  borderColor = PALE_EDGE,
  style,
  ...props
}: LoginInputProps) {
  return (
    <TextInput
      aria-invalid={error}
      allowFontScaling={false}
      placeholderTextColor={GREY}
      {...PRESETS[type]}
      {...props}
      style={[styles.input, { borderColor: error ? '#E57C73' : borderColor }, style]}
      onChangeText={onChange}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...textStyle('bold', 'regular', 'header'),
    // A line height of its own cuts letters off in fields.
    lineHeight: undefined,
    alignSelf: 'stretch',
    height: moderateScale(66),
    paddingHorizontal: moderateScale(16),
    borderWidth: moderateScale(4),
    borderRadius: moderateScale(18),
    color: TEXT,
  },
});
