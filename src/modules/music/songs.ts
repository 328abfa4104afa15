/** The white keys from one C to the next, which is C1. */
export const NOTE_KEYS = ['C', 'D', 'E', 'F', 'G', 'A', 'B', 'C1'] as const;
export type NoteKey = (typeof NOTE_KEYS)[number];

export interface Note {
  key: NoteKey;
  /** Seconds before the next key lights: a long note, or a breath between two lines. */
  delay: number;
}

export interface Song {
  /** What screen readers say for the song's picture. */
  title: string;
  notes: readonly Note[];
  icon: number;
}

/** "C D E/0.4": keys with their delays, where they have one. */
function song(title: string, icon: number, ...lines: string[]): Song {
  const words = lines.join(' ').split(' ');
  const notes = words.map(word => {
    const [key, delay = '0'] = word.split('/');
    return { key: key as NoteKey, delay: Number(delay) };
  });
  return { title, notes, icon };
}

const SHARK = 'G A C1/0.2 C1 C1 C1 C1 C1 C1/0.3';
const SHARKS = `${SHARK} ${SHARK} ${SHARK} C1 C1 B`;
const LITTLE_LAMB = 'E D C D E E E/0.4 D D D/0.4 E G G/0.4';
const LONDON_BRIDGE = 'G A G F E F G/0.4 D E F/0.4 E F G/0.4 G A G F E F G/0.4 D/0.3 G/0.3 E C';

/** In the order of the picker, each in the key in which it needs no black keys. */
export const SONGS: Readonly<Record<string, Song>> = {
  twinkleStar: song(
    'Twinkle, Twinkle, Little Star',
    require('./assets/songs/twinkle-star@opt.png'),
    'C C G G A A G/0.6 F F E E D D C/0.6',
    'G G F F E E D/0.6 G G F F E E D/0.6',
    'C C G G A A G/0.6 F F E E D D C/1.5',
  ),
  // One verse for each of the family, and the last ones for the hunt.
  babyShark: song(
    'Baby Shark',
    require('./assets/songs/baby-shark@opt.png'),
    ...Array.from({ length: 6 }, () => `${SHARKS}/1`),
    `${SHARKS}/1.5`,
  ),
  birthdaySong: song(
    'Happy Birthday',
    require('./assets/songs/birthday@opt.png'),
    'C C D/0.2 C/0.2 F/0.2 E/0.6',
    'C C D/0.2 C/0.2 G/0.2 F/1.5',
  ),
  blackSheepSong: song(
    'Baa, Baa, Black Sheep',
    require('./assets/songs/black-sheep@opt.png'),
    'C/0.2 C/0.2 G/0.2 G/0.2 A B C1 A G/0.6',
    'F/0.2 F/0.2 E/0.2 E/0.2 D/0.2 D/0.2 C/0.6',
    'G/0.2 G G F/0.2 F/0.2 E/0.2 E E D/0.5',
    'G G G G F G A F E/0.2 D D C/1.5',
  ),
  // The second chorus leaves out "jingle all the way".
  jingleBellsSong: song(
    'Jingle Bells',
    require('./assets/songs/jingle-bells@opt.png'),
    'E E E/0.3 E E E/0.3 E G C D E/0.6',
    'F F F F F E E E E D D E D/0.3 G/0.5',
    'E E E/0.3 E E E/0.3',
    'F F F F F E E E E G G F D C/1.5',
  ),
  littleLamb: song(
    'Mary Had a Little Lamb',
    require('./assets/songs/little-lamb@opt.png'),
    `${LITTLE_LAMB} E D C D E E E E D D E D C/1`,
    `E ${LITTLE_LAMB} E D C D E E E E D D E D C/1.5`,
  ),
  londonBridge: song(
    'London Bridge',
    require('./assets/songs/london-bridge@opt.png'),
    `${LONDON_BRIDGE}/1`,
    `${LONDON_BRIDGE}/1.5`,
  ),
  oldMcdonald: song(
    'Old MacDonald Had a Farm',
    require('./assets/songs/old-macdonald@opt.png'),
    'F F F C D D C/0.3 A A G G F/0.6',
    'C F F F C D D C/0.3 A A G G F/0.6',
    'C C F F F/0.3 C C F F F/0.3',
    'F F F/0.2 F F F/0.2 F F F F F F/0.3',
    'F F F C D D C/0.3 A A G G F/1.5',
  ),
  rowboatSong: song(
    'Row, Row, Row Your Boat',
    require('./assets/songs/rowboat@opt.png'),
    'C/0.4 C/0.4 C/0.2 D E/0.4 E/0.2 D E/0.2 F G/0.6',
    'C1 C1 C1 G G G E E E C C C',
    'G/0.2 F E/0.2 D C/1.5',
  ),
  wheelsSong: song(
    'The Wheels on the Bus',
    require('./assets/songs/wheels@opt.png'),
    'C F/0.2 F F F/0.2 A/0.2 C1/0.2 A/0.2 F/0.4',
    'G/0.2 E/0.2 C/0.4 C1/0.2 A/0.2 F/0.4',
    'C F/0.2 F F F/0.2 A/0.2 C1/0.2 A/0.2 F/0.4',
    'G/0.4 C/0.2 C/0.2 F/1.5',
  ),
};
