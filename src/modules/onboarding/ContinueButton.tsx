/*
 * Puts an optional remark and a wide green button under each other, in one of two sizes, and
 * leaves the action to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DEEP_GREEN, GREEN, GREY } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';

interface Props {
  text: string;
  /** A small remark above the button. */
  hint?: string;
  /**
   * Changes two things together: the kind of the button and the size of its text.
   */
  isLarge?: boolean;
  /** Presses are ignored meanwhile. */
  isLoading?: boolean;
  onPress: () => void;
  /**
   * Goes to the box around hint and button, not to the button, so margins set here move both.
   */
  style?: StyleProp<ViewStyle>;
}

/** The green button that leads on. */
export function ContinueButton({ text, hint, isLarge = false, isLoading, onPress, style }: Props) {
  // An empty hint is treated like a missing one, so no blank line is left above the button. While
  // loading, the button is disabled as well as marked as loading.
  return (
    <View style={[styles.control, style]}>
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
      <ZButton
        accessibilityLabel={text}
        kind={isLarge ? 'onboarding' : 'xxhuge'}
        buttonColor={GREEN}
        borderColor={DEEP_GREEN}
        isLoading={isLoading}
        disabled={isLoading}
        onPress={onPress}
      >
        <Text style={[styles.text, isLarge && styles.largeText]}>{text}</Text>
      </ZButton>
    </View>
  );
}

/**
 * `largeText` is applied after `text` and replaces its font settings, while colour and alignment
 * stay.
 */
const styles = StyleSheet.create({
  control: { alignSelf: 'stretch' },
  hint: {
    ...textObject('regular', 'small', 'text'),
    marginBottom: moderateScale(SPACING.small),
    color: GREY,
    textAlign: 'center',
  },
  text: { ...textObject('bold', 'regular', 'header'), color: '#FFF', textAlign: 'center' },
  largeText: textObject('bold', 'medium', 'header'),
});
