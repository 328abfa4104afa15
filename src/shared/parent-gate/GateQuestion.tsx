/*
 * Shows the task of the gate: the asked-for digits as words, a picture, and a row of cells that
 * fills up with the typed digits. It has no state of its own. The digits, the question and the
 * style that shakes the cells come in as props, so the same view fits any arrangement of the keys.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useTranslation } from '#/core/language/i18n';
import { GREEN, TEXT } from '../colors';

import { moderateScale } from '../scaling';
import { Text } from '../Text';
import { textObject } from '../typography';
import { ZImage } from '../ZImage';
import { DIGITS, MAX_PARENT_GATE_DIGITS_LENGTH } from './parentGate';

/**
 * `randomSequence` must not repeat a digit, since the digits serve as React keys of the words.
 */
export interface GateQuestionProps {
  /** Typed so far. */
  digits: readonly number[];
  /** To be typed. */
  randomSequence: readonly number[];
  /** Shakes the answer. */
  numberStyles: AnimatedStyle<ViewStyle>;
}

/**
 * One cell for each place of a complete answer, so the row has its full width before anything is
 * typed.
 */
const CELLS = Array.from({ length: MAX_PARENT_GATE_DIGITS_LENGTH }, (_, place) => place);

/** The question, and the digits that were typed so far. */
export function GateQuestion({ digits, randomSequence, numberStyles }: GateQuestionProps) {
  const { t } = useTranslation();
  // Empty places show an underscore. The check is for a missing digit, so a typed 0 stays visible:
  // after 4 and 0 the cells read 4, 0, _. The live region lets Android's screen reader announce
  // changes in the cells, and the shake moves the row as a whole while the words stand still.
  return (
    <View style={styles.column}>
      <Text style={styles.task}>{t('shared:ParentGate.subtitleAlternative')}</Text>
      <View style={styles.words}>
        {randomSequence.map(digit => (
          <Text key={digit} style={styles.word}>
            {DIGITS[digit]()}
          </Text>
        ))}
      </View>
      <Text style={styles.title}>{t('shared:ParentGate.title')}</Text>
      <ZImage source={require('../images/parents@opt.png')} resizeMode="contain" style={styles.picture} />
      <Animated.View accessibilityLiveRegion="polite" style={[styles.cells, numberStyles]}>
        {CELLS.map(place => (
          <View key={place} style={styles.cell}>
            <Text style={styles.digit}>{digits[place] ?? '_'}</Text>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * Shared by the words and the cells; words stand twice as far apart sideways as their rows do.
 */
const GAP = moderateScale(3);

const styles = StyleSheet.create({
  column: { width: moderateScale(300), alignItems: 'center' },
  task: { ...textObject('bold', 'regular', 'text'), color: TEXT, textAlign: 'center' },
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: GAP * 2, rowGap: GAP },
  word: { ...textObject('bold', 'regular', 'text'), color: GREEN, textTransform: 'uppercase' },
  title: { ...textObject('regular', 'regular', 'text'), color: TEXT, textAlign: 'center' },
  picture: { width: moderateScale(300), height: moderateScale(120) },
  cells: { flexDirection: 'row', gap: GAP, marginTop: GAP },
  cell: {
    width: moderateScale(54),
    height: moderateScale(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(12),
    backgroundColor: '#F2F2F2',
  },
  digit: { ...textObject('bold', 'medium'), color: TEXT },
});
