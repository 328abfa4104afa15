import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CloseIconWithoutCircle } from '../CloseIconWithoutCircle';
import { moderateScale, SPACING } from '../scaling';
import { GateKeypad } from './GateKeypad';
import { GateQuestion, type ParentGateLayoutProps } from './GateQuestion';

/** The gate of portrait screens: the keys below the question. */
export function ParentGateVertical({ onActionWithDigit, onClose, ...question }: ParentGateLayoutProps) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={[styles.screen, { width, height }]}>
      <GateQuestion {...question} />
      <GateKeypad
        onActionWithDigit={onActionWithDigit}
        style={styles.keypad}
        keyStyle={styles.key}
        eraseStyle={styles.erase}
      />
      <CloseIconWithoutCircle onClose={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.big),
    backgroundColor: '#fff',
  },
  keypad: { width: moderateScale(244) },
  key: {
    width: moderateScale(72),
    marginVertical: moderateScale(SPACING.tiny),
    marginHorizontal: moderateScale(4.5),
  },
  erase: { width: moderateScale(153) },
});
