import { LogicThreeBgService } from '#/core/training/trackBackgrounds';
import { ItemType, type TrackItem } from '../../../logic/trackItems';

export enum BgType {
  Forest,
  Moon,
  Ocean,
}
export const BgCount = 3;

type Pictures = readonly [one: number, two: number, three: number];

interface World {
  color: string;
  /** Pictures for stretches of one, two and three cards. */
  top: Pictures;
  bottom: Pictures;
}

export const WORLDS: Readonly<Record<BgType, World>> = {
  [BgType.Forest]: {
    color: '#7FD262',
    top: [
      require('./assets/foreset-top-1@opt.webp'),
      require('./assets/forest-top-2@opt.webp'),
      require('./assets/forest-top-3@opt.webp'),
    ],
    bottom: [
      require('./assets/forest-bottom-1@opt.png'),
      require('./assets/forest-bottom-2@opt.png'),
      require('./assets/forest-bottom-3@opt.png'),
    ],
  },
  [BgType.Moon]: {
    color: '#A0A8F3',
    top: [
      require('./assets/moon-top-1@opt.webp'),
      require('./assets/moon-top-2@opt.webp'),
      require('./assets/moon-top-3@opt.webp'),
    ],
    bottom: [
      require('./assets/moon-bottom-1@opt.png'),
      require('./assets/moon-bottom-2@opt.png'),
      require('./assets/moon-bottom-3@opt.png'),
    ],
  },
  [BgType.Ocean]: {
    color: '#39B2DA',
    top: [
      require('./assets/ocean-top-1@opt.webp'),
      require('./assets/ocean-top-2@opt.webp'),
      require('./assets/ocean-top-3@opt.webp'),
    ],
    bottom: [
      require('./assets/ocean-bottom-1@opt.png'),
      require('./assets/ocean-bottom-2@opt.png'),
      require('./assets/ocean-bottom-3@opt.png'),
    ],
  },
};

/** Pictures of the way from each world into the next one. */
export const TRANSITIONS: Readonly<Record<BgType, { top: number; bottom: number }>> = {
  [BgType.Forest]: {
    top: require('./assets/forest-moon-top@opt.webp'),
    bottom: require('./assets/forest-moon-bottom@opt.png'),
  },
  [BgType.Moon]: {
    top: require('./assets/moon-ocean-top@opt.webp'),
    bottom: require('./assets/moon-ocean-bottom@opt.png'),
  },
  [BgType.Ocean]: {
    top: require('./assets/ocean-forest-top@opt.webp'),
    bottom: require('./assets/ocean-forest-bottom@opt.png'),
  },
};

/** A stretch of one world under one to three cards; without cards the way into the next world. */
export interface LandPiece {
  world: BgType;
  cards: 0 | 1 | 2 | 3;
}

const LONGEST = 3;

/**
 * The land under the track: each exercise lies in a world of its own, and behind the last one the next world begins.
 */
export function layOutWorlds(items: readonly TrackItem[], first: BgType): LandPiece[] {
  if (items.length === 0) return [1, 2].map(() => ({ world: first, cards: LONGEST }));
  const pieces: LandPiece[] = [];
  let world = first;
  let cards = 0;
  const endStretch = () => {
    if (cards > 0) pieces.push({ world, cards: cards as LandPiece['cards'] });
    cards = 0;
  };
  const leaveWorld = () => {
    endStretch();
    pieces.push({ world, cards: 0 });
    world = (world + 1) % BgCount;
  };
  for (const { type } of items) {
    if (type === ItemType.Separator) {
      leaveWorld();
    } else {
      cards += 1;
      if (cards === LONGEST) endStretch();
    }
  }
  leaveWorld();
  return [...pieces, { world, cards: 2 }];
}

export const getFirstWorld = (tl: number, complexity: number): BgType =>
  LogicThreeBgService.getInitialBg(tl, complexity);
