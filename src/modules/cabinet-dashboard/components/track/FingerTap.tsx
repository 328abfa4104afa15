import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useAppSelector } from '#/core/store/appStore';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';

interface Props {
  isMirrored: boolean;
  /** Something else has the child's attention now. */
  onEnd: () => void;
}

const WAIT = 1000;
const PERIOD = 700;
/** When the finger touches the card, as part of the period. */
const TOUCH = 3 / 7;
const HAND_OFFSET_X = moderateScale(-90);
const HAND_OFFSET_Y = moderateScale(58);

/** A hand that taps on a card until it is ended. */
export function FingerTap({ isMirrored, onEnd }: Props) {
  const tap = useSharedValue(-1);
  const isCovered = useAppSelector(state => Boolean(state.global.activeModal));
  const navigation = useNavigation();
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const tapping = withRepeat(withTiming(1, { duration: PERIOD, easing: Easing.linear }), -1);
    tap.set(withSequence(withDelay(WAIT, withTiming(0, { duration: 0 })), tapping));
    return () => cancelAnimation(tap);
  }, [tap]);
  useEffect(() => navigation.addListener('blur', () => end()), [navigation]);
  useEffect(() => {
    if (isCovered) end();
  }, [isCovered]);

  const hand = useAnimatedStyle(() => {
    const reach = interpolate(tap.get(), [0, TOUCH, 1], [0, 1, 0], Extrapolation.CLAMP);
    return {
      opacity: tap.get() < 0 ? 0 : 1,
      transform: [
        { translateX: HAND_OFFSET_X * reach },
        { translateY: HAND_OFFSET_Y * reach },
        { rotate: `${20 - 50 * reach}deg` },
      ],
    };
  });
  const waves = useAnimatedStyle(() => ({
    opacity: tap.get() < TOUCH ? 0 : interpolate(tap.get(), [TOUCH, 1], [1, 0]),
    transform: [{ scale: interpolate(tap.get(), [TOUCH, 1], [0.6, 1], Extrapolation.CLAMP) }],
  }));

  return (
    <View style={[styles.place, isMirrored && styles.mirrored]}>
      <AnimatedZImage source={require('../../images/tap-waves@opt.png')} style={[styles.waves, waves]} />
      <AnimatedZImage source={require('../../images/hand-150@opt.png')} style={[styles.hand, hand]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    zIndex: 10,
    top: moderateScale(30),
    right: moderateScale(18),
    width: moderateScale(120),
    height: moderateScale(120),
    transform: [{ scale: 0.75 }],
    pointerEvents: 'none',
  },
  mirrored: { transform: [{ scale: 0.75 }, { scaleX: -1 }] },
  waves: { position: 'absolute', width: moderateScale(120), height: moderateScale(120) },
  hand: {
    position: 'absolute',
    left: moderateScale(132),
    top: moderateScale(-72),
    width: moderateScale(150),
    height: moderateScale(150),
  },
});
