/** Gives the pets their voices, small throats made of numbers: `npx tsx tools/sound/petVoices.ts`. */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { encode } from './sounds';

const RATE = 44100;
const FOLDER = 'src/modules/tamagotchi/assets/sounds';

/** Values at moments of the call, 0 to 1; between them they glide. */
type Curve = [at: number, value: number][];

interface Call {
  seconds: number;
  pitch: Curve;
  loudness: Curve;
  /** What the mouth forms: M, I, A, O, U. */
  vowels: [at: number, vowel: keyof typeof VOWELS][];
  /** How much air goes with the voice. */
  breath?: number;
}

/** The two resonances that make a vowel, for a throat much shorter than ours. */
const VOWELS = {
  M: [330, 1100],
  I: [420, 3300],
  E: [650, 2700],
  A: [1150, 1900],
  O: [650, 1150],
  U: [430, 950],
} as const;

function read(curve: Curve, at: number): number {
  const next = curve.findIndex(([moment]) => moment >= at);
  if (next < 0) return curve[curve.length - 1][1];
  if (next === 0) return curve[0][1];
  const [[from, a], [to, b]] = [curve[next - 1], curve[next]];
  return a + ((b - a) * (at - from)) / (to - from);
}

/** One resonance of the mouth: rings at its frequency when the throat pushes. */
function createResonance() {
  let [last, before] = [0, 0];
  return (input: number, frequency: number, width: number): number => {
    const r = Math.exp((-Math.PI * width) / RATE);
    const output = input * (1 - r) + 2 * r * Math.cos((2 * Math.PI * frequency) / RATE) * last - r * r * before;
    [before, last] = [last, output];
    return output;
  };
}

function sing({ seconds, pitch, loudness, vowels, breath = 0.05 }: Call): number[] {
  const [low, high, top] = [createResonance(), createResonance(), createResonance()];
  const mouth = [0, 1].map(i => vowels.map(([at, vowel]): [number, number] => [at, VOWELS[vowel][i]]));
  let phase = 0;
  let lastSource = 0;
  let seed = 7;
  return Array.from({ length: Math.round(seconds * RATE) }, (_, i) => {
    const at = i / (seconds * RATE);
    phase = (phase + (read(pitch, at) * (1 + 0.012 * Math.sin((i / RATE) * 2 * Math.PI * 6))) / RATE) % 1;
    seed = (seed * 16807) % 2147483647;
    // The cords open softly and close at once.
    const push = phase < 0.6 ? Math.sin((phase / 0.6) * Math.PI) ** 2 * (phase / 0.6) : 0;
    const air = push + (seed / 2147483647 - 0.5) * breath * 0.2;
    // Only what changes leaves the lips.
    const source = air - lastSource;
    lastSource = air;
    const sound =
      low(source, read(mouth[0], at), 110) +
      0.6 * high(source, read(mouth[1], at), 170) +
      0.12 * top(source, 4600, 400);
    return sound * read(loudness, at);
  });
}

const RISE_AND_FALL: Curve = [
  [0, 0],
  [0.12, 1],
  [0.7, 0.8],
  [1, 0],
];

/** The same short call a few times: a giggle, a bark. */
const repeat = (call: Call, pitches: number[], pause: number): number[] =>
  pitches.flatMap(factor => [
    ...sing({ ...call, pitch: call.pitch.map(([at, value]) => [at, value * factor]) }),
    ...Array<number>(Math.round(pause * RATE)).fill(0),
  ]);

const meow = (seconds: number, height: number, end: 'O' | 'U' | 'A'): number[] =>
  sing({
    seconds,
    pitch: [
      [0, 470 * height],
      [0.3, 720 * height],
      [0.6, 660 * height],
      [1, 440 * height],
    ],
    loudness: RISE_AND_FALL,
    vowels: [
      [0, 'M'],
      [0.15, 'I'],
      [0.5, 'A'],
      [1, end],
    ],
  });
