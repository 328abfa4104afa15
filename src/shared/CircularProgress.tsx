import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export interface CircularProgressProps {
  /** Moves the arc; the caller animates it. */
  animation: SharedValue<number>;
  /** Where in the animation the arc is empty and where it is whole. */
  inputInterpolate?: readonly [empty: number, whole: number];
  R: number;
  /** Both coordinates of the middle. */
  center: number;
  width: number;
  height: number;
  strokeWidth: number;
  /** Colour of the whole ring, below the arc. */
  backgroundColor: string;
  /** Colour of the arc. */
  color: string;
  /** In the middle of the ring. */
  children?: ReactNode;
}

/** A ring that fills clockwise from the top. */
export function CircularProgress({
  animation,
  inputInterpolate = [0, 1],
  R,
  center,
  width,
  height,
  strokeWidth,
  backgroundColor,
  color,
  children,
}: CircularProgressProps) {
  const length = 2 * Math.PI * R;
  const [empty, whole] = inputInterpolate;
  const arc = useAnimatedProps(() => ({
    strokeDashoffset: interpolate(animation.get(), [empty, whole], [length, 0], 'clamp'),
  }));
  const circle = { cx: center, cy: center, r: R, fill: 'none', strokeWidth };

  return (
    <View style={{ width, height }}>
      <Svg width={width} height={height} style={styles.ring}>
        <Circle {...circle} stroke={backgroundColor} />
        <AnimatedCircle
          {...circle}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[length, length]}
          strokeDashoffset={length}
          animatedProps={arc}
        />
      </Svg>
      <View style={styles.middle}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Turns the beginning of the arc to the top. An svg circle begins at the right.
  ring: { transform: [{ rotate: '-90deg' }] },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
