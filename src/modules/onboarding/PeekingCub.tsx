import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import type { AnySource } from '#/shared/getSource';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';
import { PAGE_BOTTOM } from './pageSizes';

const WIDTH = moderateScale(176);
const HEIGHT = moderateScale(220);
const BREATH = moderateScale(5);
const BREATH_MS = 1400;

interface Props {
  image: AnySource;
  /**
   * How far the cub reaches below its own place, behind whatever covers it there. By default down to the screen's edge.
   */
  hidden?: number;
}

/** The cub looks up from below the screen's edge, or from behind a button, as far as there is room. */
export function PeekingCub({ image, hidden }: Props) {
  const { bottom } = useSafeArea();
  const breath = useSharedValue(0);

  useEffect(() => {
    breath.set(withRepeat(withTiming(1, { duration: BREATH_MS, easing: Easing.inOut(Easing.sin) }), -1, true));
    return () => cancelAnimation(breath);
  }, [breath]);

  const sway = useAnimatedStyle(() => ({ transform: [{ translateY: breath.get() * BREATH }] }));
  return (
    <View style={[styles.window, { marginBottom: -(hidden ?? PAGE_BOTTOM + bottom) }]}>
      <AnimatedZImage source={image} style={[styles.cub, sway]} />
    </View>
  );
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    maxHeight: HEIGHT * 0.86,
    marginTop: 'auto',
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  cub: { width: WIDTH, height: HEIGHT },
});
