import type { ImageRequireSource } from 'react-native';
import type { CountInOrderPageInput } from '#contract/pageMessages';
import LAYOUTS from './layouts.json';

export type SceneConfig = Omit<CountInOrderPageInput['data'], 'isIntro'>;

/** A picture at the screen's edge: pinned to a corner at its size, or to the upper edge over the whole width. */
export interface Decoration {
  source: ImageRequireSource;
  place: 'topRight' | 'bottomLeft' | 'bottomRight' | 'top';
  width: number;
  height: number;
}

interface Scenery {
  backgroundColor: string;
  backgroundImage: ImageRequireSource;
  images: readonly Decoration[];
}

export interface Scene extends Scenery {
  config: SceneConfig;
}

const SCENERIES: Record<SceneConfig['type'], Scenery> = {
  bee: {
    backgroundColor: '#C4EE92',
    backgroundImage: require('./images/bee/2@opt.png'),
    images: [
      { source: require('./images/bee/1@opt.png'), place: 'topRight', width: 308, height: 215 },
      { source: require('./images/bee/3@opt.png'), place: 'bottomLeft', width: 143, height: 70 },
    ],
  },
  rabbit: {
    backgroundColor: '#9FDB58',
    backgroundImage: require('./images/rabbit/1@opt.png'),
    images: [
      { source: require('./images/rabbit/2@opt.webp'), place: 'top', width: 640, height: 166 },
      { source: require('./images/rabbit/3@opt.png'), place: 'bottomLeft', width: 180, height: 80 },
      { source: require('./images/rabbit/4@opt.png'), place: 'bottomRight', width: 178, height: 90 },
    ],
  },
  frog: {
    backgroundColor: '#3AECF7',
    backgroundImage: require('./images/frog/1@opt.png'),
    images: [{ source: require('./images/frog/2@opt.png'), place: 'top', width: 640, height: 103 }],
  },
  squirrel: {
    backgroundColor: '#C4EE92',
    backgroundImage: require('./images/squirrel/1@opt.png'),
    images: [
      { source: require('./images/squirrel/2@opt.png'), place: 'bottomLeft', width: 184, height: 70 },
      { source: require('./images/squirrel/3@opt.png'), place: 'top', width: 640, height: 74 },
    ],
  },
};

const KINDS = Object.keys(SCENERIES) as SceneConfig['type'][];

/** For each number the scenes in which a child counts up to it. The four sceneries take turns. */
export const COUNT_IN_ORDER_SCENES: Readonly<Record<number, readonly Scene[]>> = Object.fromEntries(
  Object.entries(LAYOUTS).map(([number, layouts]) => [
    number,
    layouts.map(({ offset: [top, left, right, bottom], targets }, i): Scene => {
      const type = KINDS[i % KINDS.length];
      const sequence = targets.map(([target, x, y]) => ({ number: target, x, y }));
      return { ...SCENERIES[type], config: { type, offset: { top, left, right, bottom }, sequence } };
    }),
  ]),
);

export const FIRST_NUMBER = 3;
export const LAST_NUMBER = 10;

export interface Progress {
  number: number;
  /** Place among the number's scenes. */
  index: number;
}

/** After a number's last scene the next number begins; the last one begins anew. */
export function getNextScene({ number, index }: Progress): Progress {
  if (index + 1 < COUNT_IN_ORDER_SCENES[number].length) return { number, index: index + 1 };
  return { number: Math.min(number + 1, LAST_NUMBER), index: 0 };
}
