/*
 * Draws a pipe with two staggered rows of holes, plays the note of the hole touched and sends
 * waves out of the pipe's end. A touch is turned into a row and a column and then into one index,
 * which must agree with the way the holes are laid out. Each note also raises a counter that
 * restarts the clock shared by the three waves.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { AnimatedZImage, ZImageBackground } from '#/shared/ZImage';
import { PICTURES } from '../musicPack';
import { useKeys } from '../useKeys';
import { useNotes } from '../useNotes';
import { useUnit } from '../useUnit';
import { Key } from './Key';
import { useEffectTime } from './Rings';

/**
 * The first four are the upper row and the rest the lower one. The scale zigzags between them: C
 * below, D above, E below.
 */
const HOLES = [
  { id: 'D', border: '#B13A68', color: '#D25988' },
  { id: 'F', border: '#893DAF', color: '#AD57D9' },
  { id: 'A', border: '#5947CA', color: '#7965F3' },
  { id: 'C1', border: '#ADBAD9', color: '#AFDEFF' },
  { id: 'C', border: '#F56F43', color: '#FF8C66' },
  { id: 'E', border: '#40A9B8', color: '#5AC4D2' },
  { id: 'G', border: '#A7F182', color: '#D6FFC1' },
  { id: 'B', border: '#F79824', color: '#F4BA19' },
] as const;

const IN_ROW = 4;
const COLUMN = 92;
const ROW = 72;
const HOLE = 68;
/** The upper row lies between the holes of the lower one. */
const SHIFT = 40;

const findHole = (x: number, y: number) => {
  const row = y >= ROW ? 1 : 0;
  // The point (150, 30) is in the upper row: 110 / 92 gives column 1, the hole F. At (150, 100)
  // nothing is taken off, and column 1 of the lower row is index 5, the hole E.
  const column = Math.floor((row ? x : x - SHIFT) / COLUMN);
  // The column needs its own limits: a column 4 in the upper row would otherwise become index 4,
  // the first hole of the lower one.
  return y >= 0 && y < 2 * ROW && column >= 0 && column < IN_ROW ? row * IN_ROW + column : undefined;
};

export function Pipe() {
  const unit = useUnit();
  const blow = useNotes('pipe');
  const breaths = useSharedValue(0);
  const { gesture, held } = useKeys(findHole, hole => {
    blow(HOLES[hole].id);
    // Growth of the counter is what starts the waves.
    breaths.set(count => count + 1);
  });
  return (
    <ZImageBackground source={PICTURES.pipe} style={{ width: 620 * unit, height: 260 * unit }}>
      <GestureDetector gesture={gesture}>
        <View
          style={{
            position: 'absolute',
            left: 80 * unit,
            top: 55 * unit,
            width: (SHIFT + IN_ROW * COLUMN) * unit,
            height: 2 * ROW * unit,
          }}
        >
          {HOLES.map(({ id, border, color }, index) => {
            // Must mirror `findHole`: the same shift for the same row. The 12 and the 2 in the
            // position centre a hole of 68 in its cell of 92 by 72.
            const isUpper = index < IN_ROW;
            return (
              <Key
                key={id}
                held={held}
                index={index}
                name={id}
                width={HOLE}
                height={HOLE}
                radius={HOLE / 2}
                label={{ text: id[0], size: 56, rim: 6, color }}
                style={{
                  position: 'absolute',
                  left: (12 + (index % IN_ROW) * COLUMN + (isUpper ? SHIFT : 0)) * unit,
                  top: (2 + (isUpper ? 0 : ROW)) * unit,
                }}
              >
                <View style={[StyleSheet.absoluteFill, { backgroundColor: border, borderRadius: (HOLE / 2) * unit }]} />
              </Key>
            );
          })}
        </View>
      </GestureDetector>
      <Waves breaths={breaths} />
    </ZImageBackground>
  );
}

/** The sound that leaves the pipe's open end. */
function Waves({ breaths }: { breaths: SharedValue<number> }) {
  const time = useEffectTime(breaths);
  return [0, 1, 2].map(index => <Wave key={index} index={index} time={time} />);
}

function Wave({ index, time }: { index: number; time: SharedValue<number> }) {
  const unit = useUnit();
  const leaving = useAnimatedStyle(() => {
    // Waves start 100 ms apart and last 200 ms each, in step with the 400 ms clock from `Rings`.
    // At 150 ms the first is at 0.75, the second at 0.25 and the third hasn't begun.
    const part = (time.get() - index * 100) / 200;
    // The clock rests at 400, where the last wave's part is exactly 1, so `part < 1` is what hides
    // it.
    const strength = part >= 0 && part < 1 ? 1 - part : 0;
    return {
      opacity: strength,
      transform: [{ translateX: 40 * unit * (1 - strength) }, { scale: 1.5 - 0.5 * strength }],
    };
  });
  const place = { left: 531 * unit, top: 63 * unit, width: 49 * unit, height: 133 * unit };
  return <AnimatedZImage source={PICTURES['pipe-wave']} style={[styles.wave, place, leaving]} />;
}

const styles = StyleSheet.create({ wave: { position: 'absolute', pointerEvents: 'none' } });
