import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from '#/core/language/i18n';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';
import { useNarration } from '../useNarration';

/** Width and height of the speaker at each beat of the wave; it starts and ends at rest. */
const BEATS = [0, 1, 2, 3, 4, 5, 6];
const SOUND_WIDTH_INTERPOLATION = [73, 46, 90, 73, 73, 90, 73].map(size => moderateScale(size));
const SOUND_HEIGHT_INTERPOLATION = [73, 83, 90, 90, 90, 90, 73].map(size => moderateScale(size));
const FIRST_ECHO = [0, 0, 0, 1, 1, 0, 0];
const SECOND_ECHO = [0, 0, 0, 0, 1, 0, 0];

const SIZE = moderateScale(73);
const TILT_TIME = { duration: 150, easing: Easing.linear };
const WAVE_TIME = { duration: 1500, easing: Easing.inOut(Easing.ease) };

/** Reads the problem aloud, and sways while it speaks. */
export function SoundButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const { isSoundPlaying, toggleSound, problem } = useNarration();
  const rotation = useSharedValue(0);
  const animation = useSharedValue(0);

  useEffect(() => {
    animation.set(0);
    rotation.set(withTiming(isSoundPlaying ? 1 : 0, TILT_TIME));
    if (isSoundPlaying) animation.set(withRepeat(withTiming(6, WAVE_TIME), -1));
    return () => {
      cancelAnimation(animation);
      cancelAnimation(rotation);
    };
  }, [isSoundPlaying, animation, rotation]);

  const tilt = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get() * -16.5}deg` }] }));
  const speaker = useAnimatedStyle(() => ({
    width: interpolate(animation.get(), BEATS, SOUND_WIDTH_INTERPOLATION),
    height: interpolate(animation.get(), BEATS, SOUND_HEIGHT_INTERPOLATION),
  }));
  const firstEcho = useAnimatedStyle(() => ({ opacity: interpolate(animation.get(), BEATS, FIRST_ECHO) }));
  const secondEcho = useAnimatedStyle(() => ({ opacity: interpolate(animation.get(), BEATS, SECOND_ECHO) }));

  if (!problem?.narration) return null;
  return (
    <SoundTouchable
      accessibilityLabel={t('training:ExplanationTheory.sound')}
      aria-pressed={isSoundPlaying}
      style={[styles.button, style]}
      onPress={() => toggleSound(true)}
    >
      <Animated.View style={[styles.content, tilt]}>
        <View style={styles.speaker}>
          <AnimatedZImage source={require('../images/sound-88@opt.png')} resizeMode="stretch" style={speaker} />
        </View>
        <AnimatedZImage
          source={require('../images/sound-echo-1@opt.png')}
          style={[styles.echo, styles.firstEcho, firstEcho]}
        />
        <AnimatedZImage
          source={require('../images/sound-echo-2@opt.png')}
          style={[styles.echo, styles.secondEcho, secondEcho]}
        />
      </Animated.View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, alignSelf: 'center' },
  content: { flex: 1 },
  /** The picture grows out of its place without moving what lies around it. */
  speaker: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  echo: { position: 'absolute' },
  firstEcho: {
    right: moderateScale(-6),
    top: moderateScale(1),
    width: moderateScale(19.88),
    height: moderateScale(70.76),
  },
  secondEcho: {
    right: moderateScale(-22),
    top: moderateScale(9),
    width: moderateScale(15.05),
    height: moderateScale(55.17),
  },
});
