/**
 * Holds the sound sources of the dress-up game, which `pack.ts` also registers for fetching ahead.
 * Each path is written out in full because the bundler resolves `require` from a literal string.
 */
export const HAPPY_SOUNDS = [
  require('../assets/sounds/happy-1@opt.mp3'),
  require('../assets/sounds/happy-2@opt.mp3'),
  require('../assets/sounds/happy-3@opt.mp3'),
  require('../assets/sounds/happy-4@opt.mp3'),
  require('../assets/sounds/happy-5@opt.mp3'),
];

export const SAD_SOUNDS = [
  require('../assets/sounds/sad-1@opt.mp3'),
  require('../assets/sounds/sad-2@opt.mp3'),
  require('../assets/sounds/sad-3@opt.mp3'),
  require('../assets/sounds/sad-4@opt.mp3'),
  require('../assets/sounds/sad-5@opt.mp3'),
];

export const DISGUST_SOUNDS = [
  require('../assets/sounds/disgust-1@opt.mp3'),
  require('../assets/sounds/disgust-2@opt.mp3'),
  require('../assets/sounds/disgust-3@opt.mp3'),
];

const group = 'dressUpSounds';

/**
 * These entries are objects with a name and a group, not bare sources like the lists above, so
 * `pack.ts` has to take `path` out of each.
 */
export const CLICK_SOUNDS = [
  { name: 'heroSelect', group, path: require('../assets/sounds/hero-select@opt.mp3') },
  { name: 'entitySelect', group, path: require('../assets/sounds/entity-select@opt.mp3') },
  { name: 'variationSelect', group, path: require('../assets/sounds/variation-select@opt.mp3') },
];

export const dressUpBackground = require('../assets/sounds/background@opt.mp3');
