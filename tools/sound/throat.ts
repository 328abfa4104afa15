/** Computes voices without words, for calls, giggles and sighs. */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { encode } from './sounds';

const RATE = 44100;

/** Values from 0 to 1 at moments of the call. Between them the value changes evenly. */
type Curve = [at: number, value: number][];

export interface Call {
  seconds: number;
  pitch: Curve;
  loudness: Curve;
  /** The vowels that the mouth forms: M, I, A, O, U. */
  vowels: [at: number, vowel: keyof typeof VOWELS][];
  /** How breathy the voice is. */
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

export function sing({ seconds, pitch, loudness, vowels, breath = 0.05 }: Call): number[] {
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
    // Lips let only changes of the air pressure out.
    const source = air - lastSource;
    lastSource = air;
    const sound =
      low(source, read(mouth[0], at), 110) +
      0.6 * high(source, read(mouth[1], at), 170) +
      0.12 * top(source, 4600, 400);
    return sound * read(loudness, at);
  });
}

export const RISE_AND_FALL: Curve = [
  [0, 0],
  [0.12, 1],
  [0.7, 0.8],
  [1, 0],
];

/** The same short call a few times: a giggle, a bark. */
export const repeat = (call: Call, pitches: number[], pause: number): number[] =>
  pitches.flatMap(factor => [
    ...sing({ ...call, pitch: call.pitch.map(([at, value]) => [at, value * factor]) }),
    ...Array<number>(Math.round(pause * RATE)).fill(0),
  ]);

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

/** Each call becomes a file named after it. */
export async function writeCalls(
  folder: string,
  calls: Record<string, number[]>,
  offsetOf: (name: string) => number,
): Promise<void> {
  const place = mkdtempSync(join(tmpdir(), 'calls-'));
  const wave = join(place, 'call.wav');
  for (const [name, samples] of Object.entries(calls)) {
    writeFileSync(wave, toWave(samples));
    await encode(wave, `${folder}/${name}@opt.mp3`, { rate: 44100, offset: offsetOf(name) });
  }
  rmSync(place, { recursive: true });
}
