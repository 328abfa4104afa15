/*
 * Draws the eight white keys, reports each one struck and marks the key that a song waits for.
 * Touches on the row become indexes in `NOTE_KEYS`, and each key compares its own index with the
 * held ones and its name with the awaited one. These checks run on shared values, so a key can
 * change its look without a render. One endless hop is shared by the notes on all the keys.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Text } from '#/shared/Text';
import { FONTS } from '#/shared/typography';
import { AnimatedZImage, ZImageBackground } from '#/shared/ZImage';
import { PICTURES } from '../musicPack';
import { NOTE_KEYS, type NoteKey } from '../songs';
import { type HeldKeys, useKeys } from '../useKeys';
import { useUnit } from '../useUnit';

/**
 * The key's width of 74 and a margin of 2 on either side.
 */
const COLUMN = 78;
const KEY = { width: 74, height: 122 };

/** The gap between two keys belongs to the nearer one. */
const findKey = (x: number, y: number) => {
  // For x = 235 this is 3, the key F; 624 and above give no key.
  const column = Math.floor(x / COLUMN);
  return y >= 0 && y < KEY.height && column in NOTE_KEYS ? column : undefined;
};

interface Props {
  onPlay: (key: NoteKey) => void;
  /** The key that a song waits for. */
  next: SharedValue<NoteKey | null>;
}

export function PianoKeyboard({ onPlay, next }: Props) {
  const unit = useUnit();
  const { gesture, held } = useKeys(findKey, key => onPlay(NOTE_KEYS[key]));
  const hop = useSharedValue(0);
  useEffect(() => {
    // Without end, 400 ms up and 400 ms back, whether or not a note is seen.
    hop.set(withRepeat(withTiming(1, { duration: 400 }), -1, true));
    // An endless animation doesn't stop by itself, so it is cancelled on unmount.
    return () => cancelAnimation(hop);
  }, [hop]);

  return (
    <ZImageBackground
      source={PICTURES['piano-bottom']}
      style={[styles.frame, { width: 720 * unit, height: 195 * unit, paddingTop: 30 * unit }]}
    >
      <GestureDetector gesture={gesture}>
        <View style={[styles.row, { height: KEY.height * unit }]}>
          {NOTE_KEYS.map((name, index) => (
            <PianoKey key={name} name={name} index={index} held={held} next={next} hop={hop} />
          ))}
        </View>
      </GestureDetector>
    </ZImageBackground>
  );
}

interface KeyProps {
  name: NoteKey;
  index: number;
  held: HeldKeys;
  next: Props['next'];
  /** Goes up and down between 0 and 1. */
  hop: SharedValue<number>;
}

function PianoKey({ name, index, held, next, hop }: KeyProps) {
  const unit = useUnit();
  const isHeld = useDerivedValue(() => held.get().includes(index));
  // A held key is never marked. When a song wants the same key twice, as in "C C", it lights again
  // only after the finger lifts. With null no key matches.
  const isNext = useDerivedValue(() => next.get() === name && !isHeld.get());

  // A pressed key goes down into the piano: its front edge can't be seen any more.
  const lip = 12 * unit;
  // The face keeps its height of 110 and only moves: the lip passes from below it to above it.
  const face = useAnimatedStyle(() => ({
    top: isHeld.get() ? lip : 0,
    bottom: isHeld.get() ? 0 : lip,
    backgroundColor: isNext.get() ? '#FFE88A' : isHeld.get() ? '#E6ECF9' : '#FFFFFF',
  }));
  // The note's top reaches 62 + 32 + 8 = 102 units at most. That is within the key's 122, beyond
  // which `overflow` would cut it off.
  const note = useAnimatedStyle(() => ({
    opacity: isNext.get() ? 1 : 0,
    transform: [{ translateY: -8 * unit * hop.get() }],
  }));

  // Shared by the key and its face, so that their lower corners match.
  const rounded = { borderBottomLeftRadius: 14 * unit, borderBottomRightRadius: 14 * unit };
  return (
    <View
      role="button"
      aria-label={name}
      style={[styles.key, rounded, { width: KEY.width * unit, height: KEY.height * unit, marginHorizontal: 2 * unit }]}
    >
      <Animated.View style={[styles.face, rounded, face]}>
        <Text style={[styles.letter, { fontFamily: FONTS().black, fontSize: 26 * unit, marginBottom: 8 * unit }]}>
          {name[0]}
        </Text>
      </Animated.View>
      <AnimatedZImage
        testID={`next-${name}`}
        source={PICTURES.note}
        style={[styles.note, { width: 28 * unit, height: 32 * unit, bottom: 62 * unit }, note]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  row: { flexDirection: 'row' },
  key: { alignItems: 'center', overflow: 'hidden', backgroundColor: '#B9C5E3' },
  face: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'flex-end' },
  letter: { color: '#5B6B9C', userSelect: 'none' },
  note: { position: 'absolute', pointerEvents: 'none' },
});
