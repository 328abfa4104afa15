/*
 * Dims a pressed control to `activeOpacity` and brings it back on release, while passing both
 * press events on to the caller's handlers.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SoundTouchable, type SoundTouchableProps } from './SoundTouchable';

export interface SoundOpacityTouchableProps extends Omit<SoundTouchableProps, 'style'> {
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

const AnimatedSoundTouchable = Animated.createAnimatedComponent(SoundTouchable);

/** A `SoundTouchable` whose content fades while it is pressed. */
export function SoundOpacityTouchable({
  activeOpacity = 0.2,
  style = styles.above,
  onPressIn,
  onPressOut,
  ...props
}: SoundOpacityTouchableProps) {
  const opacity = useSharedValue(1);
  // The press scales the opacity that the style already has: a control drawn at 0.5 goes down to
  // 0.5 × 0.2 = 0.1 by default. As `fade` stands last in the style array, it would otherwise
  // replace the 0.5 and show the control at 1.
  const atRest = Number(StyleSheet.flatten(style)?.opacity ?? 1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() * atRest }));

  return (
    <AnimatedSoundTouchable
      {...props}
      style={[style, fade]}
      onPressIn={event => {
        opacity.set(withTiming(activeOpacity, { duration: 80 }));
        onPressIn?.(event);
      }}
      onPressOut={event => {
        opacity.set(withTiming(1, { duration: 200 }));
        onPressOut?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({ above: { zIndex: 100 } });
