/** What the pets eat. Sizes are those of the plates in the kitchen. */
import { at, box, disc, inked, oval, path, round, stroke } from '../../../art/ink';
import { drawMotif } from '../../../art/motifs';
import { PALETTE, shade } from '../../../art/style';
import type { Picture } from '../picture';

/** A borrowed drawing fills a square: this turns and fits it into the food's own room. */
const putMotif = (name: string, width: number, height: number, size: number, rotate = 0, color?: string): string =>
  at(round((width - size) / 2), round((height - size) / 2), size / 100, drawMotif(name, { rotate, color }));

/**
 * Only what is passed in here gets the outline. Highlights and stripes are added after the call,
 * which keeps them free of ink and on top of the shape.
 */
const ink = (parts: string) => inked(parts, 2.6);

const bacon =
  ink(path('M5 16Q20 2 36 12T66 12T95 14L93 32Q78 44 62 33T34 33T7 34Z', '#E8625A')) +
  stroke('M8 22Q22 11 36 20T66 20T92 22', '#FFD9C4', 5) +
  stroke('M9 30Q22 24 36 29T64 29', '#FFB9A5', 2.5);

/**
 * The bone is placed before the flesh in the same string, so the flesh covers the end where they
 * meet.
 */
const chicken =
  ink(
    path('M62 22L84 14Q86 6 92 9Q96 13 92 18Q97 24 91 27Q85 28 84 23L66 34Z', '#FFF3DC') +
      path('M70 22C74 38 56 52 34 52C14 52 4 42 5 30C6 14 22 4 42 5C58 6 67 12 70 22Z', '#D98B4A'),
  ) + stroke('M16 26Q20 14 36 13', '#F2B77D', 5);

/**
 * The layers go from the outside in: dark rim, lighter flesh, bone, then marks in the rim's
 * colour. The bone has its own, thinner line of 2.2.
 */
const meat =
  ink(path('M8 36C4 16 20 4 40 5C62 6 76 18 73 38C70 58 54 66 36 65C18 64 10 52 8 36Z', '#F0716A')) +
  path('M16 36C14 22 24 13 40 14C56 15 66 24 64 38C62 51 50 57 36 56C24 55 18 47 16 36Z', '#FF9A90') +
  inked(disc(42, 34, 8, '#FFF3DC'), 2.2) +
  stroke('M24 40Q26 48 34 50M54 26Q58 30 57 36', '#F0716A', 3);

/**
 * The stalk comes first so that its lower end, at y = 16, is hidden behind the fruit, whose top is
 * at about 13.
 */
const plum =
  stroke('M30 16Q30 8 36 4', shade(PALETTE.brown, -0.2), 3.5, 1.5) +
  ink(path('M29 13C46 8 55 22 54 38C53 54 42 63 29 63C16 63 5 54 4 38C3 22 12 8 29 13Z', PALETTE.violet)) +
  stroke('M29 15Q23 36 30 60', shade(PALETTE.violet, -0.2), 2.6) +
  oval(15, 28, 4.5, 8, shade(PALETTE.violet, 0.5));

/**
 * The bowl is inked separately and later, since it has to hide the lower parts of the leaves: the
 * first one reaches down to y = 40, while the bowl's rim is at 34.
 */
const salad =
  ink(
    disc(22, 26, 14, '#7DCB5B') +
      disc(38, 18, 15, PALETTE.green) +
      disc(55, 26, 14, '#A6DB4E') +
      disc(30, 30, 8, PALETTE.red) +
      disc(52, 33, 7, PALETTE.red),
  ) +
  ink(path('M4 34H72Q72 64 38 64Q4 64 4 34Z', PALETTE.sky)) +
  stroke('M14 44Q18 54 30 57', shade(PALETTE.sky, 0.5), 4);

const sausage =
  ink(path('M6 18Q5 6 17 7Q44 20 71 7Q83 6 82 18Q74 46 44 46Q14 46 6 18Z', '#D9694F')) +
  stroke('M24 21L20 31M40 25L39 36M57 23L61 33', '#F2A184', 4) +
  box(4, 7, 3, 4, 1.5, shade('#D9694F', -0.3));

/**
 * The width and height are given twice for a borrowed motif, once for the frame and once for
 * centring, and must agree. A size above the height is allowed: the eggplant's 74 in a height of
 * 70 gives an offset of -2, so its square hangs over equally at top and bottom.
 */
const FOODS: [name: string, width: number, height: number, art: string][] = [
  ['apple', 55, 66, putMotif('apple', 55, 66, 56)],
  ['eggplant', 105, 70, putMotif('eggplant', 105, 70, 74, -45)],
  ['banana', 84, 66, putMotif('banana', 84, 66, 66)],
  ['bacon', 100, 44, bacon],
  ['bread', 88, 72, putMotif('bread', 88, 72, 72)],
  ['broccoli', 70, 64, putMotif('broccoli', 70, 64, 64)],
  ['carrot', 104, 60, putMotif('carrot', 104, 60, 74, 45)],
  ['cherry', 57, 64, putMotif('cherries', 57, 64, 57)],
  ['chicken', 98, 56, chicken],
  ['grapes', 98, 62, putMotif('grapes', 98, 62, 62, 0, PALETTE.violet)],
  ['meat', 78, 70, meat],
  ['mushroom', 64, 56, putMotif('mushroom', 64, 56, 56, 0, '#E0A877')],
  ['pear', 58, 70, putMotif('pear', 58, 70, 66)],
  ['plum', 58, 66, plum],
  ['salad', 76, 68, salad],
  ['sausage', 88, 52, sausage],
  ['cheese', 70, 64, putMotif('cheese', 70, 64, 64)],
  ['tomato', 64, 66, putMotif('tomato', 64, 66, 58)],
];

/**
 * The caller hands in its own function for making a Picture, so folder and format are decided
 * there and this module need not import the one that imports it. The order of FOODS is kept.
 */
export const drawFoods = (thing: (name: string, width: number, height: number, art: string) => Picture): Picture[] =>
  FOODS.map(([name, width, height, art]) => thing(`food-${name}`, width, height, art));
