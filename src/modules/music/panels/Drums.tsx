/*
 * Draws a drum kit on a board and plays a sound for the pad under a finger. One table drives both
 * sides: a touch is turned into an index in it, and each pad is drawn with that same index, so the
 * key that sinks is the one that sounds. One gesture covers the whole board, and the pads only
 * read the held indexes.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { PICTURES } from '../musicPack';
import { type HeldKeys, useKeys } from '../useKeys';
import { useNotes } from '../useNotes';
import { useUnit } from '../useUnit';
import { Key } from './Key';

const CYMBAL = PICTURES['drum-cymbal'];
const TOM = PICTURES['drum-tom'];
const BASS = PICTURES['drum-bass'];

/** Where two drums overlap, the upper one comes first. */
const PADS = [
  { id: 'drum2', side: 122, top: 51, left: 30, picture: TOM, hasShadow: true },
  { id: 'drum1', side: 96, top: 144, left: 5, picture: CYMBAL, hasShadow: false },
  { id: 'drum4', side: 110, top: 6, left: 152, picture: CYMBAL, hasShadow: true },
  { id: 'drum6', side: 140, top: 70, left: 104, picture: BASS, hasShadow: false },
  { id: 'drum3', side: 122, top: 51, left: 394, picture: TOM, hasShadow: true },
  { id: 'drum5', side: 96, top: 144, left: 448, picture: CYMBAL, hasShadow: false },
  { id: 'drum7', side: 110, top: 6, left: 284, picture: CYMBAL, hasShadow: true },
  { id: 'drumbass', side: 140, top: 70, left: 302, picture: BASS, hasShadow: false },
] as const;

/**
 * Tests the pad's square, corners included, in unscaled layout units. The first match wins: (60,
 * 160) lies in both drum2 and drum1 and gives 0, which is drum2.
 */
const findPad = (x: number, y: number) => {
  const pad = PADS.findIndex(({ side, top, left }) => x >= left && x <= left + side && y >= top && y <= top + side);
  // Index 0 is a real pad, so a miss has to be undefined and not a falsy number.
  return pad >= 0 ? pad : undefined;
};

export function Drums() {
  const unit = useUnit();
  const beat = useNotes('drum');
  const { gesture, held } = useKeys(findPad, pad => beat(PADS[pad].id));
  // Later siblings are drawn on top, so the pads are reversed after mapping: the first in the
  // table ends up uppermost, as in `findPad`, and keeps its own index.
  return (
    <GestureDetector gesture={gesture}>
      <View style={{ width: 546 * unit, height: 248 * unit }}>
        <ZImageBackground source={PICTURES['drum-board']} style={StyleSheet.absoluteFill}>
          {PADS.map((pad, index) => <Pad key={pad.id} pad={pad} index={index} held={held} />).reverse()}
        </ZImageBackground>
      </View>
    </GestureDetector>
  );
}

function Pad({ pad, index, held }: { pad: (typeof PADS)[number]; index: number; held: HeldKeys }) {
  const unit = useUnit();
  const { side, top, left, picture, hasShadow } = pad;
  // Already scaled: a side of 110 gives a disc of 99 units, drawn before the picture and so
  // beneath it.
  const shadow = 0.9 * side * unit;
  return (
    <Key
      held={held}
      index={index}
      name={String(index + 1)}
      width={side}
      height={side}
      radius={side / 2}
      style={{ position: 'absolute', top: top * unit, left: left * unit }}
    >
      {hasShadow && (
        <View
          style={[
            styles.shadow,
            { width: shadow, height: shadow, borderRadius: shadow / 2, bottom: -10 * unit, right: -2 * unit },
          ]}
        />
      )}
      <ZImage source={picture} style={{ width: side * unit, height: side * unit }} />
    </Key>
  );
}

const styles = StyleSheet.create({ shadow: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.12)' } });
