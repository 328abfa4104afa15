/*
 * Shows ten digit keys and an erase key and reports presses through one callback. It keeps no
 * digits itself, and the layout around it decides the widths, which also decide how the keys wrap
 * into rows.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEXT } from '../colors';

import { SoundOpacityTouchable } from '../SoundOpacityTouchable';
import { moderateScale } from '../scaling';
import { Text } from '../Text';
import { textObject } from '../typography';
import { ZImage } from '../ZImage';

export interface GateKeypadProps {
  /**
   * Zero is a digit like the others, so a receiver must compare with `undefined` and not test for
   * a falsy value.
   */
  onActionWithDigit: (digit?: number) => void;
  style: StyleProp<ViewStyle>;
  keyStyle: ViewStyle;
  eraseStyle: ViewStyle;
}

/**
 * The order on the screen. With three keys in a row, 0 shares the last row with the erase key.
 */
const KEYS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0];

/**
 * `eraseStyle` comes after `keyStyle`, so it can widen the erase key and keep the same margins.
 */
export function GateKeypad({ onActionWithDigit, style, keyStyle, eraseStyle }: GateKeypadProps) {
  return (
    <View style={[styles.keys, style]}>
      {KEYS.map(digit => (
        <SoundOpacityTouchable key={digit} style={[styles.key, keyStyle]} onPress={() => onActionWithDigit(digit)}>
          <Text style={styles.digit}>{digit}</Text>
        </SoundOpacityTouchable>
      ))}
      <SoundOpacityTouchable
        accessibilityLabel="⌫"
        style={[styles.key, keyStyle, eraseStyle]}
        onPress={() => onActionWithDigit()}
      >
        <ZImage source={require('../images/parent-reset@opt.png')} style={styles.erase} />
      </SoundOpacityTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  keys: { flexDirection: 'row', flexWrap: 'wrap' },
  key: {
    height: moderateScale(54),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(12),
    backgroundColor: '#FFDF60',
  },
  digit: { ...textObject('bold', 'medium'), color: TEXT },
  erase: { width: moderateScale(42), height: moderateScale(30) },
});
