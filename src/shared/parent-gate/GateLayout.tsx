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

/** The question and the keys side by side, with some air around them. */
const WIDTH = moderateScale(560);

/** The whole gate: the keys stand below the question, or beside it where the window lies on its side. */
export function GateLayout({ onActionWithDigit, onClose, ...question }: GateLayoutProps) {
  // The modal's `type` isn't asked: it names the orientation of the screen, but a browser's window may have another.
  const { width, height } = useWindowDimensions();
  const look = height > width ? upright : lying;
  // A nearly square window is too narrow for question and keys side by side.
  const scale = Math.min(1, width / WIDTH);
  return (
    <View style={[styles.screen, { width, height }]}>
      <View style={[styles.content, look.content, height <= width && { transform: [{ scale }] }]}>
        <GateQuestion {...question} />
        <GateKeypad
          onActionWithDigit={onActionWithDigit}
          style={look.keypad}
          keyStyle={look.key}
          eraseStyle={look.erase}
        />
      </View>
      <CloseIconWithoutCircle onClose={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  content: { alignItems: 'center', justifyContent: 'center' },
});

const upright = StyleSheet.create({
  content: { gap: moderateScale(SPACING.big) },
  keypad: { width: moderateScale(244) },
  key: {
    width: moderateScale(72),
    marginVertical: moderateScale(SPACING.tiny),
    marginHorizontal: moderateScale(4.5),
  },
  erase: { width: moderateScale(153) },
});

const lying = StyleSheet.create({
  content: { flexDirection: 'row', gap: moderateScale(SPACING.regular) },
  keypad: { width: moderateScale(198) + 1 },
  key: { width: moderateScale(54), margin: moderateScale(SPACING.tiny) },
  erase: { width: moderateScale(120) },
});
