import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { GREY, INK, PALE_BLUE } from '../colors';
import { getDurationText, SECONDS_IN_MINUTE } from './durations';

interface Props extends ViewProps {
  durationInSeconds?: number;
  /** In per cent, for what is no time. */
  value?: number;
  withoutText?: boolean;
  barStyles?: ViewStyle;
}

const FULL = 15 * SECONDS_IN_MINUTE;

/** A length of time as words over a bar that a quarter of an hour fills. */
export function DurationBar({ durationInSeconds, value, withoutText = false, style, barStyles, ...props }: Props) {
  const percentage = durationInSeconds ? (durationInSeconds / FULL) * 100 : value || 0;
  return (
    <View {...props} style={[styles.frame, style]}>
      <View style={[styles.bar, { width: `${Math.min(percentage, 100)}%` }, barStyles]} />
      {!withoutText && (
        <Text numberOfLines={1} style={[styles.text, { color: durationInSeconds ? INK : GREY }]}>
          {getDurationText(durationInSeconds)}
        </Text>
      )}
    </View>
  );
}

const HEIGHT = moderateScale(20);

const styles = StyleSheet.create({
  frame: {
    justifyContent: 'center',
    width: moderateScale(120),
    height: HEIGHT,
    overflow: 'hidden',
    borderRadius: HEIGHT / 2,
    backgroundColor: PALE_BLUE,
  },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: HEIGHT / 2, backgroundColor: '#FFDF60' },
  text: { ...textObject('bold', 'tiny'), textAlign: 'center' },
});
