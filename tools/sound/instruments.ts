/** Plays each note of the music game's instruments into a file: `npx tsx tools/sound/instruments.ts [instrument]`. */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { toMidi, type Voice } from './midi';
import { encode, run } from './sounds';

const SOUND_FONT = '/usr/share/sounds/sf2/FluidR3_GM.sf2';
const FOLDER = 'src/modules/music/assets/sounds';

interface Instrument {
  /** The instrument's number in the General MIDI list, from 0. */
  number: number;
  pitches: Record<string, number>;
  /** Seconds that a note is held (`held`), and after which it has died away (`seconds`). */
  held: number;
  seconds: number;
  isDrumKit?: boolean;
  /**
   * Keys whose note is out of tune in the sound font. It is made from the note that lies this many half tones above.
   */
  lowered?: Record<string, number>;
  /** Louder or quieter than the others. */
  offset?: number;
  peak?: number;
}

const scaleFrom = (low: number) =>
  Object.fromEntries(
    ['C', 'D', 'E', 'F', 'G', 'A', 'B', 'C1'].map((key, i) => [key, low + [0, 2, 4, 5, 7, 9, 11, 12][i]]),
  );

const INSTRUMENTS: Record<string, Instrument> = {
  piano: { number: 0, pitches: scaleFrom(60), held: 2, seconds: 2.4 },
  guitar: { number: 24, pitches: scaleFrom(60), held: 2, seconds: 2.2 },
  pipe: { number: 74, pitches: scaleFrom(72), held: 0.8, seconds: 1.1, lowered: { D: 3, E: 1 }, offset: -2 },
  glockenspiel: { number: 9, pitches: scaleFrom(84), held: 1.6, seconds: 1.8, offset: -2 },
  drum: {
    number: 0,
    isDrumKit: true,
    pitches: { drum1: 42, drum2: 38, drum3: 50, drum4: 49, drum5: 46, drum6: 45, drum7: 51, drumbass: 36 },
    held: 1,
    seconds: 1.4,
    offset: 1,
    // A higher peak, as the deep drum needs it to sound as loud as the others.
    peak: 0.36,
  },
};

/**
 * A child may strike all keys at once with an arm. So that this doesn't crackle, a single note is far quieter than a
 * device can play.
 */
const ROOM_FOR_ALL = { offset: -7, peak: 0.25 };

async function main(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'instruments-'));
  const [score, take, wave] = ['score.mid', 'take.wav', 'note.wav'].map(name => join(folder, name));
  for (const [name, instrument] of Object.entries(INSTRUMENTS)) {
    if (process.argv[2] && process.argv[2] !== name) continue;
    const { number, pitches, held, seconds, isDrumKit, lowered, offset = 0, peak = ROOM_FOR_ALL.peak } = instrument;
    for (const [key, pitch] of Object.entries(pitches)) {
      const above = lowered?.[key] ?? 0;
      const voice: Voice = {
        instrument: number,
        isDrumKit,
        room: 0,
        // At 60 beats a minute a beat is a second.
        notes: [{ at: 0, length: held, pitch: pitch + above, force: 0.72 }],
      };
      writeFileSync(score, toMidi([voice], 60));
      await run('fluidsynth', ['-ni', '-R', '0', '-C', '0', '-g', '1.2', '-r', '44100', '-F', take, SOUND_FONT, score]);
      // Cuts off the silence before the note, as a child would notice the delay.
      const lower = above ? `asetrate=${Math.round(44100 * 2 ** (-above / 12))},aresample=44100,` : '';
      const filters = `${lower}silenceremove=start_periods=1:start_threshold=-46dB,atrim=end=${seconds},afade=t=out:st=${seconds * 0.6}:d=${seconds * 0.4}`;
      await run('ffmpeg', ['-nostdin', '-loglevel', 'error', '-y', '-i', take, '-ac', '1', '-af', filters, wave]);
      await encode(wave, `${FOLDER}/${name}/${key}@opt.mp3`, {
        isStroke: isDrumKit,
        peak,
        offset: ROOM_FOR_ALL.offset + offset,
        rate: 44100,
        quality: '5',
      });
    }
    console.log(name);
  }
  rmSync(folder, { recursive: true });
}

void main();
