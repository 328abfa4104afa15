/*
 * Puts a panel with two speakers above a keyboard and makes the whole piano react to each key. A
 * key press comes up from the keyboard to one handler, which sounds the note, tells the melody
 * about it and starts the animations. The speakers and the equaliser share a counter of presses,
 * and each runs its own clock from it. The melody's next key goes down to the keyboard as a shared
 * value. In melody mode the equaliser gives way to a choice of instruments.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { INSTRUMENTS } from '../instruments';
import { type Instrument, PICTURES } from '../musicPack';
import { useMusicWords } from '../musicWords';
import type { NoteKey } from '../songs';
import { useMelody } from '../useMelody';
import { useNotes } from '../useNotes';
import { useUnit } from '../useUnit';
import { PianoKeyboard } from './PianoKeyboard';
import { Rings, useEffectTime } from './Rings';

const MELODIC = INSTRUMENTS.filter(({ playsMelodies }) => playsMelodies);
const DIP = { duration: 75, easing: Easing.linear };

interface Props {
  instrument: Instrument;
  /** The keys light up one after another, in the order of `song`. */
  isMelody: boolean;
  song?: string;
}

/** Eight keys that sound like any of the melodic instruments. */
export function Piano({ instrument, isMelody, song }: Props) {
  const unit = useUnit();
  const strike = useNotes(instrument);
  // Hooks can't be called conditionally, so free play passes undefined instead of leaving the call
  // out, even if a song was given.
  const { next, follow } = useMelody(isMelody ? song : undefined);
  // Only ever grows, because `useEffectTime` starts its effect on growth alone.
  const presses = useSharedValue(0);
  const dip = useSharedValue(0);

  const play = (key: NoteKey) => {
    strike(key);
    follow(key);
    // The function form adds to the latest value, so quick presses aren't lost to an old reading.
    presses.set(count => count + 1);
    // 75 ms down and 75 ms back. A press in the middle of this starts again from where the piano
    // is then.
    dip.set(withSequence(withTiming(1, DIP), withTiming(0, DIP)));
  };

  // At the lowest point the piano is 3 units down and at 99% of its size.
  const dipping = useAnimatedStyle(() => ({
    transform: [{ translateY: 3 * unit * dip.get() }, { scale: 1 - 0.01 * dip.get() }],
  }));
  // The negative margin under the top part lets it overlap the keyboard by 29 units. Its `zIndex`
  // keeps it in front, though the keyboard comes later.
  return (
    <Animated.View style={[styles.piano, { marginBottom: -40 * unit }, dipping]}>
      <ZImageBackground
        source={PICTURES['piano-top']}
        style={[styles.top, { width: 640 * unit, height: 128 * unit, marginBottom: -29 * unit }]}
      >
        <Speaker presses={presses} />
        <View style={[styles.middle, { width: 360 * unit, height: 88 * unit, marginHorizontal: 23 * unit }]}>
          {isMelody ? <InstrumentPicker current={instrument} /> : <Equaliser presses={presses} />}
        </View>
        <Speaker presses={presses} />
      </ZImageBackground>
      <PianoKeyboard onPlay={play} next={next} />
    </Animated.View>
  );
}

function Speaker({ presses }: { presses: SharedValue<number> }) {
  const unit = useUnit();
  const time = useEffectTime(presses);
  // The rings fill this box, so its side is twice their radius of 44.
  return (
    <View style={{ width: 88 * unit, height: 88 * unit }}>
      <Rings time={time} radius={44 * unit} width={6 * unit} />
    </View>
  );
}

/** How high each bar of the equaliser jumps. */
const JUMPS = [10, 18, 28, 20, 34, 26, 38, 24, 36, 22, 30, 16, 24, 12];

function Equaliser({ presses }: { presses: SharedValue<number> }) {
  // One clock for all the bars, so they jump together.
  const time = useEffectTime(presses);
  // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change places
  return JUMPS.map((jump, index) => <Bar key={index} jump={jump} time={time} />);
}

function Bar({ jump, time }: { jump: number; time: SharedValue<number> }) {
  const unit = useUnit();
  // With a jump of 38 the height is 50 at 0 ms, 31 at 150 ms and 12 from 300 ms on. The clock
  // rests at 400, where without `Math.max` the height would drop below 12.
  const jumping = useAnimatedStyle(() => ({ height: (12 + jump * Math.max(0, 1 - time.get() / 300)) * unit }));
  return (
    <Animated.View
      style={[styles.bar, { width: 13 * unit, marginHorizontal: 4 * unit, borderRadius: 4 * unit }, jumping]}
    />
  );
}

/** Chooses the instrument on which the song is played. */
function InstrumentPicker({ current }: { current: Instrument }) {
  const unit = useUnit();
  const say = useMusicWords();
  // The choice goes into the route's params and isn't kept here. The highlight moves only when
  // `current` changes.
  const { setParams } = useNavigation();
  return MELODIC.map(({ name, icon }) => (
    <SoundTouchable
      key={name}
      accessibilityLabel={say(name)}
      aria-selected={name === current}
      style={{ marginHorizontal: 6 * unit, opacity: name === current ? 1 : 0.6 }}
      onPress={() => setParams({ instrument: name })}
    >
      <ZImage source={icon} style={{ width: 70 * unit, height: 70 * unit }} />
    </SoundTouchable>
  ));
}

const styles = StyleSheet.create({
  // Its lower edge lies below the screen's.
  piano: { alignItems: 'center', marginTop: 'auto' },
  top: { zIndex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  middle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  bar: { backgroundColor: '#35C2B5' },
});
