import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import type { Passing } from '#/core/content/Passing';
import type { Variant } from '#/core/content/Variant';
import { useBounceAnimation } from '#/shared/hooks/useBounceAnimation';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { useStir } from '../useStir';
import { VariantCard } from './VariantCard';

interface VariantButtonProps {
  variant: Variant;
  /** Place among the cards, from 0: they arrive one after the other. */
  place: number;
  /** Several cards can be chosen. */
  isMulti: boolean;
  isSelected: boolean;
  /** Nothing is chosen yet. */
  isWaiting: boolean;
  /** Shown as chosen; tiles without a border may keep it to themselves. */
  isMarked?: boolean;
  passing: Passing | null;
  padding?: number;
  noBorder?: boolean;
  onChoose: (variant: Variant) => void;
  style?: StyleProp<ViewStyle>;
}

const ARRIVAL_TIME = 450;
const ARRIVAL_GAP = 60;
const SPRING = { damping: 12, stiffness: 320, mass: 0.6 };

/** An answer card under the finger: it gives way at once and springs back. */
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
  const size = useSharedValue(1);
  const touchDown = usePressDown(() => onChoose(variant));
  const life = useAnimatedStyle(() => ({ transform: [{ rotate: `${tilt.get()}deg` }, { scale: size.get() }] }));

  return (
    <SoundTouchable
      role={isMulti ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      aria-disabled={Boolean(passing?.id)}
      accessibilityLabel={variant.content || String(place + 1)}
      testID={`variant-${variant.id}`}
      style={style}
      {...touchDown}
      onPressIn={event => {
        size.set(withSpring(0.93, SPRING));
        touchDown.onPressIn(event);
      }}
      onPressOut={() => size.set(withSpring(1, SPRING))}
    >
      <Animated.View style={[fill, arrival]}>
        <Animated.View style={[fill, life]}>
          <VariantCard
            variant={variant}
            isSelected={isMarked}
            passing={passing}
            padding={padding}
            noBorder={noBorder}
          />
        </Animated.View>
      </Animated.View>
    </SoundTouchable>
  );
}

const fill = { flex: 1 } as const;
