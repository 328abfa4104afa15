import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { GREY, PALE_EDGE, TEXT } from './colors';

import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';

export interface ZBasicInputFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
  label?: string;
  /** Turns the border pink; a text also stands below the field. */
  errorMessage?: string | boolean;
  wrapperStyles?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
  errorStyles?: StyleProp<TextStyle>;
}

/** The labelled field of the grown-ups' forms. */
export function ZBasicInputField({
  label,
  errorMessage,
  wrapperStyles,
  labelStyles,
  errorStyles,
  style,
  ...props
}: ZBasicInputFieldProps) {
  return (
    <View style={[styles.column, wrapperStyles]}>
      {label ? <Text style={[styles.label, labelStyles]}>{label}</Text> : null}
      <TextInput
        accessibilityLabel={label}
        aria-invalid={Boolean(errorMessage)}
        allowFontScaling={false}
        autoCapitalize="none"
        autoCorrect={false}
        disableFullscreenUI
        placeholderTextColor={GREY}
        {...props}
        style={[styles.field, Boolean(errorMessage) && styles.wrong, style]}
      />
      {errorMessage && typeof errorMessage === 'string' ? (
        <Text accessibilityLiveRegion="polite" style={[styles.error, errorStyles]}>
          {errorMessage}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', marginTop: moderateScale(SPACING.small) },
  label: { ...textObject('regular', 'small', 'text'), marginBottom: moderateScale(SPACING.tiny), color: GREY },
  field: {
    ...textObject('regular', 'regular', 'text'),
    width: '100%',
    height: Math.max(44, moderateScale(42)),
    paddingHorizontal: moderateScale(SPACING.small),
    paddingTop: moderateScale(8),
    paddingBottom: moderateScale(10),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(SPACING.regular),
    borderColor: PALE_EDGE,
    color: TEXT,
  },
  wrong: { borderColor: '#FFB4B4' },
  error: { ...textObject('regular', 'tiny', 'text'), marginTop: moderateScale(SPACING.xtiny), color: '#FF5B4D' },
});
