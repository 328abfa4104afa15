import { useEffect, useState } from 'react';
import {
  type ActivityIndicatorProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { GREEN, TEXT } from './colors';

import type { AnySource } from './getSource';
import { SoundOpacityTouchable, type SoundOpacityTouchableProps } from './SoundOpacityTouchable';
import { Spinner } from './Spinner';
import { moderateScale, SPACING } from './scaling';
import { Text } from './Text';
import { textObject } from './typography';
import { ZImage } from './ZImage';

export interface BasicButtonProps extends Omit<SoundOpacityTouchableProps, 'children'> {
  /** Anything but "filled" means outlined. */
  type?: string;
  text: string;
  textStyles?: StyleProp<TextStyle>;
  /** Before the label. */
  image?: AnySource;
  imageStyles?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  isActive?: boolean;
  isLoading?: boolean;
  loaderProps?: ActivityIndicatorProps;
  /** A yellow light that crosses the button every few seconds. */
  withAnimation?: boolean;
}

/** The flat green button, filled or outlined. */
export function BasicButton({
  type,
  text,
  textStyles,
  image,
  imageStyles,
  style,
  isActive = true,
  isLoading = false,
  loaderProps,
  withAnimation = false,
  onLayout,
  ...props
}: BasicButtonProps) {
  const [width, setWidth] = useState(0);
  const isFilled = type === 'filled';
  const shape = [styles.button, isFilled ? styles.filled : styles.outlined];

  if (isLoading) {
    return (
      <View accessibilityLabel={text} style={[shape, style]}>
        <Spinner size={25} color={isFilled ? '#fff' : TEXT} {...loaderProps} />
      </View>
    );
  }
  return (
    <SoundOpacityTouchable
      {...props}
      disabled={!isActive}
      style={[shape, !isActive && styles.inactive, style]}
      onLayout={event => {
        setWidth(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
    >
      {image ? <ZImage source={image} style={imageStyles} /> : null}
      {withAnimation && <Flicker path={width} />}
      <Text style={[isFilled ? styles.filledLabel : styles.outlinedLabel, textStyles]}>{text}</Text>
    </SoundOpacityTouchable>
  );
}

const FLICKER_START = moderateScale(-50);

function Flicker({ path }: { path: number }) {
  const offset = useSharedValue(moderateScale(-80));
  useEffect(() => {
    offset.set(FLICKER_START);
    offset.set(withRepeat(withDelay(3000, withTiming(path, { duration: 600 })), -1));
    return () => cancelAnimation(offset);
  }, [offset, path]);

  const move = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }, { rotate: '22deg' }] }));
  return <Animated.View style={[styles.flicker, move]} />;
}

const styles = StyleSheet.create({
  button: {
    height: moderateScale(54),
    borderRadius: moderateScale(SPACING.small),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  filled: { backgroundColor: GREEN },
  outlined: { backgroundColor: '#fff', borderWidth: moderateScale(2), borderColor: GREEN },
  inactive: { opacity: 0.5 },
  filledLabel: { ...textObject('bold', 'medium'), flexShrink: 1, color: '#fff', textAlign: 'center', zIndex: 1 },
  outlinedLabel: { ...textObject('regular', 'medium'), flexShrink: 1, color: GREEN, textAlign: 'center', zIndex: 1 },
  flicker: {
    position: 'absolute',
    left: 0,
    width: moderateScale(42),
    height: moderateScale(175),
    backgroundColor: '#FFFA77',
    pointerEvents: 'none',
  },
});
