import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { shuffle } from '#/core/utilities/shuffle';
import { SvgView } from '#/platform/SvgView';
import { ConfettiOverlay } from '#/shared/ConfettiOverlay';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { getAssetAddress } from '#/shared/getAssetAddress';
import { getLocalePrefix, voiceVolume } from '#/shared/SoundService';
import { scale } from '#/shared/scaling';
import { VideoPlayer } from '#/shared/VideoPlayer';
import { drawLetter } from '../letters/lettering';
import { LETTER_VOICES } from '../letters/voices';
import { CELL, ROW_DISTANCE } from './findSlot';
import { LetterTile } from './LetterTile';
import type { SpellWordItem } from './spellWords';

const TILE_COLORS = ['#F5422B', '#E07000', '#B88200', '#3F9B2B', '#2C8CC4', '#853FF9'];
const [SMALL, LARGE] = [scale(140), scale(224)];
/** Milliseconds from the last letter until the film begins, and until the next word comes. */
const FILM = 800;
const NEXT = 4000;

interface Props {
  item: SpellWordItem;
  /** `color` is that of the screen and of the letters in the slots, `slotColor` that of the slots. */
  color: string;
  slotColor: string;
  onOver: () => void;
}

/** A picture, the places of its word's letters, and below them the letters in disorder. */
export function WordToSpell({ item, color, slotColor, onOver }: Props) {
  const { word, image, gif, sound } = item;
  const letters = [...word];
  const [tiles] = useState(() =>
    shuffle(letters).map(letter => ({
      letter,
      xml: drawLetter(letter, TILE_COLORS[Math.floor(Math.random() * TILE_COLORS.length)]),
    })),
  );
  const [voices] = useState(() => ({
    word: sound,
    ...Object.fromEntries(letters.map(letter => [letter, LETTER_VOICES.en[letter.toUpperCase()][0]])),
  }));
  const { registerSounds, getSound, playSound, stopSound } = useComponentSound<string>(voices);
  const [placed, setPlaced] = useState(0);
  const [isPlaying, setPlaying] = useState(false);
  const isWhole = placed === word.length;
  const filled = useSharedValue(letters.map(() => false));
  const top = useSharedValue(0);
  const size = useSharedValue(SMALL);

  useEffect(() => registerSounds(), [registerSounds]);
  const said = useRef<string>(undefined);
  const say = (name: string) => {
    // A child may lay the next letter while the last one is still being named.
    if (said.current) stopSound(said.current);
    said.current = name;
    // As loud as the other voices.
    getSound(name)?.setVolume(voiceVolume(getLocalePrefix()));
    playSound(name);
  };
  const showFilm = useEffectEvent(() => {
    setPlaying(true);
    say('word');
  });
  const end = useEffectEvent(onOver);
  useEffect(() => {
    if (!isWhole) return;
    size.set(withDelay(300, withTiming(LARGE, { duration: 500 })));
    const timers = [setTimeout(showFilm, FILM), setTimeout(end, NEXT)];
    return () => timers.forEach(clearTimeout);
  }, [isWhole, size]);

  const place = (letter: string) => {
    say(letter);
    setPlaced(count => count + 1);
  };
  const pictureStyle = useAnimatedStyle(() => ({ width: size.get(), height: size.get() }));

  return (
    <View style={styles.screen}>
      <View style={styles.game}>
        <Animated.View role="img" accessibilityLabel={word} style={[styles.picture, pictureStyle]}>
          <VideoPlayer
            source={gif}
            poster={getAssetAddress(image)}
            resizeMode="cover"
            paused={!isPlaying}
            style={styles.film}
          />
        </Animated.View>
        <View style={styles.slots}>
          {letters.map((letter, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the places of a word
            <View key={index} testID="slot" style={[styles.slot, { backgroundColor: slotColor }]}>
              <SvgView xml={drawLetter(letter, color)} />
            </View>
          ))}
        </View>
        <View style={styles.tiles}>
          {tiles.map(({ letter, xml }, column) => (
            <LetterTile
              // biome-ignore lint/suspicious/noArrayIndexKey: tiles keep their columns
              key={column}
              {...{ word, letter, xml, column, filled, top }}
              onPlaced={place}
            />
          ))}
        </View>
      </View>
      {isWhole && <ConfettiOverlay style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const GAP = scale(21);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  // The height stays the same when the picture grows at the end. The picture then moves the slots down, to where the
  // tiles were.
  game: { height: SMALL + GAP + ROW_DISTANCE + CELL.height, alignItems: 'center' },
  picture: { flexShrink: 0, overflow: 'hidden', borderRadius: scale(18) },
  film: { flex: 1 },
  slots: { flexDirection: 'row', marginTop: GAP, marginBottom: ROW_DISTANCE - CELL.height },
  slot: {
    width: CELL.width,
    height: CELL.height,
    marginHorizontal: CELL.gap / 2,
    borderRadius: scale(10),
  },
  tiles: { flexDirection: 'row' },
});
