import type { Piece } from './Piece';

const [GLOCKENSPIEL, MARIMBA, FLUTE, GUITAR, HARP, PAD] = [9, 12, 73, 24, 46, 89];
const place = (number: number, piece: Omit<Piece, 'file' | 'volume' | 'pad'>): Piece => ({
  ...piece,
  file: `src/modules/glade/assets/sounds/glade-${number}/background@opt.mp3`,
  pad: PAD,
  volume: 1,
});

export const gladeMusic: Piece[] = [
  place(1, {
    beatsPerMinute: 84,
    beatsPerBar: 3,
    chords: 'F Am Bb F | Dm Gm C7 C7 | F Am Bb F | Gm C7 F F | Dm Am Bb F | Gm Dm C7 C7 | F Am Bb F | Gm C7 F F',
    picking: [
      [0, 0],
      [0.5, 1],
      [1, 2],
      [1.5, 3],
      [2, 2],
      [2.5, 1],
    ],
    pluck: HARP,
    tunes: [
      {
        instrument: FLUTE,
        from: 0,
        force: 0.4,
        volume: 0.5,
        side: 0.2,
        notes: `C5/2 A4 | C5/2 E5 | D5/2 Bb4 | A4/3 | F5/2 D5 | Bb4/2 D5 | C5/3 | -/3
          | C5/2 A4 | C5/2 E5 | F5 D5 Bb4 | C5/3 | Bb4 D5 G5 | E5/2 C5 | F5/3 | -/3`,
      },
      // A bird answers.
      {
        instrument: GLOCKENSPIEL,
        from: 48,
        force: 0.36,
        volume: 0.42,
        side: -0.35,
        notes: `- A5/.5 F5/.5 A5 | - E5/.5 C5/.5 E5 | - F5/.5 D5/.5 F5 | C5/2 - | - G5/.5 D5/.5 G5 | - F5/.5 D5/.5 F5 | E5/2 - | -/3
          | A5 F5 - | E5/.5 A5/.5 C5 - | F5 D5 - | C5/2 - | D5 Bb4 - | C5/.5 E5/.5 G5 - | F5/2 - | -/3`,
      },
    ],
  }),
  place(2, {
    beatsPerMinute: 112,
    beatsPerBar: 4,
    chords: 'C Am F G | C Em F G | Am F C G | F G C C | F C Dm G | Em Am Dm G | C Am F G | F G C C',
    picking: [
      [0, 0],
      [1, 2],
      [1.5, 3],
      [2, 1],
      [3, 3],
      [3.5, 2],
    ],
    pluck: GUITAR,
    tunes: [
      {
        instrument: MARIMBA,
        from: 0,
        force: 0.5,
        volume: 0.7,
        side: 0.2,
        notes: `G4/.5 C5/.5 E5 G5 - | E5/.5 C5/.5 A4 C5 - | A4/.5 C5/.5 F5 C5 - | B4 D5 G4 - | G4/.5 C5/.5 E5 G5 - | B4/.5 E5/.5 G5 E5 - | F5 A5/.5 F5/.5 C5 - | D5/2 B4 -
          | C5 E5 A5 E5 | F5/2 C5 - | E5 G5/.5 E5/.5 C5 - | D5/3 - | A4 C5 F5 - | G4 B4 D5 - | C5/2 G4 - | C5/2 -/2`,
      },
      {
        instrument: GLOCKENSPIEL,
        from: 64,
        force: 0.36,
        volume: 0.45,
        side: -0.3,
        notes: `A5 F5 C5 - | G5 E5 C5 - | F5 D5 A4 - | B4 D5 G5 - | G5 E5 B4 - | C5 E5 A5 - | F5/2 D5 - | D5/2 G5 -
          | E5 G5 - E5 | C5 E5 - C5 | A4 C5 F5 - | D5/2 B4 - | C5 F5 A5 - | B4 D5 G5 - | E5/2 C5 - | -/4`,
      },
    ],
  }),
];
