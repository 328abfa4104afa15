/*
 * Draws eight coloured bars, each shorter than the last, and sounds the one whose column is
 * touched. The place of a bar in the table is at once its column, its step in height and the index
 * by which its key knows that it is held. Touch areas are worked out from the column width alone,
 * so the drawn width plus margins must go on adding up to it.
 */
import { StyleSheet, View } from 'react-native';
import { useKeys } from '../useKeys';
import { useNotes } from '../useNotes';
import { useUnit } from '../useUnit';
import { Key } from './Key';
import { KeyRow } from './KeyRow';

/**
 * From left to right, since the index is the column.
 */
const BARS = [
  { id: 'C', shade: '#E95C2F', border: '#F56F43', color: '#FF8C66' },
  { id: 'D', shade: '#9E2C58', border: '#B13A68', color: '#D25988' },
  { id: 'E', shade: '#0098AD', border: '#7BEFFF', color: '#38D9EF' },
  { id: 'F', shade: '#753396', border: '#893DAF', color: '#AD57D9' },
  { id: 'G', shade: '#559036', border: '#6DB04B', color: '#7BD94C' },
  { id: 'A', shade: '#4939AB', border: '#5947CA', color: '#7965F3' },
  { id: 'B', shade: '#DB7A05', border: '#F79824', color: '#F4BA19' },
  { id: 'C1', shade: '#7487B6', border: '#ADBAD9', color: '#AFDEFF' },
] as const;

/**
 * A bar of 56 and a margin of 6 on either side.
 */
const COLUMN = 68;
const HEIGHT = 236;
/** Each bar is that much shorter than the one before. */
const STEP = 10;

/** A finger anywhere in a bar's column strikes the bar. */
const findBar = (x: number, y: number) => {
  // For x = 150 this is 2, the bar E.
  const column = Math.floor(x / COLUMN);
  // `in` looks for an index of the array, so -1 and 8 both miss. The full `HEIGHT` counts for
  // short bars too.
  return y >= 0 && y < HEIGHT && column in BARS ? column : undefined;
};

export function Glockenspiel() {
  const unit = useUnit();
  const strike = useNotes('glockenspiel');
  const { gesture, held } = useKeys(findBar, bar => strike(BARS[bar].id));
  return (
    <KeyRow picture="glockenspiel" width={584} height={226} rowHeight={HEIGHT} gesture={gesture}>
      {BARS.map(({ id, shade, border, color }, index) => {
        // From 236 for the first bar down to 166 for the last.
        const height = HEIGHT - STEP * index;
        // `Key` scales its own `radius`, but these layers are plain views and must be scaled here.
        // Both use 20, so the dark veil fits the bar's corners.
        const layer = { borderRadius: 20 * unit };
        return (
          <Key
            key={id}
            held={held}
            index={index}
            name={id}
            width={COLUMN - 12}
            height={height}
            radius={20}
            lip={18}
            pressedScale={0.94}
            label={{ text: id[0], size: 36, rim: 4, color: border }}
            style={{ marginHorizontal: 6 * unit }}
          >
            <View style={[StyleSheet.absoluteFill, layer, { backgroundColor: '#CB9A51', top: 18 * unit }]} />
            <View
              style={[StyleSheet.absoluteFill, layer, { backgroundColor: shade, top: 9 * unit, bottom: 9 * unit }]}
            />
            <View
              style={[
                StyleSheet.absoluteFill,
                layer,
                { backgroundColor: color, borderColor: border, borderWidth: 6 * unit, bottom: 18 * unit },
              ]}
            />
          </Key>
        );
      })}
    </KeyRow>
  );
}
