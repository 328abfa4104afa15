/*
 * Collects the mentor's recordings and short sounds under the names by which actions ask for them.
 * When the module loads, each voiceover in FILES is joined with its mouth marks from
 * phonemes.json, looked up by the same locale and name. The result is a table by locale and then
 * by name, whose entries hold `src` and `phonemes`. Sounds have no language and no marks, so they
 * stand in a flat table of their own.
 */
import type { AnySource } from '../getSource';
import phonemes from './assets/voiceover/phonemes.json';
import type { PhonemeMark } from './LipSync';

/**
 * Recordings of one language by name.
 */
type Recordings = Readonly<Record<string, AnySource>>;

/**
 * The paths are written out in full because the bundler resolves `require` when it builds and
 * can't follow a computed path. Russian and English have the same fourteen names, the other
 * languages just `onboardingBromli`. A new recording needs a line here and marks under the same
 * locale and name.
 */
const FILES: Readonly<Record<string, Recordings>> = {
  ru: {
    achievements: require('./assets/voiceover/ru/achievements@opt.mp3'),
    choose: require('./assets/voiceover/ru/choose@opt.mp3'),
    collectionsHome: require('./assets/voiceover/ru/collectionsHome@opt.mp3'),
    gifs: require('./assets/voiceover/ru/gifs@opt.mp3'),
    great: require('./assets/voiceover/ru/great@opt.mp3'),
    greatJob: require('./assets/voiceover/ru/greatJob@opt.mp3'),
    greatJobLetsPlay: require('./assets/voiceover/ru/greatJobLetsPlay@opt.mp3'),
    heroes: require('./assets/voiceover/ru/heroes@opt.mp3'),
    hiLetsPlay: require('./assets/voiceover/ru/hiLetsPlay@opt.mp3'),
    hiLetsPlayPress: require('./assets/voiceover/ru/hiLetsPlayPress@opt.mp3'),
    letsPlay: require('./assets/voiceover/ru/letsPlay@opt.mp3'),
    onboardingBromli: require('./assets/voiceover/ru/onboardingBromli@opt.mp3'),
    pressOnCard: require('./assets/voiceover/ru/pressOnCard@opt.mp3'),
    rewards: require('./assets/voiceover/ru/rewards@opt.mp3'),
  },
  en: {
    achievements: require('./assets/voiceover/en/achievements@opt.mp3'),
    choose: require('./assets/voiceover/en/choose@opt.mp3'),
    collectionsHome: require('./assets/voiceover/en/collectionsHome@opt.mp3'),
    gifs: require('./assets/voiceover/en/gifs@opt.mp3'),
    great: require('./assets/voiceover/en/great@opt.mp3'),
    greatJob: require('./assets/voiceover/en/greatJob@opt.mp3'),
    greatJobLetsPlay: require('./assets/voiceover/en/greatJobLetsPlay@opt.mp3'),
    heroes: require('./assets/voiceover/en/heroes@opt.mp3'),
    hiLetsPlay: require('./assets/voiceover/en/hiLetsPlay@opt.mp3'),
    hiLetsPlayPress: require('./assets/voiceover/en/hiLetsPlayPress@opt.mp3'),
    letsPlay: require('./assets/voiceover/en/letsPlay@opt.mp3'),
    onboardingBromli: require('./assets/voiceover/en/onboardingBromli@opt.mp3'),
    pressOnCard: require('./assets/voiceover/en/pressOnCard@opt.mp3'),
    rewards: require('./assets/voiceover/en/rewards@opt.mp3'),
  },
  cs: {
    onboardingBromli: require('./assets/voiceover/cs/onboardingBromli@opt.mp3'),
  },
  de: {
    onboardingBromli: require('./assets/voiceover/de/onboardingBromli@opt.mp3'),
  },
  pl: {
    onboardingBromli: require('./assets/voiceover/pl/onboardingBromli@opt.mp3'),
  },
  'pt-br': {
    onboardingBromli: require('./assets/voiceover/pt-br/onboardingBromli@opt.mp3'),
  },
  tr: {
    onboardingBromli: require('./assets/voiceover/tr/onboardingBromli@opt.mp3'),
  },
  uk: {
    onboardingBromli: require('./assets/voiceover/uk/onboardingBromli@opt.mp3'),
  },
};

/**
 * The cast skips the type check of the JSON, so its shape has to be kept by hand.
 */
const MARKS = phonemes as unknown as Readonly<Record<string, Record<string, PhonemeMark[]>>>;

/**
 * The locale must exist in the marks, because its entry is read without a check while the module
 * loads. A name without marks would get `phonemes: undefined`.
 */
const withMarks = (locale: string, files: Recordings) =>
  Object.fromEntries(Object.entries(files).map(([name, src]) => [name, { src, phonemes: MARKS[locale][name] }]));

/** What the mentor says in each language that has recordings, with the sounds that move his mouth. */
export const MENTOR_VOICEOVERS: Readonly<Record<string, ReturnType<typeof withMarks>>> = Object.fromEntries(
  Object.entries(FILES).map(([locale, files]) => [locale, withMarks(locale, files)]),
);

/**
 * These keys are matched with the `name` of an item's sound.
 */
export const MENTOR_SOUNDS = {
  danceSound: require('./assets/sounds/danceSound@opt.mp3'),
  popSound: require('./assets/sounds/popSound@opt.mp3'),
};
