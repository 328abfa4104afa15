import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { CircularProgress } from '#/shared/CircularProgress';
import { LIGHT_GREEN, TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

const RING = moderateScale(16);
const STROKE = moderateScale(2);
/** In this last part of a row's work, its ring turns into a tick. */
const TURN = 0.01;

interface Props {
  /** From 0 to 1 over all rows. */
  animation: SharedValue<number>;
  /** Where this row is done. */
  step?: number;
  title: string;
  totalSteps: number;
}

/** A piece of work that fills its own small ring and is ticked. */
export function Step({ animation, step = 2 / 3, title, totalSteps }: Props) {
  const ring = useAnimatedStyle(() => ({
    opacity: interpolate(animation.get(), [step - TURN, step], [1, 0], 'clamp'),
  }));
  const check = useAnimatedStyle(() => ({
    opacity: interpolate(animation.get(), [step - TURN, step], [0, 1], 'clamp'),
  }));
  const text = useAnimatedStyle(() => ({
    opacity: interpolate(animation.get(), [step - TURN, step], [0.5, 1], 'clamp'),
  }));

  return (
    <View style={styles.row}>
      <View style={styles.mark}>
        <Animated.View style={ring}>
          <CircularProgress
            animation={animation}
            inputInterpolate={[step - 1 / totalSteps, step]}
            R={RING / 2 - STROKE}
            center={RING / 2}
            width={RING}
            height={RING}
            strokeWidth={STROKE}
            backgroundColor="#D9EEDE"
            color={LIGHT_GREEN}
          />
        </Animated.View>
        <Animated.View style={[styles.check, check]}>
          <ZImage source={require('../images/check-18@opt.png')} style={styles.tick} />
        </Animated.View>
      </View>
      <Animated.View style={[styles.title, text]}>
        <Text style={styles.text}>{title}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.small) },
  mark: { width: moderateScale(18), height: moderateScale(18), alignItems: 'center', justifyContent: 'center' },
  check: { position: 'absolute', inset: 0 },
  tick: { width: moderateScale(18), height: moderateScale(18) },
  title: { flex: 1 },
  text: { ...textObject('bold', 'small', 'text'), color: TEXT },
});
