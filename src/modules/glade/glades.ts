import { AssetPacksIds, AssetsService, inFolder, type OpenSource } from '#/shared/AssetsService';
import type { TextKey } from '#/translations/Translations';
import type { GladeWord } from './gladeWords';

/** A place to furnish. Sizes and places in it are in units of its own: it is always as high as the screen. */
export interface Glade {
  id: number;
  name: TextKey;
  width: number;
  height: number;
  preview: OpenSource;
  /** Pictures that show the whole place when they stand side by side. */
  backgrounds: readonly OpenSource[];
  music: OpenSource;
}

export const GLADES: readonly Glade[] = [
  {
    id: 1,
    name: 'glade:glade.forest',
    width: 2800,
    height: 360,
    preview: require('./assets/images/glade-1/preview@opt.png'),
    backgrounds: [require('./assets/images/glade-1/bg-1@opt.webp'), require('./assets/images/glade-1/bg-2@opt.webp')],
    music: require('./assets/sounds/glade-1/background@opt.mp3'),
  },
  {
    id: 2,
    name: 'glade:glade.stage',
    width: 2800,
    height: 360,
    preview: require('./assets/images/glade-2/preview@opt.png'),
    backgrounds: [require('./assets/images/glade-2/bg-1@opt.webp'), require('./assets/images/glade-2/bg-2@opt.webp')],
    music: require('./assets/sounds/glade-2/background@opt.mp3'),
  },
];

/** A toy that can be put into its glade any number of times. */
export interface GladeItem {
  id: number;
  gladeId: number;
  name: GladeWord;
  width: number;
  height: number;
  image: OpenSource;
  /** It moves a little now and then, as if it breathed. */
  breathes: boolean;
}

type Row = [id: number, name: GladeWord, width: number, height: number, image: OpenSource, look?: 'breathes'];

const toItems = (gladeId: number, rows: Row[]): GladeItem[] =>
  rows.map(([id, name, width, height, image, look]) => ({
    ...{ id, gladeId, name, width, height, image },
    breathes: look === 'breathes',
  }));

/** Devices keep the ids of what children have placed: an id never passes to another toy. */
export const GLADE_ITEMS: readonly GladeItem[] = [
  ...toItems(1, [
    [1, 'cub', 82, 104, require('./assets/images/items/cub@opt.png'), 'breathes'],
    [2, 'tree', 126, 150, require('./assets/images/items/tree@opt.png')],
    [3, 'deer', 104, 104, require('./assets/images/items/deer@opt.png'), 'breathes'],
    [4, 'mushroom', 46, 46, require('./assets/images/items/mushroom@opt.png')],
    [5, 'hedgehog', 56, 45, require('./assets/images/items/hedgehog@opt.png'), 'breathes'],
    [6, 'house', 140, 140, require('./assets/images/items/house@opt.png')],
    [7, 'rabbit', 58, 58, require('./assets/images/items/rabbit@opt.png'), 'breathes'],
    [8, 'flower', 51, 64, require('./assets/images/items/flower@opt.png')],
    [9, 'squirrel', 60, 60, require('./assets/images/items/squirrel@opt.png'), 'breathes'],
    [10, 'fir', 117, 150, require('./assets/images/items/fir@opt.png')],
    [11, 'butterfly', 40, 40, require('./assets/images/items/butterfly@opt.png'), 'breathes'],
    [12, 'tent', 104, 92, require('./assets/images/items/tent@opt.png')],
    [13, 'fire', 48, 62, require('./assets/images/items/fire@opt.png'), 'breathes'],
    [14, 'owl', 46, 56, require('./assets/images/items/owl@opt.png'), 'breathes'],
    [15, 'tulip', 35, 52, require('./assets/images/items/tulip@opt.png')],
    [16, 'snail', 42, 42, require('./assets/images/items/snail@opt.png'), 'breathes'],
    [17, 'bee', 34, 34, require('./assets/images/items/bee@opt.png'), 'breathes'],
    [18, 'ladybird', 32, 32, require('./assets/images/items/ladybird@opt.png'), 'breathes'],
  ]),
  ...toItems(2, [
    [1, 'child', 70, 98, require('./assets/images/items/child-1@opt.png'), 'breathes'],
    [2, 'slide', 136, 136, require('./assets/images/items/slide@opt.png')],
    [3, 'child', 70, 98, require('./assets/images/items/child-2@opt.png'), 'breathes'],
    [4, 'ball', 34, 34, require('./assets/images/items/football@opt.png')],
    [5, 'swing', 176, 158, require('./assets/images/items/swing@opt.png')],
    [6, 'dog', 62, 62, require('./assets/images/items/dog@opt.png'), 'breathes'],
    [7, 'castle', 140, 140, require('./assets/images/items/castle@opt.png')],
    [8, 'bicycle', 74, 58, require('./assets/images/items/bicycle@opt.png')],
    [9, 'child', 70, 98, require('./assets/images/items/child-3@opt.png'), 'breathes'],
    [10, 'seesaw', 190, 94, require('./assets/images/items/seesaw@opt.png')],
    [11, 'kite', 62, 62, require('./assets/images/items/kite@opt.png')],
    [12, 'child', 70, 98, require('./assets/images/items/child-4@opt.png'), 'breathes'],
    [13, 'train', 112, 112, require('./assets/images/items/train@opt.png')],
    [14, 'cat', 56, 56, require('./assets/images/items/cat@opt.png'), 'breathes'],
    [15, 'balloon', 47, 62, require('./assets/images/items/balloon@opt.png'), 'breathes'],
    [16, 'scooter', 66, 66, require('./assets/images/items/scooter@opt.png')],
    [17, 'teddy', 52, 52, require('./assets/images/items/teddy@opt.png')],
    [18, 'bucket', 34, 34, require('./assets/images/items/bucket@opt.png')],
    [19, 'iceCream', 33, 44, require('./assets/images/items/iceCream@opt.png')],
    [20, 'present', 44, 44, require('./assets/images/items/present@opt.png')],
  ]),
];

export const PICTURES = {
  bg: require('./assets/images/bg@opt.webp'),
  collector: require('./assets/images/collector@opt.png'),
  'collector-cap': require('./assets/images/collector-cap@opt.png'),
  'arrow-bg': require('./assets/images/arrow-bg@opt.png'),
  arrow: require('./assets/images/arrow@opt.png'),
  revert: require('./assets/images/revert@opt.png'),
  clean: require('./assets/images/clean@opt.png'),
  'cloud-1': require('./assets/images/cloud-1@opt.png'),
  'cloud-2': require('./assets/images/cloud-2@opt.png'),
  'cloud-3': require('./assets/images/cloud-3@opt.png'),
  'cloud-4': require('./assets/images/cloud-4@opt.png'),
};

AssetsService.registerPack(
  AssetPacksIds.Glade,
  inFolder('list', [PICTURES.bg, ...GLADES.map(({ preview }) => preview)]),
  inFolder('places', [
    ...GLADES.flatMap(({ backgrounds }) => backgrounds),
    ...Object.values(PICTURES),
    ...GLADE_ITEMS.map(({ image }) => image),
    ...GLADES.map(({ music }) => music),
  ]),
);
