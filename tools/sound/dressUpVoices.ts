/** What the dressed-up figure says to its new clothes, without words: `npx tsx tools/sound/dressUpVoices.ts`. */
import { type Call, RISE_AND_FALL, repeat, sing, writeCalls } from './throat';

const ha: Call = {
  seconds: 0.15,
  pitch: [
    [0, 430],
    [0.3, 500],
    [1, 410],
  ],
  loudness: [
    [0, 0],
    [0.18, 1],
    [0.6, 0.5],
    [1, 0],
  ],
  vowels: [
    [0, 'A'],
    [1, 'A'],
  ],
  breath: 0.45,
};
const hee: Call = {
  ...ha,
  seconds: 0.12,
  vowels: [
    [0, 'I'],
    [1, 'E'],
  ],
};

/** One long sound: how high it goes, and what the mouth forms meanwhile. */
const call = (seconds: number, pitches: number[], vowels: Call['vowels'][number][1][], breath = 0.12): number[] =>
  sing({
    seconds,
    pitch: pitches.map((pitch, i) => [i / (pitches.length - 1), pitch]),
    loudness: RISE_AND_FALL,
    vowels: vowels.map((vowel, i) => [i / Math.max(1, vowels.length - 1), vowel]),
    breath,
  });

const CALLS: Record<string, number[]> = {
  // A laugh, a giggle, "wow", "yay", "ooh!"
  'happy-1': repeat(ha, [1, 1.1, 1.04, 0.96, 0.88], 0.03),
  'happy-2': repeat(hee, [1.3, 1.42, 1.36, 1.5, 1.4], 0.035),
  'happy-3': call(0.62, [330, 560, 600, 380], ['U', 'A', 'A', 'U']),
  'happy-4': call(0.6, [400, 520, 680, 640], ['I', 'A', 'E', 'I']),
  'happy-5': [...call(0.2, [420, 470], ['U', 'O']), ...call(0.42, [520, 700, 560], ['U', 'U'])],
  // "Oh", "aww", a sigh, a whimper, "mm-mm"
  'sad-1': call(0.7, [420, 380, 270], ['O', 'O', 'U']),
  'sad-2': call(0.85, [380, 430, 330, 260], ['A', 'O', 'O', 'U']),
  'sad-3': call(0.9, [330, 290, 220], ['A', 'A', 'U'], 0.9),
  'sad-4': repeat(
    {
      ...ha,
      seconds: 0.24,
      vowels: [
        [0, 'U'],
        [1, 'M'],
      ],
      breath: 0.2,
    },
    [1.1, 0.98, 0.86],
    0.07,
  ),
  'sad-5': [...call(0.26, [360, 340], ['M', 'M']), ...call(0.46, [300, 250], ['M', 'M'])],
  // "Eww", "bleh", "ugh"
  'disgust-1': call(0.75, [480, 560, 420, 330], ['I', 'I', 'U', 'U'], 0.3),
  'disgust-2': call(0.5, [300, 340, 250], ['M', 'E', 'E'], 0.5),
  'disgust-3': call(0.55, [290, 260, 200], ['U', 'O', 'U'], 0.8),
};

void writeCalls('src/modules/dress-up/assets/sounds', CALLS, () => -6);
