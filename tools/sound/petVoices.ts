/** Gives the pets their voices: `npx tsx tools/sound/petVoices.ts`. */
import { type Call, RISE_AND_FALL, repeat, sing, writeCalls } from './throat';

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

void writeCalls('src/modules/tamagotchi/assets/sounds', CALLS, name => (name === 'asleep' ? -14 : -7));
