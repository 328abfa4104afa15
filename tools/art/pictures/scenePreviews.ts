/** Cards of the hand-built puzzles on the track: the puzzle itself, small. */
import { at } from '../../../art/ink';
import { shade } from '../../../art/style';
import type { Picture } from '../picture';
import { scenes } from './scenes';

/** Every card of the track has a picture of this size, in such a frame. */
const [WIDTH, HEIGHT] = [192, 126];
/**
 * The frame's line is 5 wide and reaches 2.5 outside its rectangle, so a margin of 3 keeps it from
 * being cut.
 */
const FRAME = 3;
/** The size for which the tables below are written. */
const TABLE = { width: 216, height: 192 };
/**
 * Only the height decides: (126 - 18) / 192 = 0.5625. The table is then 121.5 by 108, which leaves
 * 35.25 at each side and 9 above and below.
 */
const SCALE = (HEIGHT - 6 * FRAME) / TABLE.height;

type Piece = [name: string, x: number, y: number, width: number];

/** The pieces on each card and their places, with widths in units of the card. */
const CARDS: Record<number, { ground: string; pieces: Piece[] }> = {
  79758: {
    ground: '#DCF6F6',
    pieces: [
      ['image-79758', 16, 10, 190],
      ['variant-10214', 20, 124, 52],
      ['variant-10215', 82, 124, 52],
      ['variant-10216', 144, 124, 52],
    ],
  },
  80054: {
    ground: '#371A67',
    pieces: [
      ['image-80054', 10, 10, 196],
      ['variant-10927', 20, 126, 52],
      ['variant-10928', 82, 126, 52],
      ['variant-10929', 144, 126, 52],
    ],
  },
  79940: {
    ground: '#6A74CD',
    pieces: [
      ['image-79940', 16, 10, 184],
      ['variant-10684', 12, 132, 44],
      ['variant-10685', 62, 132, 44],
      ['variant-10686', 112, 132, 44],
      ['variant-10687', 162, 132, 44],
    ],
  },
  80506: { ground: '#FDD592', pieces: [['image-80506', 8, 40, 200]] },
  75931: {
    ground: '#E2D8C7',
    pieces: [
      ['variant-7019', 20, 28, 176],
      ['shelf-75931', 8, 52, 200],
      ['variant-7020', 20, 88, 176],
      ['variant-7021', 28, 134, 160],
      ['shelf-75931', 8, 155, 200],
    ],
  },
  77861: {
    ground: '#7856DA',
    pieces: [
      ['variant-6589', 30, 24, 160],
      ['shelf-77861', 8, 72, 200],
      ['variant-6590', 20, 108, 176],
      ['shelf-77861', 8, 160, 200],
    ],
  },
  79475: {
    ground: '#FFF0A0',
    pieces: [
      ['variant-9553', 14, 14, 92],
      ['variant-9554', 112, 14, 92],
      ['variant-9555', 14, 100, 92],
      ['variant-9556', 112, 100, 92],
    ],
  },
  76517: {
    ground: '#C9EB9F',
    pieces: [
      ['variant-2977', 14, 14, 92],
      ['variant-2978', 112, 14, 92],
      ['variant-2979', 14, 100, 92],
      ['variant-11730', 112, 100, 92],
    ],
  },
  80322: {
    ground: '#EAF6FB',
    pieces: [
      ['image-80322-4', 12, 24, 62],
      ['image-80322-5', 78, 24, 62],
      ['zone-80322', 144, 24, 62],
      ['variant-80322-2', 26, 116, 50],
      ['variant-80322-3', 84, 116, 50],
      ['variant-80322-4', 142, 116, 50],
    ],
  },
  72721: {
    ground: '#BFECCC',
    pieces: [
      ['image-72721', 4, 34, 164],
      ['zone-72721', 166, 38, 46],
      ['variant-72721-1', 40, 108, 62],
      ['variant-72721-2', 114, 108, 62],
    ],
  },
  77071: {
    ground: '#3A6F95',
    pieces: [
      ['zone-bg-77071', 30, 12, 156],
      ['variant-77071-1', 24, 142, 44],
      ['variant-77071-2', 86, 142, 44],
      ['variant-77071-3', 148, 142, 44],
    ],
  },
  80819: {
    ground: '#FFEDBF',
    pieces: [
      ['image-80819', 8, 22, 200],
      ['variant-80819-4', 18, 104, 56],
      ['variant-80819-5', 80, 104, 56],
      ['variant-80819-3', 142, 104, 56],
    ],
  },
  88311: {
    ground: '#80D2E0',
    pieces: [
      ['zone-79795-2', 12, 20, 60],
      ['zone-79795-3', 78, 20, 60],
      ['zone-79795-4', 144, 20, 60],
      ['variant-79795-3', 12, 108, 60],
      ['variant-79795-4', 78, 108, 60],
      ['variant-79795-2', 144, 108, 60],
    ],
  },
  80159: {
    ground: '#B5FBFF',
    pieces: [
      ['image-80159-1', 12, 14, 92],
      ['image-80159-2', 112, 14, 92],
      ['variant-80159-1', 42, 118, 58],
      ['variant-80159-2', 116, 118, 58],
    ],
  },
  79383: {
    ground: '#C9F4F9',
    pieces: [
      ['image-79383-1', 34, 10, 148],
      ['image-79383-2', 34, 104, 130],
    ],
  },
  80007: {
    ground: '#4A228B',
    pieces: [
      ['image-80007-1', 12, 18, 92],
      ['image-80007-2', 112, 18, 92],
      ['variant-80007-1', 84, 122, 48],
    ],
  },
  79232: {
    ground: '#35B075',
    pieces: [
      ['image-79232-1', 8, 14, 100],
      ['image-79232-3', 108, 14, 100],
      ['variant-79232-2', 40, 122, 42],
      ['variant-79232-3', 104, 116, 44],
    ],
  },
  79959: {
    ground: '#FF9D66',
    pieces: [
      ['image-79959', 18, 16, 118],
      ['variant-79959-4', 150, 52, 46],
    ],
  },
};

