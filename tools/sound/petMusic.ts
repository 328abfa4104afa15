import type { Piece } from './Piece';

const FOLDER = 'src/modules/tamagotchi/assets/sounds';
const [KALIMBA, MUSIC_BOX, CELESTA, FLUTE, GUITAR, HARP, PAD] = [108, 10, 8, 73, 24, 46, 89];

const lullaby = (
  number: number,
  beatsPerBar: 3 | 4,
  beatsPerMinute: number,
  chords: string,
  notes: string,
  instrument: number,
): Piece => ({
  file: `${FOLDER}/lullaby-${number}@opt.mp3`,
  volume: 0.8,
  // Louder, as the child has turned this music on and hears nothing else.
  offset: 8,
  beatsPerMinute,
  beatsPerBar,
  chords,
  picking:
    beatsPerBar === 3
      ? [
          [0, 0],
          [1, 2],
          [2, 3],
        ]
      : [
          [0, 0],
          [1, 2],
          [2, 3],
          [3, 2],
        ],
  pluck: HARP,
  pad: PAD,
  tunes: [{ instrument, from: 0, force: 0.38, volume: 0.7, side: 0.1, notes }],
});

export const petMusic: Piece[] = [
  {
    file: `${FOLDER}/background@opt.mp3`,
    volume: 1,
    beatsPerMinute: 104,
    beatsPerBar: 4,
    chords: 'C F C G C F G C | Am F C G F C G C | F G Em Am Dm G C C',
    picking: [
      [0, 0],
      [1, 3],
      [1.5, 2],
      [2, 1],
      [3, 3],
      [3.5, 2],
    ],
    pluck: GUITAR,
    pad: PAD,
    tunes: [
      {
        instrument: KALIMBA,
        from: 0,
        force: 0.58,
        volume: 0.8,
        side: 0.2,
        notes: `E5/.5 G5/.5 - E5 C5 | A4/.5 C5/.5 - F5 C5 | E5 - G5/.5 E5/.5 C5 | D5/2 B4 - | E5/.5 G5/.5 - E5 C5
          | F5/.5 A5/.5 - F5 C5 | D5 B4 G4 B4 | C5/2 - - | C5 E5/.5 C5/.5 A4 - | C5 F5/.5 C5/.5 A4 - | G4 C5 E5 G5 | D5/3 -
          | A5 F5/.5 A5/.5 C5 - | G5 E5/.5 G5/.5 C5 - | B4 D5 G5 D5 | C5/2 - -`,
      },
      {
        instrument: FLUTE,
        from: 64,
        force: 0.4,
        volume: 0.5,
        side: -0.3,
        notes: 'A5/2 F5 C5 | B4/2 D5 G5 | G5/2 E5 B4 | C5/3 - | F5 D5 A4 D5 | B4 D5 G5/2 | E5/2 C5/2 | -/4',
      },
    ],
  },
  lullaby(
    1,
    4,
    76,
    'C F F C C G C G C F F C',
    `C5 C5 G5 G5 | A5 A5 G5/2 | F5 F5 E5 E5 | D5 D5 C5/2 | G5 G5 F5 F5 | E5 E5 D5/2 | G5 G5 F5 F5 | E5 E5 D5/2
      | C5 C5 G5 G5 | A5 A5 G5/2 | F5 F5 E5 E5 | D5 D5 C5/2`,
    MUSIC_BOX,
  ),
  lullaby(
    2,
    3,
    80,
    'F C7 Dm Bb F Gm C7 F | Bb F Gm C7 Bb F C7 F',
    `A4/2 C5 | Bb4/2 G4 | A4 F4 A4 | Bb4/3 | C5/2 A4 | Bb4 A4 G4 | E4/2 G4 | F4/3 | D5/2 Bb4 | C5/2 A4 | Bb4 G4 Bb4 | C5/3
      | D5/2 Bb4 | C5 A4 F4 | G4/2 E4 | F4/3`,
    CELESTA,
  ),
  lullaby(
    3,
    3,
    74,
    'C Am F G C Am F G | Em Am Dm G F C G C',
    `G4/2 E5 | C5/3 | A4/2 C5 | B4/3 | G4/2 E5 | C5 D5 E5 | F5/2 C5 | D5/3 | G5/2 E5 | C5/2 E5 | F5 E5 D5 | B4/3 | A4/2 C5
      | G4/2 E5 | D5/2 B4 | C5/3`,
    MUSIC_BOX,
  ),
  lullaby(
    4,
    4,
    70,
    'F Dm Bb C7 F Dm Gm C7 | Bb F Gm F',
    `C5/2 A4/2 | D5 C5 A4/2 | Bb4/2 D5/2 | C5/4 | C5/2 F5/2 | D5 C5 A4/2 | Bb4 A4 G4/2 | C5/4 | D5/2 F5/2 | C5 A4 F4/2
      | G4/2 Bb4/2 | F4/4`,
    FLUTE,
  ),
];
