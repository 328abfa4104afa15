/**
 * Sizes and places of everything in the wardrobe, in units of the layout. `tools/art` draws the pictures in these
 * sizes.
 */
export type Measure = readonly [width: number, height: number, place?: number];

/** The place is the way up from the bottom of the head's box. */
export const HATS: readonly Measure[] = [
  [142, 92, 60],
  [168, 163, 60],
  [168, 128, 60],
  [196, 100, 60],
  [196, 134, 60],
  [195, 104, 60],
  [204, 106, 60],
  [168, 222, -24],
  [212, 157, 60],
  [166, 190, 0],
  [178, 154, 60],
  [278, 125, 60],
  [166, 168, 60],
  [160, 164, 60],
  [164, 154, 60],
  [118, 144, 28],
  [156, 166, -8],
  [186, 168, 36],
  [169, 132, 44],
  [218, 82, 122],
  [146, 158, -5],
  [120, 106, -6],
  [200, 200, -2],
  [150, 126, -6],
  [128, 86, 60],
  [122, 134, 44],
  [130, 122, 60],
  [182, 106, 64],
  [176, 94, 70],
  [242, 133, 72],
  [156, 104, 44],
  [138, 164, -4],
  [138, 93, 90],
];

/** The only hat that sits behind the forehead's hair. */
export const HAT_OVER_HAIR = 33;

/** The place is the way down from the top of the face. */
export const GLASSES: readonly Measure[] = [
  [118, 46, 0],
  [120, 50, -4],
  [114, 46, 2],
  [108, 48, -4],
  [108, 36, 8],
  [100, 34, 6],
  [116, 44, 10],
  [132, 58, 0],
  [114, 36, 5],
  [100, 32, 10],
  [120, 50, 0],
  [120, 50, 0],
];

/** Shoes have no `place`, as they stand on the ground with the foot. */
export const SHOES: readonly Measure[] = [
  [44, 30],
  [44, 32],
  [48, 38],
  [44, 28],
  [46, 20],
  [46, 22],
  [46, 30],
  [48, 42],
  [44, 28],
  [48, 32],
  [48, 22],
  [48, 22],
  [48, 48],
  [48, 50],
  [48, 50],
  [50, 26],
  [46, 26],
  [46, 26],
  [40, 24],
  [46, 42],
  [46, 26],
  [48, 32],
  [46, 24],
  [52, 26],
  [52, 36],
  [40, 34],
  [40, 24],
  [44, 24],
  [44, 24],
  [46, 24],
  [50, 26],
  [48, 22],
  [40, 24],
  [40, 24],
  [48, 22],
  [40, 24],
  [40, 24],
  [40, 24],
  [86, 34],
  [68, 26],
  [44, 28],
  [96, 42],
  [46, 24],
  [48, 26],
  [46, 42],
  [46, 42],
  [46, 42],
  [46, 42],
  [46, 43],
  [46, 43],
  [46, 24],
];

const PANTS_COUNT = 39;

/** Trousers have no `place`, as they hang from the top of the legs. */
export const PANTS: readonly Measure[] = Array.from({ length: PANTS_COUNT }, (_, index): Measure => {
  const id = index + 1;
  if (id === 1) return [70, 50];
  if (id === 18) return [84, 34];
  return id >= 31 && id <= 38 ? [56, 50] : [62, 50];
});

/** The place is the way down from the top of the body. */
export const SCARVES: readonly Measure[] = Array.from({ length: 5 }, (): Measure => [116, 142, -60]);
export const BAGS: readonly Measure[] = [
  [96, 86, -18],
  [90, 86, -18],
  [93, 86, -18],
  [129, 97, -18],
  [94, 87, -18],
];

/** The place is the way up from the bottom of the head's box. */
export const BEARDS: readonly Measure[] = [
  [60, 50, -22],
  [26, 34, -26],
  [44, 64, -36],
  [98, 91, -62],
  [54, 22, 6],
  [53, 50, -22],
  [136, 28, 2],
  [134, 134, -88],
  [130, 150, -94],
];

/** The first seven are tiles. */
export const BACKGROUNDS: readonly Measure[] = [
  [24, 72],
  [38, 38],
  [40, 40],
  [92, 92],
  [42, 42],
  [92, 92],
  [42, 96],
  [256, 170],
  [512, 342],
  [512, 342],
  [512, 342],
  [607, 342],
  [256, 213],
  [382, 342],
  [430, 342],
  [435, 342],
  [687, 342],
  [1140, 342],
  [491, 342],
  [512, 342],
  [709, 342],
  [512, 342],
  [512, 342],
  [785, 342],
  [549, 342],
  [593, 342],
  [512, 342],
];
/** The colours behind the first seven backgrounds, whose tiles move. */
export const TILE_GROUNDS = ['#ECE6FE', '#A7E18B', '#E6F5F9', '#FFE9E1', '#FFE9E1', '#FEFAF7', '#F2D1F2'];

const TOP: Measure = [98, 88, -7];
const LONG: Measure = [132, 120, -7];
const CAPE: Measure = [168, 136, 120];

/** The places are the way down from the top of the body, and for what hangs behind it from the top of the head. */
export const JACKETS: readonly { body: Measure; back?: Measure }[] = [
  { body: TOP },
  { body: TOP },
  { body: LONG },
  { body: TOP },
  { body: TOP, back: CAPE },
  { body: LONG },
  { body: TOP },
  { body: LONG },
  { body: TOP, back: [112, 122, 107] },
  { body: LONG, back: [204, 148, 92] },
  { body: TOP, back: [220, 84, 158] },
  { body: TOP },
  { body: TOP },
  { body: TOP },
  { body: LONG, back: CAPE },
  { body: LONG },
  { body: TOP, back: [180, 118, 97] },
  { body: TOP },
  { body: TOP },
  { body: LONG },
];
