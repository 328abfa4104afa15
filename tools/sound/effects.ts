/** Makes the short sounds that follow a child's presses: `npx tsx tools/sound/effects.ts [part of the file's name]`. */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { dressUpEffects } from './dressUpEffects';
import type { Effect } from './Effect';
import { toMidi, type Voice } from './midi';
import { petEffects } from './petEffects';
import { encode, run } from './sounds';

const SOUND_FONT = '/usr/share/sounds/sf2/FluidR3_GM.sf2';

const run4 = (pitches: number[], step: number, force = 0.7) =>
  pitches.map((pitch, i) => ({ at: i * step, length: 1.2, pitch, force: force + i * 0.03 }));

const NOISE = '(random(0)-0.5)';
const REWARDS = 'src/modules/cabinet-dashboard/components/rewards/assets/sounds';
const marimba = (pitches: number[], step: number, force = 0.65): Voice => ({
  instrument: 12,
  volume: 0.9,
  notes: run4(pitches, step, force),
});
const bells = (pitches: number[], step: number, force = 0.4): Voice => ({
  instrument: 9,
  volume: 0.5,
  room: 0.6,
  notes: run4(pitches, step, force),
});

/** Presents, cards and stickers. */
const rewards: Effect[] = [
  // For each tick in the column beside the track, a higher note.
  ...[60, 62, 64, 67, 69, 72].map(
    (pitch, i): Effect => ({
      file: `${REWARDS}/01_progress_0${i + 1}@opt.mp3`,
      seconds: 0.7,
      offset: -2,
      voices: [marimba([pitch, pitch + 12], 0.16)],
    }),
  ),
  {
    file: `${REWARDS}/01_progress_07@opt.mp3`,
    seconds: 0.8,
    offset: -3,
    voices: [marimba([72, 67, 64, 60], 0.14, 0.5)],
  },
  {
    file: `${REWARDS}/02_progress_full@opt.mp3`,
    seconds: 1.5,
    voices: [marimba([60, 64, 67, 72, 76, 79], 0.16), bells([84, 88, 91, 96], 0.24)],
  },
  {
    file: `${REWARDS}/03_gift_box_appeared@opt.mp3`,
    seconds: 1.4,
    voices: [{ instrument: 46, volume: 0.9, notes: run4([55, 60, 64, 67, 72, 76], 0.1, 0.6) }, bells([91, 96], 0.3)],
  },
  {
    file: `${REWARDS}/04_shining@opt.mp3`,
    seconds: 2,
    offset: -4,
    voices: [bells([84, 88, 91, 95, 96, 91, 88, 96], 0.25, 0.34)],
  },
  // Only whole waves, so that the sound can repeat without a click.
  {
    file: `${REWARDS}/04_shining_looped@opt.mp3`,
    formula:
      '0.1*sin(2*PI*1047*t)*(1+sin(2*PI*2*t))+0.07*sin(2*PI*1319*t)*(1+sin(2*PI*3*t+1))+0.05*sin(2*PI*1568*t)*(1+sin(2*PI*2.5*t+2))',
    seconds: 2,
    offset: -4,
  },
  {
    file: `${REWARDS}/05_box_jumps@opt.mp3`,
    formula: '0.7*sin(2*PI*(190*t+260*t*t+6*sin(2*PI*9*t)))*exp(-7*t)*(1-exp(-200*t))',
    seconds: 0.5,
    offset: -4,
  },
  {
    file: `${REWARDS}/06_tap_on_a_box@opt.mp3`,
    formula: '0.8*sin(2*PI*170*t*(1-t))*exp(-26*t)+0.2*sin(2*PI*640*t)*exp(-70*t)',
    seconds: 0.25,
    offset: -3,
  },
  {
    file: `${REWARDS}/07_box_opens@opt.mp3`,
    seconds: 1.5,
    voices: [
      { instrument: 46, volume: 0.9, notes: run4([60, 64, 67, 72, 76, 79, 84], 0.08, 0.62) },
      bells([96, 100, 103], 0.2),
    ],
  },
  {
    file: `${REWARDS}/08_card@opt.mp3`,
    formula: `0.9*${NOISE}*pow(sin(PI*t/0.45),2)`,
    filter: 'bandpass=f=900:t=h:w=900',
    seconds: 0.45,
    offset: -6,
  },
  {
    file: `${REWARDS}/09_card_2@opt.mp3`,
    formula: `0.9*${NOISE}*pow(sin(PI*t/0.35),2)`,
    filter: 'bandpass=f=1400:t=h:w=1100',
    seconds: 0.35,
    offset: -6,
  },
  {
    file: `${REWARDS}/10_card_3@opt.mp3`,
    formula: '0.8*sin(2*PI*(520*t-420*t*t))*exp(-14*t)*(1-exp(-400*t))',
    seconds: 0.3,
    offset: -4,
  },
  {
    file: 'src/shared/sounds/prize@opt.mp3',
    formula: '0.8*sin(2*PI*(300*t+2400*t*t))*exp(-24*t)*(1-exp(-700*t))',
    seconds: 0.24,
    offset: -4,
  },
  {
    file: 'src/shared/mentor/assets/sounds/popSound@opt.mp3',
    formula: '0.8*sin(2*PI*(260*t+1500*t*t))*exp(-30*t)*(1-exp(-600*t))',
    seconds: 0.22,
    offset: -4,
  },
  {
    file: 'src/shared/mentor/assets/sounds/danceSound@opt.mp3',
    seconds: 4,
    voices: [
      marimba([72, 76, 79, 76, 72, 76, 79, 84, 77, 81, 84, 81, 79, 76, 74, 72], 0.5, 0.45),
      {
        instrument: 32,
        volume: 0.7,
        notes: [48, 48, 53, 55].map((pitch, i) => ({ at: i * 2, length: 1.4, pitch, force: 0.6 })),
      },
    ],
  },
];

