import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { useSafeValue } from './hooks/useSafeValue';
import { moderateScale } from './scaling';

const COLORS = ['#FFDF60', '#5CBB73', '#8E6DF2', '#FF8A65', '#4DB6E8', '#FF7AA8'];
const AMOUNT = 60;
const DELAY = 100;
const DURATION = 2200;

interface Piece {
  color: string;
  size: number;
  isRound: boolean;
  /** Where it flies to and how far it then falls, in parts of the box. */
  aside: number;
  up: number;
  fall: number;
  turns: number;
}

const between = (from: number, to: number) => from + Math.random() * (to - from);

const makePiece = (_: unknown, index: number): Piece => ({
  color: COLORS[index % COLORS.length],
  size: moderateScale(between(8, 15)),
  isRound: index % 3 === 0,
  aside: between(-0.55, 0.55),
  up: between(0.25, 0.75),
  fall: between(0.7, 1.2),
  turns: between(-3, 3),
});

/** Confetti that flies once over whatever lies below, and lets every touch through. */
export function ConfettiOverlay({ style, delay = DELAY }: { style?: StyleProp<ViewStyle>; delay?: number }) {
  const box = useSafeValue(style);
  const [pieces] = useState(() => Array.from({ length: AMOUNT }, makePiece));
  const [size, setSize] = useState({ width: 0, height: 0 });
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withDelay(delay, withTiming(1, { duration: DURATION, easing: Easing.linear })));
    return () => cancelAnimation(progress);
  }, [progress, delay]);

  return (
    <View aria-hidden style={[styles.box, box]} onLayout={event => setSize(event.nativeEvent.layout)}>
      {size.width > 0 &&
        pieces.map((piece, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change
          <ConfettiPiece key={index} piece={piece} progress={progress} {...size} />
        ))}
    </View>
  );
}

interface ConfettiPieceProps {
  piece: Piece;
  progress: SharedValue<number>;
  width: number;
  height: number;
}

function ConfettiPiece({ piece, progress, width, height }: ConfettiPieceProps) {
  const { color, size, isRound, aside, up, fall, turns } = piece;
  const flight = useAnimatedStyle(() => {
    const time = progress.get();
    // Thrown up from below the middle, slowed by the air, then pulled down.
    const slowed = 1 - (1 - time) ** 3;
    return {
      opacity: time === 0 ? 0 : Math.min(1, (1 - time) * 4),
      transform: [
        { translateX: aside * slowed * width },
        { translateY: (-up * slowed + fall * time * time) * height },
        { rotate: `${turns * time * 360}deg` },
        { rotateX: `${turns * time * 540}deg` },
      ],
    };
  });
  const shape = { width: size, height: isRound ? size : size * 0.6, borderRadius: isRound ? size / 2 : 2 };
  return <Animated.View style={[styles.piece, shape, { backgroundColor: color }, flight]} />;
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', left: '50%', top: '65%' },
});
