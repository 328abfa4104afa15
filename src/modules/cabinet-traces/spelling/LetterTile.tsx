import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SvgView } from '#/platform/SvgView';
import { useDrag } from '#/shared/games/useDrag';
import { scale } from '#/shared/scaling';
import { CELL, findSlot, getWay } from './findSlot';

const TILT = 6;
const SHAKE = { duration: 50 };
const TURN = { duration: 100 };

interface Props {
  word: string;
  letter: string;
  /** Its drawing. */
  xml: string;
  column: number;
  /** Which slots of the word are taken, for all tiles. */
  filled: SharedValue<boolean[]>;
  /** The highest `zIndex` of all tiles. Each tile that is taken up gets a higher one, and so lies above the others. */
  top: SharedValue<number>;
  onPlaced: (letter: string) => void;
}

/** A letter that goes where the word needs it, and back to its place from anywhere else. */
export function LetterTile({ word, letter, xml, column, filled, top, onPlaced }: Props) {
  const [isPlaced, setPlaced] = useState(false);
  const [restingTilt] = useState(() => (Math.random() < 0.5 ? TILT : -TILT));
  const tilt = useSharedValue(0);
  const level = useSharedValue(0);

  useEffect(() => {
    const steps = [-restingTilt, 0, restingTilt, 0].map(angle => withTiming(angle, SHAKE));
    tilt.set(withDelay(500, withSequence(withRepeat(withSequence(...steps), 5), withTiming(restingTilt, SHAKE))));
  }, [tilt, restingTilt]);

  const place = () => {
    setPlaced(true);
    onPlaced(letter);
  };
  const { gesture, style } = useDrag({
    isEnabled: !isPlaced,
    onStart: () => {
      'worklet';
      top.set(top.get() + 1);
      level.set(top.get());
      tilt.set(withTiming(0, TURN));
    },
    onDrop: ({ x, y }) => {
      'worklet';
      const slot = findSlot({ column, letter, x, y }, word, filled.get());
      if (slot < 0) {
        tilt.set(withTiming(restingTilt, TURN));
        return undefined;
      }
      filled.set(filled.get().map((isFilled, index) => isFilled || index === slot));
      scheduleOnRN(place);
      return getWay(column, slot);
    },
  });
  const levelStyle = useAnimatedStyle(() => ({ zIndex: level.get() }));
  const faceStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${tilt.get()}deg` }] }));

  return (
    <GestureDetector gesture={gesture}>
      <Animated.View role="img" accessibilityLabel={letter} style={[styles.tile, style, levelStyle]}>
        <Animated.View style={[styles.face, faceStyle]}>
          <SvgView xml={xml} />
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  tile: { width: CELL.width, height: CELL.height, marginHorizontal: CELL.gap / 2 },
  face: { flex: 1, borderRadius: scale(10), backgroundColor: '#FFFFFF' },
});