const EFFECTS: Effect[] = [
  // A drop of water on wood.
  {
    file: 'src/modules/cabinet/assets/sounds/click@opt.mp3',
    formula: '0.8*sin(2*PI*(360*t+1900*t*t))*exp(-38*t)*(1-exp(-900*t))+0.15*sin(2*PI*1250*t)*exp(-120*t)',
    seconds: 0.16,
    offset: -5,
  },
  {
    file: 'src/modules/cabinet-training/assets/sounds/true_answer@opt.mp3',
    seconds: 1.15,
    voices: [
      { instrument: 12, volume: 0.9, notes: run4([72, 76, 79, 84], 0.22) },
      { instrument: 9, volume: 0.4, notes: run4([84, 88, 91, 96], 0.22, 0.4) },
    ],
  },
  {
    file: 'src/modules/cabinet-training/assets/sounds/incorrect_answer@opt.mp3',
    seconds: 0.8,
    offset: -3,
    voices: [
      {
        instrument: 12,
        volume: 0.9,
        notes: [
          { at: 0, length: 0.5, pitch: 64, force: 0.5 },
          { at: 0.36, length: 0.9, pitch: 60, force: 0.45 },
        ],
      },
    ],
  },
  // A soft brush over paper.
  {
    file: 'src/modules/cabinet-traces/sounds/traces/1@opt.mp3',
    formula: `0.8*${NOISE}*(0.55+0.45*sin(2*PI*3.2*t))*min(1,t*14)*min(1,(1.6-t)*8)`,
    filter: 'bandpass=f=1300:t=h:w=1100',
    seconds: 1.6,
    offset: -14,
  },
  // A card leaves the table and lands on it again.
  {
    file: 'src/modules/memory/assets/turn@opt.mp3',
    formula: `0.5*${NOISE}*pow(sin(PI*min(t/0.16,1)),2)+0.9*gte(t,0.15)*${NOISE}*exp(-90*(t-0.15))`,
    filter: 'bandpass=f=1700:t=h:w=1900',
    seconds: 0.24,
    offset: -5,
  },
  {
    file: 'src/modules/memory/assets/match@opt.mp3',
    seconds: 0.9,
    offset: -3,
    voices: [marimba([72, 79], 0.2), bells([84, 91], 0.2)],
  },
  ...rewards,
  ...petEffects,
  ...dressUpEffects,
];

async function main(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'effects-'));
  const [score, take, wave] = ['score.mid', 'take.wav', 'effect.wav'].map(name => join(folder, name));
  for (const { file, formula, filter, seconds, voices, offset } of EFFECTS.filter(effect =>
    effect.file.includes(process.argv[2] ?? ''),
  )) {
    if (voices) {
      writeFileSync(score, toMidi(voices, 120));
      await run('fluidsynth', ['-ni', '-g', '1.5', '-r', '44100', '-F', take, SOUND_FONT, score]);
      await run('ffmpeg', [
        '-nostdin',
        '-loglevel',
        'error',
        '-y',
        '-i',
        take,
        '-af',
        `atrim=end=${seconds},afade=t=out:st=${seconds * 0.55}:d=${seconds * 0.45}`,
        '-ac',
        '1',
        wave,
      ]);
    } else {
      await run('ffmpeg', [
        '-nostdin',
        '-loglevel',
        'error',
        '-y',
        '-f',
        'lavfi',
        '-i',
        `aevalsrc='${formula}':d=${seconds}:s=44100${filter ? `,${filter}` : ''}`,
        wave,
      ]);
    }
    await encode(wave, file, { rate: 44100, quality: '5', offset });
    console.log(file);
  }
  rmSync(folder, { recursive: true });
}

void main();
