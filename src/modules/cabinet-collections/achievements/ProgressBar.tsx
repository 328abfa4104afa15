/*
 * Turns an amount and its total into a text and a bar, and gives both numbers to accessibility
 * services too.
 */
import { StyleSheet, View } from 'react-native';
import { LIGHT_GREEN, TEXT } from '#/shared/colors';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

/** A text like "3 / 10", and below it a bar that is filled to the same part. */
export function ProgressBar({ current, total }: { current: number; total: number }) {
  // 3 of 10 gives 30. 12 of 10 is held at 100 to keep the bar in its track, while the text still
  // says 12 / 10. The total must not be 0: 0 / 0 would make the width "NaN%".
  const percent = Math.min(100, (current / total) * 100);
  return (
    <View role="progressbar" aria-valuenow={current} aria-valuemax={total} style={styles.progress}>
      <Text style={styles.amount}>{`${current} / ${total}`}</Text>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${percent}%` }]} />
      </View>
    </View>
  );
}

/**
 * A track 12 high with a padding of 3 leaves 6 for the fill, hence the fill's radius of 3.
 */
const styles = StyleSheet.create({
  progress: { alignItems: 'center', gap: moderateScale(4) },
  amount: { ...textObject('bold', 'tiny', 'header'), color: TEXT },
  track: {
    width: moderateScale(90),
    height: moderateScale(12),
    padding: moderateScale(3),
    borderRadius: moderateScale(6),
    backgroundColor: '#E1E2E3',
  },
  fill: { height: '100%', borderRadius: moderateScale(3), backgroundColor: LIGHT_GREEN },
});
