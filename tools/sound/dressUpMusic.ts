import type { Piece } from './Piece';

const [CLARINET, PIZZICATO, MARIMBA, PAD] = [71, 45, 12, 89];

/** A stroll from mirror to mirror: it hops, and never hurries. */
export const dressUpMusic: Piece[] = [
  {
    file: 'src/modules/dress-up/assets/sounds/background@opt.mp3',
    volume: 1,
    beatsPerMinute: 112,
    beatsPerBar: 4,
    chords: 'F F C C G G C C | F F C C G G C C | Am Am Em Em F F G G | F G C Am Dm G C C',
    picking: [
      [0, 0],
      [1, 2],
      [1.5, 3],
      [2, 1],
      [3, 2],
      [3.5, 3],
    ],
    pluck: PIZZICATO,
    pad: PAD,
    tunes: [
      {
        instrument: MARIMBA,
        from: 0,
        force: 0.55,
        volume: 0.75,
        side: 0.2,
        notes: `A5/.5 C6/.5 - A5 F5 | - F5/.5 G5/.5 A5/2 | G5/.5 E5/.5 - G5 C5 | -/4 | B4/.5 D5/.5 - G5 D5 | - B4/.5 D5/.5 F5/2
          | E5 C5/.5 E5/.5 G5 - | -/4 | A5/.5 C6/.5 - A5 F5 | - F5/.5 G5/.5 A5/2 | G5/.5 E5/.5 - G5 C6 | -/4
          | B5 G5 D5 G5 | F5 D5 B4 D5 | C5/2 E5 G5 | C6/2 -/2`,
      },
      {
        instrument: CLARINET,
        from: 64,
        force: 0.42,
        volume: 0.55,
        side: -0.3,
        notes: `E5/3 C5 | A4/2 C5/2 | B4/3 G4 | E4/2 G4/2 | A4 C5 F5 C5 | A4/2 F4/2 | G4 B4 D5 B4 | G4/3 - | F5/2 A5 F5 | D5/2 G5 D5
          | E5/2 C5 G4 | A4/2 E5/2 | F5 D5 A4 D5 | B4 D5 G5/2 | E5/2 C5/2 | -/4`,
      },
    ],
  },
];
