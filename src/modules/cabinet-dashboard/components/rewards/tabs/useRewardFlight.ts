import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef, useState } from 'react';
import {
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
import { useComponentSound } from '#/shared/games/useComponentSound';
import type { TopicBodyHandle } from '../../../logic/useFade';
import {
  COLLECTION_ACTIVE_TAB_SIZE,
  STICKER_OFFSET_1,
  STICKER_OFFSET_2,
  STICKER_OFFSET_3,
  STICKER_WIDTH_1,
  STICKER_WIDTH_2,
  STICKER_WIDTH_3,
  TAB_SIZE,
} from '../../../tabSizes';

const SOUNDS = {
  appear: require('../assets/sounds/09_card_2@opt.mp3'),
  disappear: require('../assets/sounds/10_card_3@opt.mp3'),
};

const DELAY = 200;
const RISE = 300;
const REST = 600;
const SINK = 500;

/** Each time the count grows, the newest reward rises from behind the tab and drops into it. */
export function useRewardFlight(count: number, logicRef: RefObject<TopicBodyHandle | null>) {
  const isFocused = useIsFocused();
  const lastCount = useRef(count);
  const [phase, setPhase] = useState<'none' | 'rising' | 'sinking'>('none');
  const { registerSounds, playSound, unregisterSounds } = useComponentSound(SOUNDS);
  /** At 0 the reward is below the tab, at 1 above it, at 2 inside. */
  const progress = useSharedValue(0);

  useEffect(() => {
    // A reward that the child has won on another screen flies when the child is back.
    if (!isFocused) return;
    const hasGrown = count > lastCount.current;
    lastCount.current = count;
    if (!hasGrown) return;

    registerSounds();
    // Draws the reward before it flies, so that its picture is loaded when it comes into sight.
    setPhase('rising');
    const body = logicRef.current;
    const rise = () => {
      body?.hide();
      progress.set(
        withSequence(
          withTiming(1, { duration: RISE, easing: Easing.out(Easing.quad) }),
          withDelay(REST, withTiming(2, { duration: SINK, easing: Easing.in(Easing.quad) })),
        ),
      );
    };
    const sink = () => {
      setPhase('sinking');
      playSound('disappear');
      body?.show();
    };
    const end = () => {
      setPhase('none');
      unregisterSounds();
    };
    const timers = [
      setTimeout(rise, DELAY),
      setTimeout(playSound, DELAY + RISE, 'appear'),
      setTimeout(sink, DELAY + RISE + REST),
      setTimeout(end, DELAY + RISE + REST + SINK),
    ];
    return () => {
      for (const timer of timers) clearTimeout(timer);
      cancelAnimation(progress);
      progress.set(0);
      setPhase('none');
      body?.show();
    };
  }, [count, isFocused, logicRef, progress, registerSounds, playSound, unregisterSounds]);

  const flight = useAnimatedStyle(() => {
    const between = (values: number[]) => interpolate(progress.get(), [0, 1, 2], values, Extrapolation.CLAMP);
    return {
      transform: [
        { translateY: between([STICKER_OFFSET_1, STICKER_OFFSET_2, STICKER_OFFSET_3]) },
        { rotate: `${between([0, 4, 0])}deg` },
        { scale: between([1, STICKER_WIDTH_2 / STICKER_WIDTH_1, STICKER_WIDTH_3 / STICKER_WIDTH_1]) },
      ],
    };
  });
  const swelling = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 1, 2], [1, COLLECTION_ACTIVE_TAB_SIZE / TAB_SIZE, 1]) }],
  }));
  return { phase, flight, swelling };
}
