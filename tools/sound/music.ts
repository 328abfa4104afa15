/**
 * Plays our own background music into loops without a seam: `npx tsx tools/sound/music.ts [part of the file's name]`.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { dressUpMusic } from './dressUpMusic';
import { gladeMusic } from './gladeMusic';
import { type Note, toMidi, type Voice } from './midi';
import type { Piece } from './Piece';
import { petMusic } from './petMusic';
import { encode, run } from './sounds';

const SOUND_FONT = '/usr/share/sounds/sf2/FluidR3_GM.sf2';
const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

function pitchOf(name: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`"${name}" is no note`);
  return (Number(octave) + 1) * 12 + STEPS[letter] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
}

/** "E5 G5/2 - C5/.5": names with their length in beats, "-" rests; "|" only helps the eye. */
function melody(text: string, start: number, force: number): Note[] {
  let at = start;
  return text
    .split(/[\s|]+/)
    .filter(Boolean)
    .flatMap(word => {
      const [name, length = '1'] = word.split('/');
      const note = { at, length: Number(length) * 1.15, pitch: name === '-' ? 0 : pitchOf(name), force };
      at += Number(length);
      return name === '-' ? [] : [note];
    });
}

const CHORDS: Record<string, string[]> = {
  C: ['C3', 'G3', 'C4', 'E4'],
  Em: ['E3', 'G3', 'B3', 'E4'],
  Am: ['A2', 'E3', 'A3', 'C4'],
  F: ['F2', 'C3', 'F3', 'A3'],
  G: ['G2', 'D3', 'G3', 'B3'],
  Dm: ['D3', 'A3', 'D4', 'F4'],
  Bb: ['Bb2', 'F3', 'Bb3', 'D4'],
  Gm: ['G2', 'D3', 'G3', 'Bb3'],
  C7: ['C3', 'G3', 'Bb3', 'E4'],
};

const PIECES: Piece[] = [
  ...petMusic,
  ...gladeMusic,
  ...dressUpMusic,
  {
    file: 'src/modules/cabinet/assets/sounds/background@opt.mp3',
    volume: 0.4,
    beatsPerMinute: 88,
    beatsPerBar: 4,
    chords: 'C Am F G C Em F G | Am F C G Dm F G G | F C Dm Am F C G G | C Am F G C Em F G | Am F C G Dm G C C',
    picking: [
      [0, 0],
      [0.5, 2],
      [1, 3],
      [1.5, 2],
      [2, 1],
      [2.5, 2],
      [3, 3],
      [3.5, 2],
    ],
    pluck: 24,
    pad: 89,
    tunes: [
      {
        instrument: 108,
        from: 0,
        force: 0.62,
        volume: 0.8,
        side: 0.2,
        notes: `E5 G5 - E5 | C5 E5 D5/2 | A4 C5 - A4 | D5/2 B4/2 | E5 G5 - E5 | G5 E5 D5/2 | C5 A4 C5 D5 | D5/3 -
          | C5 E5 A5 - | A5 G5 E5/2 | G5 E5 C5 - | D5/3 - | F5 A5 - F5 | E5 F5 C5/2 | D5 G5 - B4 | D5/3 -`,
      },
      // Little bells play the middle part.
      {
        instrument: 11,
        from: 64,
        force: 0.42,
        volume: 0.62,
        side: -0.3,
        notes: 'A4/2 C5/2 | G4/3 - | F4/2 A4/2 | E5/3 - | C5/2 A4/2 | E5/2 C5/2 | B4/2 D5/2 | G4/3 -',
      },
      {
        instrument: 108,
        from: 96,
        force: 0.6,
        volume: 0.8,
        side: 0.2,
        notes: `G5 E5 - C5 | E5 C5 A4/2 | C5 A4 - C5 | B4/2 D5/2 | G5 E5 - C5 | B4 E5 G5/2 | A5 F5 C5 A4 | D5/3 -
          | C5 E5 A5 - | A5 G5 E5/2 | G5 E5 C5 - | D5/3 - | F5 D5 A4 - | B4 D5 G4/2 | C5/3 - | -/4`,
      },
    ],
  },
  {
    file: 'src/modules/cabinet-art/sounds/bg@opt.mp3',
    volume: 0.4,
    beatsPerMinute: 92,
    beatsPerBar: 3,
    chords:
      'F C7 Dm Bb F Gm C7 F | F C7 Dm Bb Gm C7 F F | Bb F Gm Dm Bb F C7 C7 | F C7 Dm Bb F Gm C7 F | Dm Am Bb F Gm C7 F F | Bb F Gm Dm Gm C7 F F',
    picking: [
      [0, 0],
      [1, 2],
      [1.5, 3],
      [2, 1],
      [2.5, 2],
    ],
    pluck: 46,
    pad: 89,
    tunes: [
      {
        instrument: 11,
        from: 0,
        force: 0.44,
        volume: 0.66,
        side: 0.15,
        notes: `A4 C5 F5 | E5/2 C5 | D5 F5 A5 | D5/3 | C5 A4 F4 | G4/2 Bb4 | C5 Bb4 G4 | F4/3
          | A4 C5 F5 | G5/2 E5 | F5 D5 A4 | Bb4/3 | D5 Bb4 G4 | E4/2 G4 | F4/3 | -/3`,
      },
      {
        instrument: 73,
        from: 48,
        force: 0.36,
        volume: 0.42,
        side: -0.2,
        notes: 'D5/2 F5 | C5/3 | Bb4/2 D5 | A4/3 | F5/2 D5 | C5/2 A4 | G4/2 Bb4 | C5/3',
      },
      {
        instrument: 11,
        from: 72,
        force: 0.44,
        volume: 0.66,
        side: 0.15,
        notes: `F5 C5 A4 | G4/2 C5 | A4 D5 F5 | D5/3 | C5 F5 A5 | G5/2 D5 | E5 C5 Bb4 | A4/3
          | F5 D5 A4 | C5/2 E5 | D5 Bb4 F4 | A4/3 | Bb4 D5 G5 | E5/2 C5 | F5/3 | -/3
          | D5 F5 Bb5 | A5/2 F5 | G5 D5 Bb4 | A4/3 | Bb4 G4 D5 | C5/2 E4 | F4/3 | -/3`,
      },
    ],
  },
];

