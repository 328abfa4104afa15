/*
 * Fills the window with the question, the keypad to its right and a close button, and passes
 * through what it doesn't use itself to the question.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CloseIconWithoutCircle } from '../CloseIconWithoutCircle';
import { moderateScale, SPACING } from '../scaling';
import { GateKeypad } from './GateKeypad';
import { GateQuestion, type ParentGateLayoutProps } from './GateQuestion';

/** The gate of landscape screens: the keys beside the question. */
export function ParentGateHorizontal({ onActionWithDigit, onClose, ...question }: ParentGateLayoutProps) {
  // Read from the window, so the gate follows when its size changes.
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

/**
 * The keys wrap, so one whose width and margins no longer fit moves to the next row. The added
 * point gives each row a little room.
 */
const styles = StyleSheet.create({
  screen: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(SPACING.regular),
    backgroundColor: '#fff',
  },
  keypad: { width: moderateScale(198) + 1 },
  key: { width: moderateScale(54), margin: moderateScale(SPACING.tiny) },
  erase: { width: moderateScale(120) },
});
