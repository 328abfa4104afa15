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
import { roomScale } from './scaling';

const COLORS = ['#FFDF60', '#5CBB73', '#8E6DF2', '#FF8A65', '#4DB6E8', '#FF7AA8'];
const AMOUNT = 72;
/** How many pieces are added in a frame. All at once would make the screen stop for a moment. */
const HANDFUL = 18;
const DELAY = 100;
const DURATION = 2200;

interface Piece {
  color: string;
  size: number;
  isRound: boolean;
  /** The lower corner that it is thrown from. */
  from: 'left' | 'right';
  /** Where it flies to and how far it then falls, in parts of the box. */
  aside: number;
  up: number;
  fall: number;
  turns: number;
}

const between = (from: number, to: number) => from + Math.random() * (to - from);

const makePiece = (_: unknown, index: number): Piece => ({
  color: COLORS[Math.floor(index / 2) % COLORS.length],
  size: roomScale(between(12, 24)),
  isRound: index % 5 === 0,
  from: index % 2 ? 'right' : 'left',
  aside: between(0.02, 0.85) * (index % 2 ? -1 : 1),
  up: between(0.5, 1.25),
  fall: between(0.6, 1.2),
  turns: between(-2, 2),
});

/** Confetti that flies once over whatever lies below, and lets every touch through. */
export function ConfettiOverlay({ style, delay = DELAY }: { style?: StyleProp<ViewStyle>; delay?: number }) {
  const box = useSafeValue(style);
  const [pieces] = useState(() => Array.from({ length: AMOUNT }, makePiece));
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [ready, setReady] = useState(HANDFUL);
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withDelay(delay, withTiming(1, { duration: DURATION, easing: Easing.linear })));
    return () => cancelAnimation(progress);
  }, [progress, delay]);

  useEffect(() => {
    if (size.width === 0 || ready >= AMOUNT) return;
    const frame = requestAnimationFrame(() => setReady(ready + HANDFUL));
    return () => cancelAnimationFrame(frame);
  }, [size, ready]);

  return (
    <View aria-hidden style={[styles.box, box]} onLayout={event => setSize(event.nativeEvent.layout)}>
      {size.width > 0 &&
        pieces.slice(0, ready).map((piece, index) => (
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
  const { color, size, isRound, from, aside, up, fall, turns } = piece;
  const flight = useAnimatedStyle(() => {
    const time = progress.get();
    // Thrown up from the corner, slowed by the air, then pulled down.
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
  const shape = { width: size, height: isRound ? size : size * 0.55, borderRadius: isRound ? size / 2 : size * 0.15 };
  return <Animated.View style={[styles.piece, { [from]: -size }, shape, { backgroundColor: color }, flight]} />;
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: '100%' },
});
