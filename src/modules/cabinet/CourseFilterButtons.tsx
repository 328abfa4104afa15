import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { GREEN, GREY, TEXT } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

interface Props {
  text: string;
  isActive: boolean;
  onPress: () => void;
}

const IN_PLACE = moderateScale(36);
const BELOW = moderateScale(60);

/** The tab of an age. The chosen one has a notch, which connects it with the panel below. */
export function AgeSelectButton({ text, isActive, onPress }: Props) {
  const isFirst = useRef(true);
  const offset = useSharedValue(isActive ? 0 : BELOW);
  useEffect(() => {
    // In the tab that is chosen at first the notch comes from above, later from below.
    if (isActive) offset.set(withTiming(IN_PLACE, { duration: 300, easing: Easing.linear }));
    else if (!isFirst.current) offset.set(BELOW);
    isFirst.current = false;
    return () => cancelAnimation(offset);
  }, [isActive, offset]);
  const notch = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }, { rotate: '45deg' }] }));

  return (
    <SoundTouchable role="tab" aria-selected={isActive} onPress={onPress}>
      <View style={[styles.age, isActive && styles.activeAge]}>
        <Text style={[styles.ageText, isActive && styles.activeAgeText]}>{text}</Text>
        {isActive && <Animated.View style={[styles.notch, notch]} />}
      </View>
    </SoundTouchable>
  );
}

export function ComplexitySelectButton({ text, isActive, onPress }: Props) {
  return (
    <SoundTouchable role="radio" aria-checked={isActive} onPress={onPress}>
      <View style={[styles.chip, isActive && styles.activeChip]}>
        <Text style={[styles.chipText, isActive && styles.activeChipText]}>{text}</Text>
      </View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  age: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(136),
    height: moderateScale(48),
    paddingBottom: moderateScale(SPACING.tiny),
    overflow: 'hidden',
    borderTopLeftRadius: moderateScale(16),
    borderTopRightRadius: moderateScale(16),
  },
  activeAge: { backgroundColor: GREEN },
  ageText: { ...textObject('bold', 'small', 'header'), color: GREY },
  activeAgeText: { color: 'white' },
  notch: {
    position: 'absolute',
    top: moderateScale(4),
    width: moderateScale(17),
    height: moderateScale(17),
    backgroundColor: 'white',
  },
  chip: {
    paddingVertical: moderateScale(SPACING.tiny),
    paddingHorizontal: moderateScale(SPACING.regular),
    borderRadius: moderateScale(16),
    backgroundColor: '#DAE2F1',
  },
  activeChip: { backgroundColor: '#FFDC60' },
  chipText: { ...textObject('bold', 'tiny', 'header'), color: GREY },
  activeChipText: { color: TEXT },
});
