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
import { roomScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';

interface Props {
  /** Called when another screen or a modal opens, which ends the hint. */
  onEnd: () => void;
}

const WAIT = 1000;
const PERIOD = 700;
/** The part of the period after which the finger touches the card. */
const TOUCH = 3 / 7;
/** How far the finger draws back, to the lower right. */
const BACK = roomScale(36);

/** A hand that taps on a card until it is ended. */
export function FingerTap({ onEnd }: Props) {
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
        { translateX: BACK * (1 - reach) },
        { translateY: BACK * (1 - reach) },
        { rotate: `${16 * (1 - reach)}deg` },
      ],
    };
  });
  const waves = useAnimatedStyle(() => ({
    opacity: tap.get() < TOUCH ? 0 : interpolate(tap.get(), [TOUCH, 1], [1, 0]),
    transform: [{ scale: interpolate(tap.get(), [TOUCH, 1], [0.6, 1], Extrapolation.CLAMP) }],
  }));

  return (
    <View style={styles.target}>
      <AnimatedZImage source={require('../images/tap-waves@opt.png')} style={[styles.waves, waves]} />
      <AnimatedZImage testID="hand" source={require('../images/hand-150@opt.png')} style={[styles.hand, hand]} />
    </View>
  );
}

const WAVES = roomScale(96);
const HAND = roomScale(116);
/** Where the fingertip lies in the picture of the hand. */
const TIP = { x: 0.26 * HAND, y: 0.1 * HAND };

const styles = StyleSheet.create({
  // A point in the middle of the card's picture.
  target: { position: 'absolute', zIndex: 10, top: '40%', left: '50%', width: 0, height: 0, pointerEvents: 'none' },
  waves: { position: 'absolute', top: -WAVES / 2, left: -WAVES / 2, width: WAVES, height: WAVES },
  hand: { position: 'absolute', top: -TIP.y, left: -TIP.x, width: HAND, height: HAND },
});
