import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import type { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { DEEP_GREEN, GREEN, PALE_BLUE, TEXT } from './colors';

import type { AnySource } from './getSource';
import { SoundTouchable } from './SoundTouchable';
import { Spinner } from './Spinner';
import { moderateScale } from './scaling';
import { Text } from './Text';
import { type FontSize, textObject } from './typography';
import { ZImage } from './ZImage';

const metrics = (height: number, side: number, depth: number, radius: number, loader: number, label: FontSize) => ({
  face: { height: moderateScale(height), paddingHorizontal: moderateScale(side), borderRadius: moderateScale(radius) },
  depth: moderateScale(depth),
  loader: moderateScale(loader),
  label: textObject('bold', label),
});

const SIZES = {
  small: metrics(42, 16, 3, 16, 24, 'small'),
  medium: metrics(48, 18, 3, 18, 30, 'regular'),
  regular: metrics(54, 20, 3, 20, 30, 'regular'),
  large: metrics(60, 22, 3, 22, 36, 'medium'),
  huge: metrics(66, 22, 3, 24, 36, 'big'),
  x_huge: metrics(72, 22, 4, 26, 42, 'big'),
};

const DISABLED = { face: '#DFE2E8', shadow: '#DFE2E8', label: '#9EA5B4' };

const COLORS = {
  primary: {
    face: GREEN,
    pressed: DEEP_GREEN,
    shadow: DEEP_GREEN,
    loader: '#fff',
    label: '#fff',
    disabled: { ...DISABLED, shadow: '#9EA5B4' },
  },
  secondary: {
    face: '#DEF4DA',
    pressed: '#C3E8BD',
    shadow: '#DEF4DA',
    loader: GREEN,
    label: DEEP_GREEN,
    disabled: DISABLED,
  },
  secondaryWhite: {
    face: '#fff',
    pressed: '#F0F0F0',
    shadow: '#fff',
    loader: TEXT,
    label: TEXT,
    disabled: DISABLED,
  },
  attention: {
    face: '#FFE5E5',
    pressed: '#EDC8C8',
    shadow: '#FFE5E5',
    loader: '#C42B2B',
    label: '#C42B2B',
    disabled: DISABLED,
  },
  social: {
    face: PALE_BLUE,
    pressed: '#fff',
    shadow: PALE_BLUE,
    loader: TEXT,
    label: TEXT,
    disabled: DISABLED,
  },
};

export interface ZBasicButtonProps {
  text?: string;
  /** A spinner in place of the content; presses are blocked. */
  isLoading?: boolean;
  onButtonPress?: () => void;
  buttonStyles?: StyleProp<ViewStyle>;
  disabled?: boolean;
  iconsConfig?: {
    leftIcon?: AnySource;
    rightIcon?: AnySource;
    leftIconStyles?: StyleProp<ImageStyle>;
    rightIconStyles?: StyleProp<ImageStyle>;
  };
  type: ZBasicButtonTypes;
  size: ZBasicButtonSizes;
  /** In place of the icons and the label. */
  children?: ReactNode;
  /** Needed when there is no text. */
  accessibilityLabel?: string;
  testID?: string;
}

/** The flat button of the grown-ups' screens: pressed, it sinks onto the band below it. */
export function ZBasicButton({
  text,
  isLoading = false,
  onButtonPress,
  buttonStyles,
  disabled = false,
  iconsConfig,
  type,
  size,
  children,
  accessibilityLabel = text,
  testID,
}: ZBasicButtonProps) {
  const { face, depth, loader, label } = SIZES[size];
  const colors = COLORS[type];
  const shown = disabled && !isLoading ? colors.disabled : colors;
  const offset = useSharedValue(0);
  const sink = useAnimatedStyle(() => ({
    transform: [{ translateY: offset.get() }],
    backgroundColor: interpolateColor(offset.get(), [0, 1], [shown.face, colors.pressed]),
  }));

  return (
    <SoundTouchable
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading}
      testID={testID}
      disabled={disabled || isLoading}
      style={[styles.box, buttonStyles]}
      onPress={onButtonPress}
      onPressIn={() => offset.set(withTiming(depth, { duration: 150 }))}
      onPressOut={() => {
        cancelAnimation(offset);
        offset.set(withSpring(0));
      }}
    >
      <View style={[styles.shadow, face, { backgroundColor: shown.shadow, top: depth }]} />
      <Animated.View style={[styles.face, face, sink]}>
        {isLoading ? (
          <Spinner size={loader} color={colors.loader} />
        ) : (
          (children ?? (
            <View style={styles.content}>
              {iconsConfig?.leftIcon ? (
                <ZImage source={iconsConfig.leftIcon} style={[styles.leftIcon, iconsConfig.leftIconStyles]} />
              ) : null}
              {text ? <Text style={[label, styles.label, { color: shown.label }]}>{text}</Text> : null}
              {iconsConfig?.rightIcon ? (
                <ZImage source={iconsConfig.rightIcon} style={[styles.rightIcon, iconsConfig.rightIconStyles]} />
              ) : null}
            </View>
          ))
        )}
      </Animated.View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%' },
  shadow: { position: 'absolute', left: 0, right: 0 },
  face: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
  leftIcon: { marginRight: moderateScale(10) },
  rightIcon: { marginLeft: moderateScale(10) },
});
