/*
 * Gathers the pictures and sounds of the music game and registers them as one asset pack in two
 * groups. The piano's files and the pictures of the bar form the first group; the other
 * instruments and the icons of the songs form the second. The registration runs when the module is
 * first imported, so whoever imports PICTURES or SOUNDS has the pack registered by then.
 */
import { AssetPacksIds, AssetsService, inFolder, type PackFiles } from '#/shared/AssetsService';
import { SONGS } from './songs';

/** The game opens with the piano, so that its pictures are fetched first. */
const PIANO_PICTURES = {
  bg: require('./assets/bg@opt.png'),
  'piano-tile': require('./assets/piano-tile@opt.png'),
  'piano-top': require('./assets/piano-top@opt.png'),
  'piano-bottom': require('./assets/piano-bottom@opt.png'),
  note: require('./assets/note@opt.png'),
  'icon-piano': require('./assets/icon-piano@opt.png'),
  'icon-pipe': require('./assets/icon-pipe@opt.png'),
  'icon-guitar': require('./assets/icon-guitar@opt.png'),
  'icon-glockenspiel': require('./assets/icon-glockenspiel@opt.png'),
  'icon-drum': require('./assets/icon-drum@opt.png'),
  'melody-mode': require('./assets/melody-mode@opt.png'),
} as const;

/**
 * A picture that the first view of the game needs belongs in the table above, not here, as this
 * one goes into the second group.
 */
const OTHER_PICTURES = {
  'pipe-bg': require('./assets/pipe-bg@opt.png'),
  pipe: require('./assets/pipe@opt.png'),
  'pipe-wave': require('./assets/pipe-wave@opt.png'),
  stage: require('./assets/stage@opt.png'),
  spotlight: require('./assets/spotlight@opt.png'),
  guitar: require('./assets/guitar@opt.png'),
  glockenspiel: require('./assets/glockenspiel@opt.png'),
  'drum-board': require('./assets/drum-board@opt.png'),
  'drum-cymbal': require('./assets/drum-cymbal@opt.png'),
  'drum-tom': require('./assets/drum-tom@opt.png'),
  'drum-bass': require('./assets/drum-bass@opt.png'),
  'free-mode': require('./assets/free-mode@opt.png'),
} as const;

/**
 * One table for the components, which needn't know the group of a picture. A name must not stand
 * in both tables, or the second would replace the first.
 */
export const PICTURES = { ...PIANO_PICTURES, ...OTHER_PICTURES };

/**
 * The outer keys do double duty: they are the names of the instruments, and toNotes passes them to
 * inFolder as the folder of the notes.
 */
export const SOUNDS = {
  piano: {
    C: require('./assets/sounds/piano/C@opt.mp3'),
    D: require('./assets/sounds/piano/D@opt.mp3'),
    E: require('./assets/sounds/piano/E@opt.mp3'),
    F: require('./assets/sounds/piano/F@opt.mp3'),
    G: require('./assets/sounds/piano/G@opt.mp3'),
    A: require('./assets/sounds/piano/A@opt.mp3'),
    B: require('./assets/sounds/piano/B@opt.mp3'),
    C1: require('./assets/sounds/piano/C1@opt.mp3'),
  },
  pipe: {
    C: require('./assets/sounds/pipe/C@opt.mp3'),
    D: require('./assets/sounds/pipe/D@opt.mp3'),
    E: require('./assets/sounds/pipe/E@opt.mp3'),
    F: require('./assets/sounds/pipe/F@opt.mp3'),
    G: require('./assets/sounds/pipe/G@opt.mp3'),
    A: require('./assets/sounds/pipe/A@opt.mp3'),
    B: require('./assets/sounds/pipe/B@opt.mp3'),
    C1: require('./assets/sounds/pipe/C1@opt.mp3'),
  },
  guitar: {
    C: require('./assets/sounds/guitar/C@opt.mp3'),
    D: require('./assets/sounds/guitar/D@opt.mp3'),
    E: require('./assets/sounds/guitar/E@opt.mp3'),
    F: require('./assets/sounds/guitar/F@opt.mp3'),
    G: require('./assets/sounds/guitar/G@opt.mp3'),
    A: require('./assets/sounds/guitar/A@opt.mp3'),
    B: require('./assets/sounds/guitar/B@opt.mp3'),
    C1: require('./assets/sounds/guitar/C1@opt.mp3'),
  },
  glockenspiel: {
    C: require('./assets/sounds/glockenspiel/C@opt.mp3'),
    D: require('./assets/sounds/glockenspiel/D@opt.mp3'),
    E: require('./assets/sounds/glockenspiel/E@opt.mp3'),
    F: require('./assets/sounds/glockenspiel/F@opt.mp3'),
    G: require('./assets/sounds/glockenspiel/G@opt.mp3'),
    A: require('./assets/sounds/glockenspiel/A@opt.mp3'),
    B: require('./assets/sounds/glockenspiel/B@opt.mp3'),
    C1: require('./assets/sounds/glockenspiel/C1@opt.mp3'),
  },
  drum: {
    drum1: require('./assets/sounds/drum/drum1@opt.mp3'),
    drum2: require('./assets/sounds/drum/drum2@opt.mp3'),
    drum3: require('./assets/sounds/drum/drum3@opt.mp3'),
    drum4: require('./assets/sounds/drum/drum4@opt.mp3'),
    drum5: require('./assets/sounds/drum/drum5@opt.mp3'),
    drum6: require('./assets/sounds/drum/drum6@opt.mp3'),
    drum7: require('./assets/sounds/drum/drum7@opt.mp3'),
    drumbass: require('./assets/sounds/drum/drumbass@opt.mp3'),
  },
} as const;

/**
 * Follows from the table, so that an instrument added to the sounds is at once a valid name in the
 * picker's list and in the route's choice.
 */
export type Instrument = keyof typeof SOUNDS;

/**
 * Takes the piano out by name; whatever else is in the table, a new instrument included, lands in
 * the second group by itself.
 */
const { piano, ...otherSounds } = SOUNDS;
/**
 * Flattens instruments and their notes into one table of files. Four instruments have a note C, so
 * the merge relies on inFolder to give each a name of its own; with equal names the last would
 * win. It expects a table of instruments, which is why the piano alone is wrapped as { piano }
 * below.
 */
const toNotes = (instruments: Readonly<Record<string, PackFiles>>) =>
  Object.assign({}, ...Object.entries(instruments).map(([name, notes]) => inFolder(name, notes))) as PackFiles;

// The icons of the songs are registered under names built from their keys, such as songs/ followed
// by the key, which keeps them apart from the pictures.
AssetsService.registerPack(
  AssetPacksIds.Music,
  { ...PIANO_PICTURES, ...toNotes({ piano }) },
  {
    ...OTHER_PICTURES,
    ...toNotes(otherSounds),
    ...Object.fromEntries(Object.entries(SONGS).map(([name, { icon }]) => [`songs/${name}`, icon])),
  },
);
