/*
 * Draws one arm in three layers: the arm in the skin colour, the hand over it, and the sleeve of
 * the worn jacket on top. `handStyle` moves the hand alone, under a sleeve that stays with the
 * arm.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { renderArm, renderHand } from '../wardrobe/bodyShapes';
import { ARM_HEIGHT, ARM_WIDTH, HAND_HEIGHT, HAND_WIDTH, HAND_X_OFFSET, HAND_Y_OFFSET } from '../wardrobe/geometry';
import { DRESS_UP_ITEMS } from '../wardrobe/items';
import { BodyPart } from './BodyPart';
import { useWorn } from './useWorn';

/** The arm on the screen's left; the other one is its mirror image. */
export function Arm({ handStyle }: { handStyle?: AnimatedStyle<ViewStyle> }) {
  // Without a jacket the lookup falls to id 0, while ids begin with 1, so `sleeve` is undefined
  // and the arm stays bare.
  const sleeve = DRESS_UP_ITEMS.jacket[useWorn('jacket') ?? 0]?.sleeve;
  return (
    <View style={styles.arm}>
      <BodyPart render={renderArm} style={styles.whole} />
      <Animated.View style={[styles.hand, handStyle]}>
        <BodyPart render={renderHand} style={styles.whole} />
      </Animated.View>
      {sleeve && <ZImage source={sleeve.image} style={styles.whole as object} />}
    </View>
  );
}

/**
 * The hand turns about a point `HAND_X_OFFSET` in from its right edge and `HAND_Y_OFFSET` down
 * from its top.
 */
const styles = StyleSheet.create({
  arm: { width: ARM_WIDTH, height: ARM_HEIGHT },
  whole: { position: 'absolute', width: '100%', height: '100%' },
  hand: {
    position: 'absolute',
    left: moderateScale(3),
    bottom: moderateScale(1),
    width: HAND_WIDTH,
    height: HAND_HEIGHT,
    transformOrigin: [HAND_WIDTH - HAND_X_OFFSET, HAND_Y_OFFSET, 0],
  },
});
