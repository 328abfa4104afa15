import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { TEXT } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { generateVariants } from './answers';

interface Props {
  ballCount: number;
  /** The turn is over, so that the choice can't change any more. */
  isFinished: boolean;
  onCorrect: () => void;
  onMistake: () => void;
}

/** Three numbers at the field's foot; one of them is how many balls there are. */
export function AnswerCards({ ballCount, isFinished, onCorrect, onMistake }: Props) {
  const [variants] = useState(() => generateVariants(ballCount));
  const [chosen, setChosen] = useState(-1);

  const choose = (variant: number) => {
    if (isFinished) return;
    setChosen(variant);
    if (variant === ballCount) onCorrect();
    else onMistake();
  };

  return (
    <View style={styles.row}>
      {variants.map(variant => (
        <Variant key={variant} variant={variant} isActive={variant === chosen} onSelect={() => choose(variant)} />
      ))}
    </View>
  );
}

interface VariantProps {
  variant: number;
  isActive: boolean;
  onSelect: () => void;
}

function Variant({ variant, isActive, onSelect }: VariantProps) {
  const { bottom } = useSafeArea();
  const side = useSharedValue(SIDE);
  useEffect(() => {
    side.set(withTiming(isActive ? ACTIVE_SIDE : SIDE, { duration: 250 }));
  }, [side, isActive]);
  const growing = useAnimatedStyle(() => ({ width: side.get(), height: side.get() + bottom + BOTTOM_OFFSET }));

  return (
    <SoundTouchable accessibilityLabel={String(variant)} onPress={onSelect} style={!isActive && styles.lowered}>
      <Animated.View style={[styles.card, { paddingBottom: bottom }, growing]}>
        <Text style={styles.number}>{variant}</Text>
      </Animated.View>
    </SoundTouchable>
  );
}

const SIDE = moderateScale(78);
const ACTIVE_SIDE = moderateScale(106);
/** A card that isn't chosen stands so much lower, behind the field's edge. */
const BOTTOM_OFFSET = moderateScale(SPACING.tiny);
const RADIUS = moderateScale(SPACING.regular);

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  lowered: { marginBottom: -BOTTOM_OFFSET },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: moderateScale(SPACING.xtiny) / 2,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: '#FFFFFF',
  },
  number: { ...textObject('black', 'huge', 'header'), color: TEXT },
});
