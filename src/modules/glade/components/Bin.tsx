/*
 * Draws the bin in the upper right corner and tells where a finger counts as being over it.
 * GladeView puts that corner into the stage, PlacedItemView compares the finger with it and drives
 * `state`, and the bin turns `state` and `hidden` into transforms without being drawn anew.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { moderateScale, SPACING } from '#/shared/scaling';
import { AnimatedZImage, ZImage } from '#/shared/ZImage';
import { PICTURES } from '../glades';
import { useGladeWords } from '../gladeWords';
import { CARD_HEIGHT } from './gladeSizes';

const SIZE = moderateScale(42);
const MARGIN = moderateScale(SPACING.small);
/** How far beside the bin a finger may be, as the bin is small. */
const AROUND = moderateScale(39);

/**
 * The finger is over the bin when its x is at least this x and its y at most this y, so the area
 * runs on to the screen's top and right edges.
 */
export const getBinCorner = (screenWidth: number, insetRight: number) => ({
  x: screenWidth - insetRight - SIZE - AROUND,
  y: MARGIN + SIZE + AROUND,
});

interface Props {
  /** From 0 to 1 while something is held over it. */
  state: SharedValue<number>;
  /** From 0 to 1 when the toys are hidden, and the bin with them. */
  hidden: SharedValue<number>;
  insetRight: number;
}

export function Bin({ state, hidden, insetRight }: Props) {
  const say = useGladeWords();
  // The shift stands before the scale, so that it isn't enlarged by it. With `state` at 1 the bin
  // is 1.3 times its size.
  const growing = useAnimatedStyle(() => ({
    transform: [{ translateY: -CARD_HEIGHT * hidden.get() }, { scale: 1 + 0.3 * state.get() }],
  }));
  const opening = useAnimatedStyle(() => ({ transform: [{ rotate: `${12 * state.get()}deg` }] }));
  return (
    <Animated.View
      role="img"
      accessibilityLabel={say('bin')}
      pointerEvents="none"
      style={[styles.bin, { right: MARGIN + insetRight }, growing]}
    >
      <AnimatedZImage source={PICTURES['collector-cap']} style={[styles.lid, opening]} />
      <ZImage source={PICTURES.collector} style={styles.can} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bin: { position: 'absolute', top: MARGIN, width: SIZE, height: SIZE, alignItems: 'center' },
  lid: { width: moderateScale(40), height: moderateScale(14) },
  can: { width: moderateScale(34), height: moderateScale(27) },
});
