import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { LIGHT_GREEN, PALE_EDGE, TEXT } from './colors';

import type { AnySource } from './getSource';
import { SoundTouchable } from './SoundTouchable';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';
import { ZImage } from './ZImage';

export interface OptionWithCheckboxProps extends ViewProps {
  text: string;
  image?: AnySource;
  onPress?: () => void;
  isActive: boolean;
  style?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A tall answer row with a picture and a tick box. */
export function OptionWithCheckbox({
  text,
  image,
  onPress,
  isActive,
  style,
  textStyles,
  ...props
}: OptionWithCheckboxProps) {
  return (
    <SoundTouchable
      role="checkbox"
      accessibilityLabel={text}
      aria-checked={isActive}
      style={styles.control}
      onPress={onPress}
    >
      <View {...props} style={[styles.row, isActive && styles.active, style]}>
        {image ? <ZImage source={image} resizeMode="contain" style={styles.picture} /> : null}
        <Text style={[styles.label, textStyles]}>{text}</Text>
        <View style={styles.box}>
          {isActive && <ZImage source={require('./images/check-24@opt.png')} style={styles.tick} />}
        </View>
      </View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  control: { borderRadius: moderateScale(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: moderateScale(78),
    marginBottom: moderateScale(SPACING.small),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(12),
    borderColor: PALE_EDGE,
  },
  active: { borderColor: LIGHT_GREEN },
  // Takes the height that the row has, and never makes the row higher.
  picture: {
    alignSelf: 'stretch',
    width: moderateScale(58),
    height: 'auto',
    marginVertical: moderateScale(3),
    marginRight: moderateScale(10),
  },
  label: { ...textObject('bold'), flex: 1, marginRight: moderateScale(36), color: TEXT },
  box: {
    width: moderateScale(24),
    height: moderateScale(24),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(6),
    borderColor: '#C5D0E6',
  },
  tick: { position: 'absolute', inset: moderateScale(-2), width: moderateScale(24), height: moderateScale(24) },
});
