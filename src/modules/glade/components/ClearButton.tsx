import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { CircularProgress } from '#/shared/CircularProgress';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PICTURES } from '../glades';
import { useGladeWords } from '../gladeWords';

const SIZE = moderateScale(52);
const HOLD = 3000;

interface Props {
  /** From 0 to 1 while it is held; the glade's things fade with it. */
  state: SharedValue<number>;
  /** From 0 to 1 as the toys are hidden, and the button with them. */
  hidden: SharedValue<number>;
  isHidden: boolean;
  onClear: () => void;
}

/** Empties the glade when it's held for three seconds and then let go, so that no child does that by chance. */
export function ClearButton({ state, hidden, isHidden, onClear }: Props) {
  const say = useGladeWords();
  const fading = useAnimatedStyle(() => ({ opacity: 1 - hidden.get() }));
  const stop = () => {
    const isHeldOut = state.get() === 1;
    cancelAnimation(state);
    if (!isHeldOut) {
      state.set(0);
      return;
    }
    onClear();
    // Only after the faded things are gone, or they would be seen again for a moment.
    setTimeout(() => state.set(0), 0);
  };
  return (
    <Animated.View style={fading}>
      <SoundTouchable
        accessibilityLabel={say('clear')}
        disabled={isHidden}
        delayLongPress={2 * HOLD}
        onPressIn={() => state.set(withTiming(1, { duration: HOLD, easing: Easing.linear }))}
        onPressOut={stop}
      >
        {/* Browsers offer to save a picture under a resting finger. Without pointer events they don't find it. */}
        <View pointerEvents="none">
          <CircularProgress
            animation={state}
            R={moderateScale(23)}
            center={SIZE / 2}
            width={SIZE}
            height={SIZE}
            strokeWidth={moderateScale(6)}
            backgroundColor="transparent"
            color="white"
          >
            <ZImage source={PICTURES.clean} style={styles.picture} />
          </CircularProgress>
        </View>
      </SoundTouchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ picture: { width: SIZE, height: SIZE } });
