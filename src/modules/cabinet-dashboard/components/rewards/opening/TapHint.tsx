/*
 * Shows a hand that comes in, touches and withdraws, with waves spreading from the touch. Both
 * pictures run as CSS animations on one common cycle, so their keyframes can be matched by
 * percentage. The shared value serves only to hide the hint once the card is being taken.
 */
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';
import { AnimatedZImage } from '#/shared/ZImage';

/** A hand that taps on the card now and then, until the child does. */
export function TapHint({ exit }: { exit: SharedValue<number> }) {
  // The hint is gone after the first tenth of the squash and stays hidden, as the value is
  // clamped.
  const end = useAnimatedStyle(() => ({ opacity: interpolate(exit.get(), [0, 0.1], [1, 0], 'clamp') }));
  return (
    <Animated.View style={[styles.layer, end]}>
      <AnimatedZImage source={require('../../../images/tap-waves@opt.png')} style={styles.waves} />
      <AnimatedZImage source={require('../../../images/hand-150@opt.png')} style={styles.hand} />
    </Animated.View>
  );
}

const AWAY = moderateScale(60);
/**
 * Filling backwards applies the first keyframe during the delay. Without it both pictures would be
 * fully visible for the first 2500 ms.
 */
const CYCLE = {
  animationDuration: 4200,
  animationDelay: 2500,
  animationIterationCount: 'infinite' as const,
  animationFillMode: 'backwards' as const,
};
/**
 * Both poses list the same transforms in the same order, so each one blends into its counterpart.
 */
const away = { opacity: 0, transform: [{ translateX: AWAY }, { translateY: AWAY }, { rotate: '20deg' }] };
const near = { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { rotate: '0deg' }] };

/**
 * The hand arrives at 10%, 420 ms into the cycle, just as the waves become visible. They spread
 * and fade until 24%, when the hand begins to leave; from 34% on nothing shows until the next
 * round. The layer lets touches through to the scene.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', width: 0, height: 0, pointerEvents: 'none' },
  hand: {
    position: 'absolute',
    top: moderateScale(10),
    left: moderateScale(10),
    width: moderateScale(150),
    height: moderateScale(150),
    ...CYCLE,
    animationName: { '0%': away, '10%': near, '24%': near, '34%': away, '100%': away },
  },
  waves: {
    position: 'absolute',
    top: moderateScale(-34),
    left: moderateScale(-12),
    width: moderateScale(120),
    height: moderateScale(120),
    ...CYCLE,
    animationName: {
      '0%': { opacity: 0, transform: [{ scale: 0.6 }] },
      '9%': { opacity: 0, transform: [{ scale: 0.6 }] },
      '10%': { opacity: 1, transform: [{ scale: 0.6 }] },
      '24%': { opacity: 0, transform: [{ scale: 1.1 }] },
      '100%': { opacity: 0, transform: [{ scale: 1.1 }] },
    },
  },
});
