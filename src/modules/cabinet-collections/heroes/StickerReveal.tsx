/*
 * Plays the entrance of a won sticker from a single shared value that runs from 0 to 4. Both
 * animated styles read their opacity and scale from it, so the fall and the stars can't drift
 * apart. Reaching 1 plays the landing sound, and reaching 4 tells the caller that the reveal is
 * over.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useComponentSound } from '#/shared/games/useComponentSound';
import type { AnySource } from '#/shared/getSource';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';

const SOUNDS = {
  sticker: require('#/modules/cabinet-dashboard/components/rewards/assets/sounds/11_sticker@opt.mp3'),
};

interface Props {
  picture: AnySource;
  onEnd: () => void;
}

/**
 * Linear, so that equal parts of `progress` take equal time and the curves come from the
 * interpolations alone.
 */
const step = (to: number, duration: number) => withTiming(to, { duration, easing: Easing.linear });

/** A won sticker falls into its place, bounces, and stars burst out from under it. */
export function StickerReveal({ picture, onEnd }: Props) {
  const { registerSounds, playSound, unregisterSounds } = useComponentSound(SOUNDS);
  const progress = useSharedValue(0);
  const land = useEffectEvent(() => playSound('sticker', unregisterSounds));
  // Lets the running animation call the latest `onEnd` without being an effect dependency, which
  // would restart the fall whenever the parent passes a new function.
  const end = useEffectEvent(onEnd);

  const start = useEffectEvent(registerSounds);
  // After a wait of 400 ms the sticker falls for 300 ms and lands at 700 ms. Three steps of 200 ms
  // follow, so the end comes at 1300 ms.
  useEffect(() => {
    start();
    const hasLanded = () => land();
    const hasEnded = () => end();
    progress.set(
      withSequence(
        withDelay(
          400,
          withTiming(1, { duration: 300, easing: Easing.linear }, isFinished => {
            // The callback runs on the UI thread, while the sound is played from the JavaScript
            // side.
            if (isFinished) scheduleOnRN(hasLanded);
          }),
        ),
        step(2, 200),
        step(3, 200),
        withTiming(4, { duration: 200, easing: Easing.linear }, isFinished => {
          if (isFinished) scheduleOnRN(hasEnded);
        }),
      ),
    );
    // A cancelled animation reports `isFinished` as false, so a sticker removed midway neither
    // sounds nor calls `onEnd`.
    return () => cancelAnimation(progress);
  }, [progress]);

  const fall = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 1], [0, 1], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(progress.get(), [0, 1, 2, 3], [2.4, 0.9, 1.1, 1], Extrapolation.CLAMP) }],
  }));
  // Invisible until the landing at 1, then at full strength almost at once. At 2.5 the stars have
  // about half their size and half their opacity; at 4 they are full size and gone.
  const burst = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [1, 1.01, 4], [0, 1, 0], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(progress.get(), [1, 4], [0.01, 1], Extrapolation.CLAMP) }],
  }));

  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.stars, burst]}>
        <ZImage source={require('../images/sticker-stars@opt.webp')} style={styles.full} />
      </Animated.View>
      <Animated.View style={[styles.sticker, fall]}>
        <ZImage source={require('../images/sticker-present-bg@opt.png')} style={styles.halo} />
        <ZImage source={picture} style={styles.picture} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  sticker: { alignItems: 'center', justifyContent: 'center' },
  halo: { position: 'absolute', width: moderateScale(138), height: moderateScale(138) },
  picture: { width: moderateScale(114), height: moderateScale(114) },
  stars: { position: 'absolute', width: moderateScale(570), height: moderateScale(570) },
  full: { width: '100%', height: '100%' },
});
