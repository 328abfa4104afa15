import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { LIGHT_GREEN, PALE_EDGE, TEXT } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

interface Props<Id> {
  options: readonly { id: Id; text: () => string }[];
  selectedOptionId: Id | undefined;
  setSelectedOption: (id: Id) => void;
  optionColor?: string;
  selectedOptionColor?: string;
  wrapperStyles?: StyleProp<ViewStyle>;
  optionStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

const DOT_IN = ZoomIn.duration(300);
const DOT_OUT = ZoomOut.duration(200);

/** Radio buttons to choose one of several options. */
export function ChooseOptions<Id extends string | number>({
  options,
  selectedOptionId,
  setSelectedOption,
  optionColor = PALE_EDGE,
  selectedOptionColor = LIGHT_GREEN,
  wrapperStyles,
  optionStyles,
  textStyles,
}: Props<Id>) {
  return (
    <View role="radiogroup" style={wrapperStyles}>
      {options.map(({ id, text }) => {
        const isSelected = id === selectedOptionId;
        return (
          <SoundTouchable key={id} role="radio" aria-checked={isSelected} onPress={() => setSelectedOption(id)}>
            <View style={[styles.option, optionStyles]}>
              <View style={[styles.ring, { borderColor: isSelected ? selectedOptionColor : optionColor }]}>
                {isSelected && (
                  <Animated.View
                    entering={DOT_IN}
                    exiting={DOT_OUT}
                    style={[styles.dot, { backgroundColor: selectedOptionColor }]}
                  />
                )}
              </View>
              <Text style={[styles.text, isSelected && styles.selected, textStyles]}>{text()}</Text>
            </View>
          </SoundTouchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // High enough for a finger.
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(48),
    gap: moderateScale(SPACING.small),
  },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(24),
    height: moderateScale(24),
    borderWidth: 2,
    borderRadius: moderateScale(12),
  },
  dot: { width: moderateScale(14), height: moderateScale(14), borderRadius: moderateScale(7) },
  text: { ...textObject('regular', 'small', 'text'), flexShrink: 1, maxWidth: moderateScale(276), color: TEXT },
  selected: textObject('bold', 'small', 'text'),
});