/**
 * Decibels below our other sounds. The quietest voices play at a volume of 0.3, and then still are 10 decibels louder.
 */
const UNDER_VOICES = -20;

function play({ chords, beatsPerBar, picking, tunes, pluck, pad }: Piece): { voices: Voice[]; beats: number } {
  const bars = chords.split(/[\s|]+/).filter(Boolean);
  const beats = bars.length * beatsPerBar;
  // Plays the piece twice and keeps the second time, which begins while the last notes of the first still ring.
  const twice = (notes: Note[]) => [...notes, ...notes.map(note => ({ ...note, at: note.at + beats }))];
  const strings = bars.flatMap((chord, bar) =>
    picking.map(([beat, string], i) => ({
      at: bar * beatsPerBar + beat,
      length: 1.6,
      pitch: pitchOf(CHORDS[chord][string]) + (pluck === 46 ? 12 : 0),
      force: i ? 0.36 + (i % 2) * 0.05 : 0.5,
    })),
  );
  const air = bars.flatMap((chord, bar) =>
    CHORDS[chord]
      .slice(1)
      .map(name => ({ at: bar * beatsPerBar, length: beatsPerBar * 1.04, pitch: pitchOf(name) + 12, force: 0.3 })),
  );
  const bass = bars.map((chord, bar) => ({
    at: bar * beatsPerBar,
    length: beatsPerBar * 0.8,
    pitch: pitchOf(CHORDS[chord][0]),
    force: 0.42,
  }));
  return {
    beats,
    voices: [
      { instrument: pluck, volume: 0.62, side: -0.25, notes: twice(strings) },
      { instrument: pad, volume: 0.26, side: 0, room: 0.6, notes: twice(air) },
      { instrument: 32, volume: 0.5, notes: twice(bass) },
      ...tunes.map(({ instrument, notes, from, force, volume, side }) => ({
        instrument,
        volume,
        side,
        room: 0.5,
        notes: twice(melody(notes, from, force)),
      })),
    ],
  };
}

async function main(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'music-'));
  for (const piece of PIECES.filter(({ file }) => file.includes(process.argv[2] ?? ''))) {
    const { voices, beats } = play(piece);
    const seconds = (beats * 60) / piece.beatsPerMinute;
    const [score, take, loop] = ['score.mid', 'take.wav', 'loop.wav'].map(name => join(folder, name));
    writeFileSync(score, toMidi(voices, piece.beatsPerMinute));
    await run('fluidsynth', ['-ni', '-g', '2', '-r', '44100', '-F', take, SOUND_FONT, score]);
    await run('ffmpeg', [
      '-nostdin',
      '-loglevel',
      'error',
      '-y',
      '-i',
      take,
      '-af',
      `atrim=start=${seconds}:end=${seconds * 2},asetpts=PTS-STARTPTS,lowpass=f=8500`,
      '-ac',
      '1',
      loop,
    ]);
    const offset = UNDER_VOICES + (piece.offset ?? 0) - 20 * Math.log10(piece.volume);
    await encode(loop, piece.file, { rate: 44100, quality: '7', offset });
    console.log(piece.file, `${seconds.toFixed(1)} s`);
  }
  rmSync(folder, { recursive: true });
}

void main();
