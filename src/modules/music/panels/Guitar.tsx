/*
 * Shows six chord buttons in a row on a guitar and plays the sound of the one touched. The table's
 * order gives the columns, and the same index links the touch, the sound and the pressed look of
 * the button.
 */
import { StyleSheet, View } from 'react-native';
import { useKeys } from '../useKeys';
import { useNotes } from '../useNotes';
import { useUnit } from '../useUnit';
import { Key } from './Key';
import { KeyRow } from './KeyRow';

const BUTTONS = [
  { id: 'C', border: '#E25121', color: '#FF8C66' },
  { id: 'D', border: '#B13A68', color: '#D25988' },
  { id: 'E', border: '#037C8D', color: '#5AC4D2' },
  { id: 'F', border: '#893DAF', color: '#AD57D9' },
  { id: 'G', border: '#6DB04B', color: '#67BF3B' },
  { id: 'A', border: '#5947CA', color: '#7965F3' },
] as const;

/**
 * A button of 80 and a margin of 8 on either side; the margins below are derived from both
 * numbers.
 */
const COLUMN = 96;
const BUTTON = 80;
const RADIUS = 10;

const findButton = (x: number, y: number) => {
  // The gap between two buttons is split in the middle: the first ends at 88, the second starts at
  // 104, and the column changes at 96.
  const column = Math.floor(x / COLUMN);
  // Columns run from 0 to 5, so x = 576 gives 6 and no button.
  return y >= 0 && y < BUTTON && column in BUTTONS ? column : undefined;
};

export function Guitar() {
  const unit = useUnit();
  const pluck = useNotes('guitar');
  const { gesture, held } = useKeys(findButton, button => pluck(BUTTONS[button].id));
  return (
    <KeyRow picture="guitar" width={1240} height={418} rowHeight={BUTTON} gesture={gesture}>
      {BUTTONS.map(({ id, border, color }, index) => (
        <Key
          key={id}
          held={held}
          index={index}
          name={id}
          width={BUTTON}
          height={BUTTON}
          radius={RADIUS}
          label={{ text: id, size: 48, rim: 5, color: border }}
          style={{ marginHorizontal: ((COLUMN - BUTTON) / 2) * unit }}
        >
          <View
            style={[
              StyleSheet.absoluteFill,
              {
                backgroundColor: color,
                borderColor: border,
                borderWidth: 6 * unit,
                borderRadius: RADIUS * unit,
              },
            ]}
          />
        </Key>
      ))}
    </KeyRow>
  );
}
