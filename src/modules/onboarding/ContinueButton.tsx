import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DEEP_GREEN, GREEN, GREY } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { Spinner } from '#/shared/Spinner';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

interface Props {
  text: string;
  /** A small remark above the button, which can be pressed with it. */
  hint?: string;
  isLarge?: boolean;
  /** Presses are ignored meanwhile. */
  isLoading?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The green button that leads on. */
export function ContinueButton({ text, hint, isLarge = false, isLoading = false, onPress, style }: Props) {
  return (
    <SoundOpacityTouchable
      accessibilityLabel={text}
      accessibilityState={{ busy: isLoading }}
      disabled={isLoading}
      activeOpacity={0.5}
      style={[styles.control, style]}
      onPress={onPress}
    >
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
      <View style={[styles.face, isLarge && styles.large]}>
        {isLoading ? (
          <Spinner size={moderateScale(24)} />
        ) : (
          <Text style={[styles.text, isLarge && styles.largeText]}>{text}</Text>
        )}
      </View>
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  control: { alignSelf: 'stretch' },
  hint: {
    ...textObject('regular', 'small', 'text'),
    marginBottom: moderateScale(SPACING.small),
    color: GREY,
    textAlign: 'center',
  },
  face: {
    height: moderateScale(54),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(12),
    borderBottomWidth: moderateScale(4),
    borderColor: DEEP_GREEN,
    backgroundColor: GREEN,
  },
  large: { height: moderateScale(66), borderRadius: moderateScale(18) },
  text: { ...textObject('bold', 'regular', 'header'), color: '#FFF', textAlign: 'center' },
  largeText: textObject('bold', 'medium', 'header'),
});
