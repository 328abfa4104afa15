/*
 * Draws the light behind the present and the burst of stars from two shared values that it only
 * reads, so their owner sets the pace. The entrance fades the light in and the opening drives the
 * stars. The turning of the light depends on neither, as it is a CSS animation declared in the
 * styles.
 */
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { OWN_LAYER } from '#/platform/ownLayer';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';

interface Props {
  entrance: SharedValue<number>;
  opening: SharedValue<number>;
}

/** Light that turns slowly behind the present, and the stars that burst out of it. */
export function Beams({ entrance, opening }: Props) {
  // This sits on the view around both beam pictures, so they fade as one while each keeps its own
  // rotation. At an entrance of 1.5 the light is half visible.
  const light = useAnimatedStyle(() => ({
    opacity: interpolate(entrance.get(), [1, 2], [0, 1], Extrapolation.CLAMP),
  }));
  // The stars become opaque almost at once, while they are still tiny: at 3.01 their scale is
  // 0.0125. At 5 it is 2.5, and from 6 to 7 they fade while they still grow.
  const stars = useAnimatedStyle(() => ({
    opacity: interpolate(opening.get(), [3, 3.01, 6, 7], [0, 1, 1, 0], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(opening.get(), [3, 7], [0, 5], Extrapolation.CLAMP) }],
  }));
  return (
    <>
      <Animated.View style={[styles.middle, light]}>
        <AnimatedZImage source={require('../../../images/sticker/beams@opt.png')} style={styles.large} />
        <AnimatedZImage source={require('../../../images/sticker/beams-small@opt.png')} style={styles.small} />
      </Animated.View>
      <AnimatedZImage source={require('../../../images/sticker/stars@opt.png')} style={[styles.stars, stars]} />
    </>
  );
}

/**
 * Both helpers must stand above `styles`, which calls them while the module loads.
 */
const square = (size: number) => ({ width: moderateScale(size), height: moderateScale(size) });

/** An endless turn, which runs without any script. */
const turning = (angle: string) => ({
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: angle }] } },
  animationDuration: 72_000,
  animationIterationCount: 'infinite' as const,
  animationTimingFunction: 'linear' as const,
});

/**
 * The two beam pictures turn in opposite directions, each by 360 degrees in 72 seconds, which is 5
 * degrees a second.
 */
const styles = StyleSheet.create({
  middle: { ...OWN_LAYER, position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  large: { position: 'absolute', ...square(612), ...turning('360deg') },
  small: { position: 'absolute', ...square(480), ...turning('-360deg') },
  stars: { ...OWN_LAYER, position: 'absolute', ...square(360) },
});
