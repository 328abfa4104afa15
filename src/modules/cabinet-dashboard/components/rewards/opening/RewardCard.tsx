/*
 * Draws the card in nested views, each with a movement of its own, because two transforms on one
 * view would replace each other. The outermost hovers, the next grows and spins with the opening,
 * and the innermost jumps and falls with the exit. Over the face lies a white veil with stars,
 * which serves as the back until the opening passes 7.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { OWN_LAYER } from '#/platform/ownLayer';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { PageFace } from '../PageFace';
import type { Reward } from './useReadyReward';

interface Props {
  reward: Reward;
  opening: SharedValue<number>;
  exit: SharedValue<number>;
  isHovering: boolean;
}

/**
 * The card spins out of the present with its back to the child, and hovers until it is taken: then it jumps and falls
 * away.
 */
export function RewardCard({ reward: { card, padId }, opening, exit, isHovering }: Props) {
  // The perspective comes first, so that it gives depth to the turn after it. The scale is 0 up to
  // 1, which hides the card while the present hops. At 3.5 the card has a scale of 0.4 and is
  // turned by -90 degrees, edge on; from -180 to 360 it makes one and a half turns.
  const growth = useAnimatedStyle(() => ({
    transform: [
      { perspective: 1000 },
      { scale: interpolate(opening.get(), [1, 2, 3, 4, 5, 6], [0, 0.25, 0.3, 0.5, 0.75, 1], Extrapolation.CLAMP) },
      { rotateY: `${interpolate(opening.get(), [3, 4, 5, 6], [-180, 0, 180, 360], Extrapolation.CLAMP)}deg` },
    ],
  }));
  // At 1 the card is about 1.14 times as wide and 0.72 times as high, pressed down on its bottom
  // edge. At 2 it has its full height but 0.6 of its width, which it keeps while it falls.
  const fall = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(exit.get(), [1, 2, 3], FALL, Extrapolation.CLAMP) },
      { scaleX: interpolate(exit.get(), [0, 1, 2], [1, 274 / 240, 144 / 240], Extrapolation.CLAMP) },
      { scaleY: interpolate(exit.get(), [0, 1, 2], [1, 192 / 268, 1], Extrapolation.CLAMP) },
    ],
  }));
  // At 7.5 the veil is half transparent and 1.125 times its size, so it seems to lift off the
  // face.
  const veil = useAnimatedStyle(() => ({
    opacity: interpolate(opening.get(), [7, 8], [1, 0], Extrapolation.CLAMP),
    transform: [{ scale: interpolate(opening.get(), [7, 8], [1, 1.25], Extrapolation.CLAMP) }],
  }));
  // The page is chosen by comparing with undefined, so a `padId` of 0 would still count as a page.
  return (
    <Animated.View style={[styles.place, isHovering && styles.hovering]}>
      <Animated.View style={[OWN_LAYER, growth]}>
        <Animated.View style={[styles.card, fall]}>
          <View style={styles.face}>
            {padId === undefined ? (
              <ZImage source={card?.background ?? 0} resizeMode="stretch" style={styles.whole} />
            ) : (
              <PageFace padId={padId} />
            )}
          </View>
          <Animated.View style={[styles.veil, veil]}>
            <ZImage source={require('../../../images/stars-72@opt.png')} style={styles.stars} />
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Offsets from the resting place, not from each other: from the top of the jump the card travels
 * 88 and 422 units down.
 */
const FALL = [0, moderateScale(-88), moderateScale(422)];
/**
 * Face and veil share these corners, so the veil covers the face exactly until it grows.
 */
const CORNERS = { borderRadius: moderateScale(24), backgroundColor: 'white' };

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  hovering: {
    animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: moderateScale(-7) }] } },
    animationDuration: 1500,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
  card: { ...OWN_LAYER, width: moderateScale(240), height: moderateScale(268), transformOrigin: 'bottom' },
  face: { ...CORNERS, width: '100%', height: '100%', overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
  veil: {
    ...CORNERS,
    ...OWN_LAYER,
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  stars: { width: moderateScale(132), height: moderateScale(132) },
});
