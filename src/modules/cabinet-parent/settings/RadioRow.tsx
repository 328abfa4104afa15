import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { GREY, PALE_EDGE, TEXT } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface Props {
  picture?: ReactNode;
  text: string;
  textStyle?: StyleProp<TextStyle>;
  note?: string;
  isChosen: boolean;
  onPress: () => void;
}

/** One answer out of several, in a frame of its own; the chosen one is green and ticked. */
export function RadioRow({ picture, text, textStyle, note, isChosen, onPress }: Props) {
  return (
    <SoundOpacityTouchable
      role="radio"
      aria-checked={isChosen}
      style={[styles.row, isChosen && styles.chosen]}
      onPress={onPress}
    >
      {picture}
      <View style={styles.texts}>
        <Text style={[styles.text, textStyle]}>{text}</Text>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </View>
      {isChosen && <ZImage source={require('#/shared/images/check-24@opt.png')} style={styles.check} />}
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    minHeight: moderateScale(54),
    paddingVertical: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(SPACING.regular),
    borderColor: PALE_EDGE,
    backgroundColor: 'white',
  },
  chosen: { borderColor: '#6EC161', backgroundColor: '#EFF9ED' },
  texts: { flex: 1 },
  text: { ...textObject('bold', 'regular', 'text'), color: TEXT },
  note: { ...textObject('regular', 'tiny', 'text'), color: GREY },
  check: { width: moderateScale(24), height: moderateScale(24) },
});
