/*
 * Draws a button for one need with a small coloured face, and delays a change of that face so that
 * the child can see it happen. New points first make the face grow; at its largest the picture
 * changes, and then it shrinks again. The state shown holds the points drawn now and lags behind
 * the prop, so the parent hears of an improvement when the picture changes, not when the points
 * do.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import type { Need, NeedPoints } from '../needs';
import { PICTURES } from '../petPack';
import { usePetWords } from '../petWords';

interface NeedButtonProps {
  need: Need;
  points: NeedPoints;
  onPress: () => void;
  /** Called when the face changes to a happier one. */
  onImproved: () => void;
}

/**
 * The keys are the points themselves, and more is better: 8 is green, 4 is red.
 */
const INDICATORS = {
  8: PICTURES['indicator-green'],
  6: PICTURES['indicator-orange'],
  4: PICTURES['indicator-red'],
} as const;
export const NEED_PICTURES: Record<Need, number> = {
  food: PICTURES.food,
  purity: PICTURES.shower,
  sleep: PICTURES.dream,
  education: PICTURES.learn,
};

const GROWTH = { duration: 1000, easing: Easing.linear };
const SINK = { duration: 150, easing: Easing.linear };

/** The way to a room, with a little face that tells whether it is time to go there. */
export function NeedButton({ need, points, onPress, onImproved }: NeedButtonProps) {
  const say = usePetWords();
  const [shown, setShown] = useState(points);
  const size = useSharedValue(1);
  // At rest the white face stands LIFT above its base; a press lowers it to 0.
  const depth = useSharedValue(-LIFT);

  // An effect event, so the timer reads the newest shown and onImproved without either of them
  // restarting the growth. On mount points equals shown, so the face grows and shrinks but
  // onImproved isn't called.
  const change = useEffectEvent(() => {
    if (points === shown) return;
    setShown(points);
    if (points > shown) onImproved();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the little face grows, changes and shrinks again
  useEffect(() => {
    size.set(withSequence(withTiming(1.3, GROWTH), withDelay(500, withTiming(1, GROWTH))));
    // Fires as the growth ends, at scale 1.3. If points change again within that second, the
    // cleanup drops the timer: 4, 6, 8 in quick succession goes straight from 4 to 8, with one
    // call of onImproved.
    const timer = setTimeout(change, GROWTH.duration);
    return () => clearTimeout(timer);
  }, [points, size]);

  const growing = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));
  const sinking = useAnimatedStyle(() => ({ transform: [{ translateY: depth.get() }] }));
  return (
    <SoundTouchable
      accessibilityLabel={say(need)}
      style={styles.base}
      onPress={onPress}
      onPressIn={() => depth.set(withTiming(0, SINK))}
      onPressOut={() => depth.set(withTiming(-LIFT, SINK))}
    >
      <Animated.View style={[styles.face, sinking]}>
        <ZImage source={NEED_PICTURES[need]} style={styles.picture} />
        <Animated.View testID={`${need}-${shown}`} style={[styles.indicator, growing]}>
          <ZImage source={INDICATORS[shown]} style={styles.fill} />
        </Animated.View>
      </Animated.View>
    </SoundTouchable>
  );
}

const SIDE = moderateScale(56);
const LIFT = moderateScale(4);

const styles = StyleSheet.create({
  base: {
    width: SIDE,
    height: SIDE,
    marginHorizontal: moderateScale(8),
    borderRadius: moderateScale(12),
    backgroundColor: '#D8DFF0',
  },
  face: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(12),
    backgroundColor: 'white',
  },
  picture: { width: moderateScale(44), height: moderateScale(44) },
  indicator: {
    position: 'absolute',
    top: -moderateScale(6),
    right: -moderateScale(6),
    width: moderateScale(26),
    height: moderateScale(26),
  },
  fill: { width: '100%', height: '100%' },
});
