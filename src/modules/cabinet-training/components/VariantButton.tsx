/*
 * Draws one answer card as a radio button or checkbox, and adds its movement to the plain
 * VariantCard. Three nested animated views carry the arrival, the tilt with the press size, and
 * the joy, so that one movement doesn't overwrite the transform of another. A touch shrinks the
 * card and goes through usePressDown to onChoose. The parent owns the selection and hands it back
 * as isSelected.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, ZoomIn } from 'react-native-reanimated';
import type { Passing } from '#/core/content/Passing';
import type { Variant } from '#/core/content/Variant';
import { useBounceAnimation } from '#/shared/hooks/useBounceAnimation';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useJoy } from '../useJoy';
import { useStir } from '../useStir';
import { VariantCard } from './VariantCard';

interface VariantButtonProps {
  variant: Variant;
  /** Place among the cards, from 0: they arrive one after the other. */
  place: number;
  /** Several cards can be chosen. */
  isMulti: boolean;
  /**
   * The real selection, which screen readers are told and which joy depends on, even where
   * isMarked hides it.
   */
  isSelected: boolean;
  /** Nothing is chosen yet. */
  isWaiting: boolean;
  /** Whether the card looks chosen. Tiles without a border may be chosen without showing it. */
  isMarked?: boolean;
  /**
   * Null or without an id as long as the answer hasn't been judged.
   */
  passing: Passing | null;
  padding?: number;
  noBorder?: boolean;
  onChoose: (variant: Variant) => void;
  style?: StyleProp<ViewStyle>;
}

export const GLAD_STAR = require('../images/glad-star-48@opt.png');

const ARRIVAL_TIME = 450;
/**
 * Multiplied by the place: the first three cards pass 0, 60 and 120 to useBounceAnimation.
 */
const ARRIVAL_GAP = 60;
const SPRING = { damping: 12, stiffness: 320, mass: 0.6 };

/** An answer card that can be pressed. It gets smaller under the finger and springs back. */
export function VariantButton({
  variant,
  place,
  isMulti,
  isSelected,
  isWaiting,
  isMarked = isSelected,
  passing,
  padding,
  noBorder,
  onChoose,
  style,
}: VariantButtonProps) {
  const arrival = useBounceAnimation(place * ARRIVAL_GAP, ARRIVAL_TIME);
  const tilt = useStir(isWaiting, place);
  // Only a chosen card of a judged, correct answer is glad. Boolean matters, as a bare id of 0 or
  // undefined would otherwise end up in the style list and among the children.
  const isGlad = Boolean(isSelected && passing?.id && passing.isCorrect);
  const joy = useJoy(isGlad, place);
  const size = useSharedValue(1);
  const touchDown = usePressDown(() => onChoose(variant));
  // Both parts must stand in one transform, since a later transform in a style list replaces an
  // earlier one.
  const life = useAnimatedStyle(() => ({ transform: [{ rotate: `${tilt.get()}deg` }, { scale: size.get() }] }));

  return (
    <SoundTouchable
      role={isMulti ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      aria-disabled={Boolean(passing?.id)}
      accessibilityLabel={variant.content || String(place + 1)}
      testID={`variant-${variant.id}`}
      style={[style, isGlad && styles.above]}
      {...touchDown}
      onPressIn={event => {
        // This handler stands after the spread touchDown and replaces its onPressIn, so it has to
        // call that one itself.
        size.set(withSpring(0.93, SPRING));
        touchDown.onPressIn(event);
      }}
      onPressOut={() => size.set(withSpring(1, SPRING))}
    >
      <Animated.View style={[styles.whole, arrival]}>
        <Animated.View style={[styles.whole, life]}>
          <Animated.View style={[styles.whole, joy]}>
            <VariantCard
              variant={variant}
              isSelected={isMarked}
              passing={passing}
              padding={padding}
              noBorder={noBorder}
            />
            {isGlad && (
              <Animated.View aria-hidden entering={ZoomIn.springify().damping(9).delay(250)} style={styles.star}>
                <ZImage source={GLAD_STAR} style={styles.picture} />
              </Animated.View>
            )}
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </SoundTouchable>
  );
}

/**
 * The star hangs over the top edge by a quarter of its size and over the right edge by a fifth: a
 * size of 40 gives 10 and 8. It is a sibling of VariantCard, whose hidden overflow would cut it
 * off.
 */
const STAR = moderateScale(42);

const styles = StyleSheet.create({
  whole: { flex: 1 },
  /** A card that jumps for joy is drawn in front of its neighbours. */
  above: { zIndex: 1 },
  star: { position: 'absolute', top: -STAR / 4, right: -STAR / 5, width: STAR, height: STAR },
  picture: { width: '100%', height: '100%' },
});
