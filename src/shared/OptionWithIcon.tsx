import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { TEXT } from './colors';

import { SoundOpacityTouchable, type SoundOpacityTouchableProps } from './SoundOpacityTouchable';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';

export interface OptionWithIconProps extends Omit<SoundOpacityTouchableProps, 'children'> {
  /** Gives the label in the current language. */
  text: () => string;
  /** After the label. */
  icon?: ReactNode;
  isActive?: boolean;
  activeWrapperStyles?: StyleProp<ViewStyle>;
  activeTextStyles?: StyleProp<TextStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A compact row with a label and whatever belongs at its end. */
export function OptionWithIcon({
  text,
  icon,
  isActive = false,
  style,
  activeWrapperStyles,
  activeTextStyles,
  textStyles,
  ...props
}: OptionWithIconProps) {
  return (
    <SoundOpacityTouchable
      aria-selected={isActive}
      {...props}
      style={[styles.row, style, isActive && activeWrapperStyles]}
    >
      <Text style={[styles.label, textStyles, isActive && activeTextStyles]}>{text()}</Text>
      {icon}
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: moderateScale(50),
    marginVertical: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.small),
    paddingVertical: moderateScale(SPACING.tiny),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(SPACING.regular),
  },
  label: { ...textObject('bold'), flexShrink: 1, maxWidth: moderateScale(270), color: TEXT },
});
