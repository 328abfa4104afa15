import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { OWN_LAYER } from '#/platform/ownLayer';
import { moderateScale } from '#/shared/scaling';
import { useInternetReachable } from '#/shell/useInternetReachable';
import { FingerTap } from './FingerTap';
import type { TrackPointer } from './useTrackPointer';

interface Props {
  /** Place in the track. */
  index: number;
  pointer: TrackPointer;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const PAUSE = 400;
const SPRING = { stiffness: 50, damping: 12, mass: 1 };
const FALL = { duration: 500, easing: Easing.bounce };
const GROWTH = 0.07;

/** Holds a card of a track: bounces gently, or shows a tapping hand, while the pointer points at it. */
export function BouncingAnimatedView({ index, pointer, style, children }: Props) {
  const { animatedIndex, handIndex } = pointer;
  const isOnline = useInternetReachable();
  const [hasHand, setHasHand] = useState(false);
  const bounce = useSharedValue(0);

  useAnimatedReaction(
    () => handIndex.get() === index,
    (isHere, wasHere) => {
      if (isHere !== Boolean(wasHere)) scheduleOnRN(setHasHand, isHere);
    },
    [index],
  );
  useAnimatedReaction(
    () => isOnline && animatedIndex.get() === index && handIndex.get() !== index,
    (isBouncing, wasBouncing) => {
      if (isBouncing === Boolean(wasBouncing)) return;
      cancelAnimation(bounce);
      bounce.set(0);
      if (!isBouncing) return;
      bounce.set(withRepeat(withSequence(withDelay(PAUSE, withSpring(1, SPRING)), withTiming(0, FALL)), -1));
    },
    [index, isOnline],
  );
  const scale = useAnimatedStyle(() => ({ transform: [{ scale: 1 + GROWTH * bounce.get() }] }));

  return (
    <Animated.View style={[styles.card, style, scale]}>
      {children}
      {hasHand && <FingerTap onEnd={() => handIndex.set(-1)} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ card: { ...OWN_LAYER, marginHorizontal: moderateScale(9) } });
