import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { OWN_LAYER } from '#/platform/ownLayer';
import { roomScale } from '#/shared/scaling';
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

const GROWTH = 0.07;
/** Milliseconds: the card rests, swells like on a spring, and falls back. */
const PAUSE = 400;
const SWELL = 1500;
const FALL = 500;
const LENGTH = PAUSE + SWELL + FALL;
const STEP = 25;

/** How far a spring of stiffness 50, damping 12 and mass 1 has come after so many seconds. */
function getSpring(seconds: number): number {
  const swing = Math.sqrt(50 - 6 ** 2);
  return 1 - Math.exp(-6 * seconds) * (Math.cos(swing * seconds) + (6 / swing) * Math.sin(swing * seconds));
}

function getScale(time: number): number {
  const size =
    time < PAUSE + SWELL
      ? getSpring(Math.max(time - PAUSE, 0) / 1000)
      : 1 - Easing.bounce((time - PAUSE - SWELL) / FALL);
  return 1 + GROWTH * size;
}

/**
 * The bounce as a list of steps, which the device plays without any script. A card may bounce for a long time, so this
 * has to cost little.
 */
const BOUNCE = {
  animationName: Object.fromEntries(
    Array.from({ length: LENGTH / STEP + 1 }, (_, step) => [
      `${(100 * step * STEP) / LENGTH}%`,
      { transform: [{ scale: getScale(step * STEP) }] },
    ]),
  ),
  animationDuration: LENGTH,
  animationIterationCount: 'infinite' as const,
  animationTimingFunction: 'linear' as const,
};

/** Holds a card of a track: bounces gently, or shows a tapping hand, while the pointer points at it. */
export function BouncingAnimatedView({ index, pointer, style, children }: Props) {
  const { animatedIndex, handIndex } = pointer;
  const isOnline = useInternetReachable();
  const [hasHand, setHasHand] = useState(false);
  const [isBouncing, setIsBouncing] = useState(false);

  useAnimatedReaction(
    () => handIndex.get() === index,
    (isHere, wasHere) => {
      if (isHere !== Boolean(wasHere)) scheduleOnRN(setHasHand, isHere);
    },
    [index],
  );
  useAnimatedReaction(
    () => isOnline && animatedIndex.get() === index && handIndex.get() !== index,
    (isNext, wasNext) => {
      if (isNext !== Boolean(wasNext)) scheduleOnRN(setIsBouncing, isNext);
    },
    [index, isOnline],
  );

  return (
    <Animated.View style={[styles.card, style, isBouncing && BOUNCE]}>
      {children}
      {hasHand && <FingerTap onEnd={() => handIndex.set(-1)} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ card: { ...OWN_LAYER, marginHorizontal: roomScale(9) } });