/**
 * The slash and the `@` make the whole name match, so `variant-7019` can't find a file whose name
 * merely begins with it. A name that is missing stops the module from loading, so renaming a
 * scene's picture means changing `CARDS` as well.
 */
const find = (name: string): Picture => {
  const picture = scenes.find(({ file }) => file.includes(`/${name}@`));
  if (!picture) throw new Error(`No scene has a picture "${name}"`);
  return picture;
};

/**
 * Both streets on card 79383 define a clip called `card`; they become `p0card` and `p1card`. The
 * index is used rather than the name, since one shelf may stand on a card twice. Only `id="` and
 * `url(#` are rewritten, so art that refers to an id in another way would lose it.
 */
function drawPiece([name, x, y, width]: Piece, place: number): string {
  const picture = find(name);
  // Ids must differ between the pieces, as they are in one document.
  const art = picture.art.replace(/(id="|url\(#)/g, `$1p${place}`);
  // For example, `image-79758` is 300 by 170 and is asked to be 190 wide, so it shrinks by 0.633
  // to a height of about 108. From 10 it ends near 118, above the row of pieces at 124.
  return at(x, y, width / picture.width, art);
}

/**
 * Pieces are drawn in the order of the table, so a later one covers an earlier one. The factor and
 * both offsets apply to the whole group, which keeps the table's coordinates free of the frame.
 */
export const scenePreviews: Picture[] = Object.entries(CARDS).map(([id, { ground, pieces }]) => ({
  file: `server/media/files/scenes/${id}.svg`,
  width: WIDTH,
  height: HEIGHT,
  art:
    `<rect x="${FRAME}" y="${FRAME}" width="${WIDTH - 2 * FRAME}" height="${HEIGHT - 2 * FRAME}" rx="20" ` +
    `fill="${ground}" stroke="${shade(ground, -0.18)}" stroke-width="5"/>` +
    at((WIDTH - TABLE.width * SCALE) / 2, (HEIGHT - TABLE.height * SCALE) / 2, SCALE, pieces.map(drawPiece).join('')),
}));