const woof: Call = {
  seconds: 0.17,
  pitch: [
    [0, 330],
    [0.25, 470],
    [1, 240],
  ],
  loudness: [
    [0, 0],
    [0.08, 1],
    [0.5, 0.7],
    [1, 0],
  ],
  vowels: [
    [0, 'U'],
    [0.35, 'A'],
    [1, 'U'],
  ],
  breath: 0.5,
};
const hee: Call = {
  seconds: 0.13,
  pitch: [
    [0, 820],
    [0.4, 980],
    [1, 860],
  ],
  loudness: [
    [0, 0],
    [0.2, 1],
    [1, 0],
  ],
  vowels: [
    [0, 'E'],
    [1, 'I'],
  ],
  breath: 0.3,
};
const ooh = (height: number): number[] =>
  sing({
    seconds: 0.34,
    pitch: [
      [0, 420 * height],
      [1, 640 * height],
    ],
    loudness: RISE_AND_FALL,
    vowels: [
      [0, 'O'],
      [1, 'A'],
    ],
    breath: 0.15,
  });

const CALLS: Record<string, number[]> = {
  'cat-happy-1': meow(0.62, 1, 'O'),
  'cat-happy-2': meow(0.4, 1.2, 'U'),
  'cat-happy-3': repeat(
    {
      ...hee,
      seconds: 0.11,
      vowels: [
        [0, 'M'],
        [1, 'E'],
      ],
    },
    [0.7, 0.76, 0.82, 0.88],
    0.03,
  ),
  'cat-hungry': ooh(1.15),
  'dog-happy-1': repeat(woof, [1, 1.08], 0.11),
  'dog-happy-2': repeat(woof, [1.25], 0),
  'dog-happy-3': repeat({ ...woof, seconds: 0.13, breath: 0.8 }, [1.1, 1.2, 1.3], 0.08),
  'dog-hungry': ooh(0.85),
  'unicorn-happy-1': repeat(hee, [1, 1.12, 1.06, 1.18], 0.04),
  'unicorn-happy-2': repeat(hee, [1.05, 1.26], 0.04),
  'unicorn-happy-3': sing({
    seconds: 0.55,
    pitch: [
      [0, 640],
      [0.4, 980],
      [1, 760],
    ],
    loudness: RISE_AND_FALL,
    vowels: [
      [0, 'I'],
      [0.5, 'E'],
      [1, 'I'],
    ],
    breath: 0.2,
  }),
  'unicorn-hungry': ooh(1.35),
  asleep: sing({
    seconds: 1.3,
    pitch: [
      [0, 250],
      [1, 190],
    ],
    loudness: [
      [0, 0],
      [0.4, 0.8],
      [1, 0],
    ],
    vowels: [
      [0, 'M'],
      [1, 'U'],
    ],
    breath: 1.2,
  }),
};

function toWave(samples: number[]): Buffer {
  const loudest = samples.reduce((top, sample) => Math.max(top, Math.abs(sample)), 1e-9);
  const data = Buffer.alloc(44 + samples.length * 2);
  data.write('RIFF', 0);
  data.writeUInt32LE(36 + samples.length * 2, 4);
  data.write('WAVEfmt ', 8);
  data.writeUInt32LE(16, 16);
  data.writeUInt16LE(1, 20);
  data.writeUInt16LE(1, 22);
  data.writeUInt32LE(RATE, 24);
  data.writeUInt32LE(RATE * 2, 28);
  data.writeUInt16LE(2, 32);
  data.writeUInt16LE(16, 34);
  data.write('data', 36);
  data.writeUInt32LE(samples.length * 2, 40);
  for (const [i, sample] of samples.entries()) data.writeInt16LE(Math.round((sample / loudest) * 28000), 44 + i * 2);
  return data;
}

async function main(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'pets-'));
  const wave = join(folder, 'call.wav');
  for (const [name, samples] of Object.entries(CALLS)) {
    writeFileSync(wave, toWave(samples));
    await encode(wave, `${FOLDER}/${name}@opt.mp3`, { rate: 44100, offset: name === 'asleep' ? -14 : -7 });
  }
  rmSync(folder, { recursive: true });
}

void main();
