import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

interface DigitKeysProps {
  onDigit: (digit: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A row with the ten digits. */
export function DigitKeys({ onDigit, style }: DigitKeysProps) {
  return (
    <View style={[styles.row, style]}>
      {DIGITS.map(digit => (
        <DigitKey key={digit} digit={digit} onDigit={onDigit} />
      ))}
    </View>
  );
}

function DigitKey({ digit, onDigit }: { digit: number; onDigit: (digit: number) => void }) {
  return (
    <SoundOpacityTouchable {...usePressDown(() => onDigit(digit))} activeOpacity={0.4} style={styles.key}>
      <Text style={styles.digit}>{digit}</Text>
    </SoundOpacityTouchable>
  );
}

interface DeleteKeyProps {
  onPress: () => void;
  /** Nothing is left to take away. */
  isIdle?: boolean;
}

export function DeleteKey({ onPress, isIdle = false }: DeleteKeyProps) {
  const handlers = usePressDown(() => {
    if (!isIdle) onPress();
  });
  return (
    <SoundOpacityTouchable
      {...handlers}
      accessibilityLabel="⌫"
      aria-disabled={isIdle}
      activeOpacity={isIdle ? 1 : 0.4}
      style={styles.delete}
    >
      <ZImage
        source={isIdle ? require('../images/delete-grey-30-42@opt.png') : require('../images/delete-30-42@opt.png')}
        style={styles.deletePicture}
      />
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(SPACING.xtiny) },
  key: {
    flex: 1,
    justifyContent: 'center',
    borderRadius: moderateScale(10),
    borderWidth: moderateScale(2),
    borderColor: '#d0d8e5',
    backgroundColor: '#FFFFFF',
  },
  digit: { ...textObject('bold', 'big'), color: '#39414B', textAlign: 'center' },
  delete: { marginLeft: moderateScale(SPACING.tiny) },
  deletePicture: { width: moderateScale(30), height: moderateScale(42) },
});
