import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TEXT } from '#/shared/colors';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/** In a narrower window ten keys in a row would be thinner than a finger. */
const NARROW = 700;

/** The height of a keyboard with so many rows, to be passed to `moderateScale`. */
export const getKeyboardHeight = (rows: number) => 11 + rows * 49;

export const useDigitRows = () => (useWindowDimensions().width < NARROW ? 2 : 1);

interface DigitKeysProps {
  onDigit: (digit: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The ten digits, in two rows on small phones. */
export function DigitKeys({ onDigit, style }: DigitKeysProps) {
  const inRow = DIGITS.length / useDigitRows();
  return (
    <View style={[styles.keys, style]}>
      {[0, inRow]
        .filter(from => from < DIGITS.length)
        .map(from => (
          <View key={from} style={styles.row}>
            {DIGITS.slice(from, from + inRow).map(digit => (
              <DigitKey key={digit} digit={digit} onDigit={onDigit} />
            ))}
          </View>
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
  /** There is nothing to delete. */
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
  keys: { gap: moderateScale(SPACING.xtiny) },
  row: { flex: 1, flexDirection: 'row', gap: moderateScale(SPACING.xtiny) },
  key: {
    flex: 1,
    justifyContent: 'center',
    borderRadius: moderateScale(10),
    borderWidth: moderateScale(2),
    borderColor: '#d0d8e5',
    backgroundColor: '#FFFFFF',
  },
  digit: { ...textObject('bold', 'big'), color: TEXT, textAlign: 'center' },
  delete: { alignItems: 'center', width: Math.max(44, moderateScale(42)) },
  deletePicture: { width: moderateScale(30), height: moderateScale(42) },
});
