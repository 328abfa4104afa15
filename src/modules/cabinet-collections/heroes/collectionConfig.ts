/*
 * Maps a collection's id to the pictures, colours and sound of its hero. There are two ways to
 * read it. `COLLECTION_CONFIG` itself gives undefined for an id it doesn't have, which is how
 * `HeroFlags` leaves out a flag. `getHeroLook` falls back to entry 1 and so always gives a look,
 * as the sounds and the preloading need. Entry 1 therefore has to stay.
 */
import type { ImageRequireSource } from 'react-native';

/**
 * What a new hero needs. The key is the collection's id, not its place in the strip, and the ids
 * have gaps. Picture names and sounds don't follow from each other either: hero 30 has `business`
 * pictures and the sound `dealer`. The paths are written out in full because Metro resolves
 * `require` only for literal strings.
 */
interface HeroLook {
  /**
   * `fetchStrip` loads this together with `tail`, `flag` and the picture in `image`. A further
   * picture in this type would have to be added there too, or it would be missing without a
   * network.
   */
  bg: ImageRequireSource;
  /**
   * Not unique, so it can't identify a hero: 26 and 32 share one colour, and so do 31 and 33.
   */
  bgColor: string;
  /** The edge over the beginning of the next hero's panel. */
  tail: ImageRequireSource;
  /** Sizes before scaling. */
  image: { source: ImageRequireSource; width: number; height: number };
  /**
   * Has its own `bgColor`, which differs from the hero's in each entry.
   */
  capsule: { borderColor: string; bgColor: string };
  /**
   * `require` gives a number for a picture, which is why `HeroFlag` can take it as a plain
   * `number`.
   */
  flag: ImageRequireSource;
  /** The hero's line among the collections' voices. */
  sound: string;
}

/** The heroes by the id of their collection. */
export const COLLECTION_CONFIG: Readonly<Record<number, HeroLook | undefined>> = {
  1: {
    bg: require('../images/charachters-bg@opt.webp'),
    bgColor: '#634CBF',
    tail: require('../images/charachters-tail@opt.webp'),
    image: { source: require('../images/charachters@opt.webp'), width: 262, height: 254 },
    capsule: { borderColor: '#8365FF', bgColor: '#483598' },
    flag: require('../images/flag-1@opt.png'),
    sound: 'collections',
  },
  23: {
    bg: require('../images/scout-bg@opt.webp'),
    bgColor: '#60BF60',
    tail: require('../images/scout-tail@opt.webp'),
    image: { source: require('../images/scout@opt.webp'), width: 250, height: 250 },
    capsule: { borderColor: '#76D776', bgColor: '#338033' },
    flag: require('../images/flag-23@opt.png'),
    sound: 'scout',
  },
  25: {
    bg: require('../images/sherlok-bg@opt.webp'),
    bgColor: '#119E9E',
    tail: require('../images/sherlok-tail@opt.webp'),
    image: { source: require('../images/sherlok@opt.webp'), width: 216, height: 260 },
    capsule: { borderColor: '#39C0C0', bgColor: '#196666' },
    flag: require('../images/flag-25@opt.png'),
    sound: 'sherlock',
  },
  26: {
    bg: require('../images/skater-bg@opt.webp'),
    bgColor: '#8574EB',
    tail: require('../images/skater-tail@opt.webp'),
    image: { source: require('../images/skater@opt.webp'), width: 330, height: 290 },
    capsule: { borderColor: '#9586F3', bgColor: '#4F3EB2' },
    flag: require('../images/flag-26@opt.png'),
    sound: 'skater',
  },
  27: {
    bg: require('../images/rockstar-bg@opt.webp'),
    bgColor: '#B24155',
    tail: require('../images/rockstar-tail@opt.webp'),
    image: { source: require('../images/rockstar@opt.webp'), width: 280, height: 280 },
    capsule: { borderColor: '#CB6577', bgColor: '#803341' },
    flag: require('../images/flag-27@opt.png'),
    sound: 'rockstar',
  },
  28: {
    bg: require('../images/scientist-bg@opt.webp'),
    bgColor: '#4FB3EB',
    tail: require('../images/scientist-tail@opt.webp'),
    image: { source: require('../images/scientist@opt.webp'), width: 356, height: 270 },
    capsule: { borderColor: '#94DFFF', bgColor: '#2E96D0' },
    flag: require('../images/flag-28@opt.png'),
    sound: 'scientist',
  },
  30: {
    bg: require('../images/business-bg@opt.webp'),
    bgColor: '#6287FC',
    tail: require('../images/business-tail@opt.webp'),
    image: { source: require('../images/business@opt.webp'), width: 380, height: 234 },
    capsule: { borderColor: '#8EC9FF', bgColor: '#3C60CF' },
    flag: require('../images/flag-30@opt.png'),
    sound: 'dealer',
  },
  31: {
    bg: require('../images/cook-bg@opt.webp'),
    bgColor: '#FF8652',
    tail: require('../images/cook-tail@opt.webp'),
    image: { source: require('../images/cook@opt.webp'), width: 360, height: 320 },
    capsule: { borderColor: '#FFAE73', bgColor: '#F36335' },
    flag: require('../images/flag-31@opt.png'),
    sound: 'chef',
  },
  32: {
    bg: require('../images/party-bg@opt.webp'),
    bgColor: '#8574EB',
    tail: require('../images/party-tail@opt.webp'),
    image: { source: require('../images/party@opt.webp'), width: 305, height: 272 },
    capsule: { borderColor: '#BDB1FF', bgColor: '#6754D8' },
    flag: require('../images/flag-32@opt.png'),
    sound: 'heroOfTheDay',
  },
  33: {
    bg: require('../images/farmer-bg@opt.webp'),
    bgColor: '#FF8652',
    tail: require('../images/farmer-tail@opt.webp'),
    image: { source: require('../images/farmer@opt.webp'), width: 248, height: 274 },
    capsule: { borderColor: '#FFAE73', bgColor: '#F36335' },
    flag: require('../images/flag-33@opt.png'),
    sound: 'farmer',
  },
};

/** Heroes that this version doesn't know yet look like the first one. */
export const getHeroLook = (collectionId: number): HeroLook =>
  COLLECTION_CONFIG[collectionId] ?? (COLLECTION_CONFIG[1] as HeroLook);
