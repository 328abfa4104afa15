import { StyleSheet, View } from 'react-native';
import { INK } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface Props {
  text: string;
  /** Takes a row of its own. */
  isWide: boolean;
  isChosen: boolean;
  onPress: () => void;
}

export function LimitOption({ text, isWide, isChosen, onPress }: Props) {
  return (
    <SoundTouchable role="radio" aria-checked={isChosen} style={isWide ? styles.wide : styles.half} onPress={onPress}>
      <View style={[styles.card, isChosen && styles.chosen]}>
        <Text style={[textObject('bold', 'regular', 'header'), styles.text]}>{text}</Text>
      </View>
      {isChosen ? <ZImage source={require('#/shared/images/check-24@opt.png')} style={styles.check} /> : null}
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  wide: { width: '100%' },
  half: { width: '48.5%' },
  card: {
    height: moderateScale(SPACING.xhuge),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: moderateScale(SPACING.xtiny),
    borderColor: 'white',
    borderRadius: moderateScale(14),
    backgroundColor: 'white',
  },
  chosen: { borderColor: '#4FC47A' },
  text: { color: INK },
  check: {
    position: 'absolute',
    top: moderateScale(-6),
    right: moderateScale(-6),
    width: moderateScale(SPACING.medium),
    height: moderateScale(SPACING.medium),
  },
});
