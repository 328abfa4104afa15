/** Plays the short sounds that answer a child's deeds: `npx tsx tools/sound/effects.ts`. */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { toMidi, type Voice } from './midi';
import { encode, run } from './sounds';

const SOUND_FONT = '/usr/share/sounds/sf2/FluidR3_GM.sf2';

/** An effect is either a formula over the time t, or a few notes. */
interface Effect {
  file: string;
  formula?: string;
  seconds: number;
  voices?: Voice[];
  /** Louder or quieter than a voice. */
  offset?: number;
}

const run4 = (pitches: number[], step: number, force = 0.7) =>
  pitches.map((pitch, i) => ({ at: i * step, length: 1.2, pitch, force: force + i * 0.03 }));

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
];

async function main(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'effects-'));
  const [score, take, wave] = ['score.mid', 'take.wav', 'effect.wav'].map(name => join(folder, name));
  for (const { file, formula, seconds, voices, offset } of EFFECTS) {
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
        `aevalsrc='${formula}':d=${seconds}:s=44100`,
        wave,
      ]);
    }
    await encode(wave, file, { rate: 44100, quality: '5', offset });
    console.log(file);
  }
  rmSync(folder, { recursive: true });
}

void main();
