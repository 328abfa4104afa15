import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const COUNT = 3;
/** Milliseconds from one ring to the next, and until each has gone. */
const STEP = 100;
const FADING = 200;
const DURATION = (COUNT - 1) * STEP + FADING;

/** A value that runs from 0 to `DURATION`, in milliseconds, each time that `beats` grows. */
export function useEffectTime(beats: SharedValue<number>): SharedValue<number> {
  const time = useSharedValue(DURATION);
  useAnimatedReaction(
    () => beats.get(),
    (now, before) => {
      if (before === null || now <= before) return;
      time.set(0);
      time.set(withTiming(DURATION, { duration: DURATION, easing: Easing.linear }));
    },
  );
  return time;
}

interface Props {
  time: SharedValue<number>;
  radius: number;
  width: number;
}

/** Three white outlines, one after the other, that widen and fade. */
export function Rings(props: Props) {
  return [0, 1, 2].map(index => <Ring key={index} index={index} {...props} />);
}

function Ring({ time, radius, width, index }: Props & { index: number }) {
  const spreading = useAnimatedStyle(() => {
    const part = (time.get() - index * STEP) / FADING;
    const strength = part >= 0 && part < 1 ? 1 - part : 0;
    return { opacity: strength, transform: [{ scale: 1.5 - 0.5 * strength }] };
  });
  return <Animated.View style={[styles.ring, { borderRadius: radius, borderWidth: width }, spreading]} />;
}

const styles = StyleSheet.create({
  ring: { ...StyleSheet.absoluteFill, borderColor: '#FFFFFF', opacity: 0, pointerEvents: 'none' },
});
