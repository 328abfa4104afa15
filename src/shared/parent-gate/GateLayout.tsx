import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CloseIconWithoutCircle } from '../CloseIconWithoutCircle';
import { moderateScale, SPACING } from '../scaling';
import { GateKeypad } from './GateKeypad';
import { GateQuestion, type GateQuestionProps } from './GateQuestion';

interface GateLayoutProps extends GateQuestionProps {
  /** With a digit for its key, with nothing for the erase key. */
  onActionWithDigit: (digit?: number) => void;
  onClose: () => void;
}

/** The whole gate: the keys stand below the question, or beside it where the window lies on its side. */
export function GateLayout({ onActionWithDigit, onClose, ...question }: GateLayoutProps) {
  // The caller's type names the screen's own orientation, which a browser's window needn't follow.
  const { width, height } = useWindowDimensions();
  const look = height > width ? upright : lying;
  return (
    <View style={[styles.screen, look.screen, { width, height }]}>
      <GateQuestion {...question} />
      <GateKeypad
        onActionWithDigit={onActionWithDigit}
        style={look.keypad}
        keyStyle={look.key}
        eraseStyle={look.erase}
      />
      <CloseIconWithoutCircle onClose={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
});

const upright = StyleSheet.create({
  screen: { gap: moderateScale(SPACING.big) },
  keypad: { width: moderateScale(244) },
  key: {
    width: moderateScale(72),
    marginVertical: moderateScale(SPACING.tiny),
    marginHorizontal: moderateScale(4.5),
  },
  erase: { width: moderateScale(153) },
});

const lying = StyleSheet.create({
  screen: { flexDirection: 'row', gap: moderateScale(SPACING.regular) },
  keypad: { width: moderateScale(198) + 1 },
  key: { width: moderateScale(54), margin: moderateScale(SPACING.tiny) },
  erase: { width: moderateScale(120) },
});
