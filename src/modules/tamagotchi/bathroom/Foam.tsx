/*
 * Draws foam over the pet from three pictures laid on each other. Two shared values drive it
 * without a render: one brings the layers in one after another, the other swells the whole heap.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PICTURES } from '../petPack';

interface FoamProps {
  /** At 0 there is no foam, at 1 it lies round the neck, on the cheeks and on the head. */
  amount: SharedValue<number>;
  /** At 0 the foam is small, at 1 big. */
  size: SharedValue<number>;
  style: ViewStyle;
}

const LAYERS = [PICTURES['foam-1'], PICTURES['foam-2'], PICTURES['foam-3']];

export function Foam({ amount, size, style }: FoamProps) {
  // The scale goes from 1 at size 0 to 1.4 at size 1.
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: 1 + 0.4 * size.get() }] }));
  return (
    <Animated.View aria-hidden pointerEvents="none" style={[styles.foam, style, growing]}>
      {LAYERS.map((picture, layer) => (
        <Layer key={picture} picture={picture} layer={layer} amount={amount} />
      ))}
    </Animated.View>
  );
}

function Layer({ picture, layer, amount }: { picture: number; layer: number; amount: SharedValue<number> }) {
  // Each layer takes a third of the amount to fade in, and the clamp holds it at 0 before and at 1
  // after. Amount 0.5 gives 1.5 less the layer's index: opacities 1, 0.5 and 0.
  const appearing = useAnimatedStyle(() => ({
    opacity: Math.max(0, Math.min(1, amount.get() * LAYERS.length - layer)),
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, appearing]}>
      <ZImage source={picture} style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  foam: {
    position: 'absolute',
    alignSelf: 'center',
    zIndex: 4,
    width: moderateScale(218),
    height: moderateScale(206),
  },
  picture: { width: '100%', height: '100%' },
});
