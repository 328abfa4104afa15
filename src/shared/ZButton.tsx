import { type ReactNode, useEffect } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSafeValue } from './hooks/useSafeValue';
import { SoundTouchable } from './SoundTouchable';
import { Spinner } from './Spinner';
import { moderateScale } from './scaling';

interface KindMetrics {
  height: number;
  /** Thickness of the rim; twice as much below the face. */
  rim: number;
  rimRadius: number;
  faceRadius: number;
  facePadding: number;
  lipRadius: number;
  /** How far the face sinks, which is the height of the lip below it. */
  pressDepth: number;
  spinnerSize: number;
}

const metrics = (...sizes: number[]): KindMetrics => {
  const [height, rim, rimRadius, faceRadius, facePadding, lipRadius, pressDepth, spinnerSize] = sizes.map(size =>
    moderateScale(size),
  );
  return { height, rim, rimRadius, faceRadius, facePadding, lipRadius, pressDepth, spinnerSize };
};

export const KIND_STYLES = {
  medium: metrics(24, 2, 8, 6, 6, 8, 3, 12),
  big: metrics(30, 3, 9, 6, 6, 10, 3, 16),
  large: metrics(36, 3, 11, 8, 12, 10, 3, 18),
  huge: metrics(42, 3, 11, 8, 12, 10, 3, 18),
  xhuge: metrics(48, 4, 14, 10, 12, 14, 4, 24),
  xxhuge: metrics(54, 4, 14, 10, 12, 14, 4, 24),
  xxxhuge: metrics(60, 4, 14, 10, 12, 14, 4, 24),
  course: metrics(102, 8, 30, 24, 18, 30, 7, 48),
  onboarding: metrics(66, 4, 18, 14, 12, 18, 4, 24),
} as const;

export interface ZButtonProps {
  onPress?: () => void;
  /** A spinner in place of the content; presses are ignored. */
  isLoading?: boolean;
  /** The button ignores presses and doesn't click. Its look stays the same. */
  disabled?: boolean;
  kind?: keyof typeof KIND_STYLES;
  style?: StyleProp<ViewStyle>;
  /** Colour of the rim: a darker tone of the face. */
  borderColor: ColorValue;
  buttonColor: ColorValue;
  children?: ReactNode;
  /** In place of the kind's height. */
  height?: number;
  loaderColor?: ColorValue;
  once?: boolean;
  /** A shine that sweeps over the button every few seconds. */
  withBlink?: boolean;
  /** Needed when the content is a picture. */
  accessibilityLabel?: string;
  testID?: string;
}

const PRESS_TIME = { duration: 150 };

/** The chunky push button: its face sinks into the dark lip below it. */
export function ZButton({
  onPress,
  isLoading = false,
  kind = 'xhuge',
  style,
  borderColor,
  buttonColor,
  children,
  height,
  loaderColor = '#FFF',
  once,
  withBlink = false,
  ...control
}: ZButtonProps) {
  const look = KIND_STYLES[kind];
  const shines = useSafeValue(withBlink);
  const press = useSharedValue(0);
  const sink = useAnimatedStyle(() => ({ transform: [{ translateY: press.get() * look.pressDepth }] }));

  return (
    <SoundTouchable
      {...control}
      aria-busy={isLoading}
      once={once}
      style={[style, { paddingBottom: look.pressDepth }]}
      onPress={() => {
        if (!isLoading) onPress?.();
      }}
      onPressIn={() => press.set(withTiming(1, PRESS_TIME))}
      onPressOut={() => press.set(withTiming(0, PRESS_TIME))}
    >
      <View style={[styles.lip, { top: look.pressDepth, borderRadius: look.lipRadius }]} />
      <Animated.View
        style={[
          {
            height: height ?? look.height,
            padding: look.rim,
            paddingBottom: look.rim * 2,
            borderRadius: look.rimRadius,
            backgroundColor: borderColor,
          },
          sink,
        ]}
      >
        <View
          style={[
            styles.face,
            { borderRadius: look.faceRadius, paddingHorizontal: look.facePadding, backgroundColor: buttonColor },
          ]}
        >
          <View style={[styles.content, isLoading && styles.hidden]}>{children}</View>
          {isLoading && <Spinner style={styles.spinner} size={look.spinnerSize} color={loaderColor} />}
        </View>
      </Animated.View>
      {shines && <Shine height={look.height} radius={look.lipRadius} />}
    </SoundTouchable>
  );
}

const SHINE_PATH = moderateScale(200);

function Shine({ height, radius }: { height: number; radius: number }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const sweep = withSequence(withDelay(3000, withTiming(1, { duration: 1000 })), withTiming(0, { duration: 0 }));
    progress.set(withDelay(500, withRepeat(sweep, -1)));
    return () => cancelAnimation(progress);
  }, [progress]);

  const sweepStyle = useAnimatedStyle(() => {
    const shift = interpolate(progress.get(), [0, 1], [-SHINE_PATH, SHINE_PATH]);
    return { transform: [{ rotate: '-40deg' }, { translateX: shift }, { translateY: shift }] };
  });
  return (
    <View style={[StyleSheet.absoluteFill, styles.clip, { borderRadius: radius }]}>
      <Animated.View style={[styles.shine, { height }, sweepStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  lip: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  face: { flex: 1, justifyContent: 'center' },
  content: { alignItems: 'center' },
  hidden: { opacity: 0 },
  spinner: { position: 'absolute', alignSelf: 'center' },
  clip: { overflow: 'hidden', pointerEvents: 'none' },
  shine: { width: '100%', backgroundColor: 'rgba(255, 255, 255, 0.15)' },
});
