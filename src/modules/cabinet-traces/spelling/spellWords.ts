import type { ImageRequireSource } from 'react-native';
import type { OpenSource } from '#/shared/AssetsService';

/** One word to spell. */
export interface SpellWordItem {
  /** The small letter for which the word stands. It's unique in the list. */
  name: string;
  /** The word as it's written, letter for letter. */
  word: string;
  /** The film that rewards the word, and the film's first frame. */
  gif: OpenSource;
  image: ImageRequireSource;
  /** Its picture in the list. */
  preview: ImageRequireSource;
  sound: OpenSource;
}

declare module '#/core/navigation/routeParams' {
  interface ModuleRecords {
    SpellWordItem: SpellWordItem;
  }
}

export const SPELL_WORDS: readonly SpellWordItem[] = [
  {
    name: 'a',
    word: 'Apple',
    gif: require('../images/spell-words/gifs/apple@opt.mp4'),
    image: require('../images/spell-words/images/apple@opt.png'),
    preview: require('../images/spell-words/preview/a@opt.webp'),
    sound: require('../sounds/words/apple@opt.mp3'),
  },
  {
    name: 'b',
    word: 'Ball',
    gif: require('../images/spell-words/gifs/ball@opt.mp4'),
    image: require('../images/spell-words/images/ball@opt.webp'),
    preview: require('../images/spell-words/preview/b@opt.webp'),
    sound: require('../sounds/words/ball@opt.mp3'),
  },
  {
    name: 'c',
    word: 'Cat',
    gif: require('../images/spell-words/gifs/cat@opt.mp4'),
    image: require('../images/spell-words/images/cat@opt.webp'),
    preview: require('../images/spell-words/preview/c@opt.webp'),
    sound: require('../sounds/words/cat@opt.mp3'),
  },
  {
    name: 'd',
    word: 'Dog',
    gif: require('../images/spell-words/gifs/dog@opt.mp4'),
    image: require('../images/spell-words/images/dog@opt.webp'),
    preview: require('../images/spell-words/preview/d@opt.webp'),
    sound: require('../sounds/words/dog@opt.mp3'),
  },
  {
    name: 'e',
    word: 'Egg',
    gif: require('../images/spell-words/gifs/egg@opt.mp4'),
    image: require('../images/spell-words/images/egg@opt.png'),
    preview: require('../images/spell-words/preview/e@opt.webp'),
    sound: require('../sounds/words/egg@opt.mp3'),
  },
  {
    name: 'f',
    word: 'Fish',
    gif: require('../images/spell-words/gifs/fish@opt.mp4'),
    image: require('../images/spell-words/images/fish@opt.webp'),
    preview: require('../images/spell-words/preview/f@opt.webp'),
    sound: require('../sounds/words/fish@opt.mp3'),
  },
  {
    name: 'g',
    word: 'Gift',
    gif: require('../images/spell-words/gifs/gift@opt.mp4'),
    image: require('../images/spell-words/images/gift@opt.webp'),
    preview: require('../images/spell-words/preview/g@opt.webp'),
    sound: require('../sounds/words/gift@opt.mp3'),
  },
  {
    name: 'h',
    word: 'Hippo',
    gif: require('../images/spell-words/gifs/hippo@opt.mp4'),
    image: require('../images/spell-words/images/hippo@opt.webp'),
    preview: require('../images/spell-words/preview/h@opt.webp'),
    sound: require('../sounds/words/hippo@opt.mp3'),
  },
  {
    name: 'i',
    word: 'Ink',
    gif: require('../images/spell-words/gifs/ink@opt.mp4'),
    image: require('../images/spell-words/images/ink@opt.webp'),
    preview: require('../images/spell-words/preview/i@opt.webp'),
    sound: require('../sounds/words/ink@opt.mp3'),
  },
  {
    name: 'j',
    word: 'Jug',
    gif: require('../images/spell-words/gifs/jug@opt.mp4'),
    image: require('../images/spell-words/images/jug@opt.png'),
    preview: require('../images/spell-words/preview/j@opt.webp'),
    sound: require('../sounds/words/jug@opt.mp3'),
  },
  {
    name: 'k',
    word: 'Kite',
    gif: require('../images/spell-words/gifs/kite@opt.mp4'),
    image: require('../images/spell-words/images/kite@opt.png'),
    preview: require('../images/spell-words/preview/k@opt.webp'),
    sound: require('../sounds/words/kite@opt.mp3'),
  },
  {
    name: 'l',
    word: 'Lock',
    gif: require('../images/spell-words/gifs/lock@opt.mp4'),
    image: require('../images/spell-words/images/lock@opt.webp'),
    preview: require('../images/spell-words/preview/l@opt.webp'),
    sound: require('../sounds/words/lock@opt.mp3'),
  },
  {
    name: 'm',
    word: 'Monkey',
    gif: require('../images/spell-words/gifs/monkey@opt.mp4'),
    image: require('../images/spell-words/images/monkey@opt.webp'),
    preview: require('../images/spell-words/preview/m@opt.webp'),
    sound: require('../sounds/words/monkey@opt.mp3'),
  },
  {
    name: 'n',
    word: 'Nut',
    gif: require('../images/spell-words/gifs/nut@opt.mp4'),
    image: require('../images/spell-words/images/nut@opt.webp'),
    preview: require('../images/spell-words/preview/n@opt.webp'),
    sound: require('../sounds/words/nut@opt.mp3'),
  },
  {
    name: 'o',
    word: 'Orange',
    gif: require('../images/spell-words/gifs/orange@opt.mp4'),
    image: require('../images/spell-words/images/orange@opt.webp'),
    preview: require('../images/spell-words/preview/o@opt.webp'),
    sound: require('../sounds/words/orange@opt.mp3'),
  },
  {
    name: 'p',
    word: 'Pen',
    gif: require('../images/spell-words/gifs/pen@opt.mp4'),
    image: require('../images/spell-words/images/pen@opt.png'),
    preview: require('../images/spell-words/preview/p@opt.webp'),
    sound: require('../sounds/words/pen@opt.mp3'),
  },
  {
    name: 'q',
    word: 'Queen',
    gif: require('../images/spell-words/gifs/queen@opt.mp4'),
    image: require('../images/spell-words/images/queen@opt.webp'),
    preview: require('../images/spell-words/preview/q@opt.webp'),
    sound: require('../sounds/words/queen@opt.mp3'),
  },
  {
    name: 'r',
    word: 'Rabbit',
    gif: require('../images/spell-words/gifs/rabbit@opt.mp4'),
    image: require('../images/spell-words/images/rabbit@opt.png'),
    preview: require('../images/spell-words/preview/r@opt.webp'),
    sound: require('../sounds/words/rabbit@opt.mp3'),
  },
  {
    name: 's',
    word: 'Sun',
    gif: require('../images/spell-words/gifs/sun@opt.mp4'),
    image: require('../images/spell-words/images/sun@opt.webp'),
    preview: require('../images/spell-words/preview/s@opt.webp'),
    sound: require('../sounds/words/sun@opt.mp3'),
  },
  {
    name: 't',
    word: 'Tiger',
    gif: require('../images/spell-words/gifs/tiger@opt.mp4'),
    image: require('../images/spell-words/images/tiger@opt.webp'),
    preview: require('../images/spell-words/preview/t@opt.webp'),
    sound: require('../sounds/words/tiger@opt.mp3'),
  },
  {
    name: 'u',
    word: 'Up',
    gif: require('../images/spell-words/gifs/up@opt.mp4'),
    image: require('../images/spell-words/images/up@opt.png'),
    preview: require('../images/spell-words/preview/u@opt.webp'),
    sound: require('../sounds/words/up@opt.mp3'),
  },
  {
    name: 'v',
    word: 'Van',
    gif: require('../images/spell-words/gifs/van@opt.mp4'),
    image: require('../images/spell-words/images/van@opt.webp'),
    preview: require('../images/spell-words/preview/v@opt.webp'),
    sound: require('../sounds/words/van@opt.mp3'),
  },
  {
    name: 'w',
    word: 'Watch',
    gif: require('../images/spell-words/gifs/watch@opt.mp4'),
    image: require('../images/spell-words/images/watch@opt.webp'),
    preview: require('../images/spell-words/preview/w@opt.webp'),
    sound: require('../sounds/words/watch@opt.mp3'),
  },
  {
    name: 'x',
    word: 'Fox',
    gif: require('../images/spell-words/gifs/fox@opt.mp4'),
    image: require('../images/spell-words/images/fox@opt.webp'),
    preview: require('../images/spell-words/preview/x@opt.webp'),
    sound: require('../sounds/words/fox@opt.mp3'),
  },
  {
    name: 'y',
    word: 'Yacht',
    gif: require('../images/spell-words/gifs/yacht@opt.mp4'),
    image: require('../images/spell-words/images/yacht@opt.png'),
    preview: require('../images/spell-words/preview/y@opt.webp'),
    sound: require('../sounds/words/yacht@opt.mp3'),
  },
  {
    name: 'z',
    word: 'Zipper',
    gif: require('../images/spell-words/gifs/zipper@opt.mp4'),
    image: require('../images/spell-words/images/zipper@opt.webp'),
    preview: require('../images/spell-words/preview/z@opt.webp'),
    sound: require('../sounds/words/zipper@opt.mp3'),
  },
];
