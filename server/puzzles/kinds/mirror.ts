import { BoardBuilder } from '../BoardBuilder';
import { climb, type Turn } from '../climb';
import { COLOR_NAMES, COLORS, type Color, gap, INK, markBox, PALETTE, panel, put, thing, toSvg } from '../draw';
import { DISTINCT, NAMED_SIDED, SIDED_ANIMALS } from '../things';

const drawMirror = (x: number, top: number, bottom: number) =>
  `<path d="M${x} ${top}V${bottom}" stroke="${PALETTE.sky}" stroke-width="14" stroke-linecap="round"/>` +
  `<path d="M${x - 3} ${top + 6}V${bottom - 40}" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round"/>`;

interface Thing {
  name: string;
  flip: boolean;
}

/** Things on the left of a mirror; some of their twins on the right have to be put in place. */
const placeTwins =
  (rows: 2 | 3, isSided = false): Turn =>
  random => {
    const [half, holes] = [2, rows];
    const names = random.sample<string>(isSided ? NAMED_SIDED : DISTINCT, rows * half);
    const cell = rows === 2 && !isSided ? 176 : 146;
    const board = new BoardBuilder(1000, 470);
    const [left, top] = [20, (470 - rows * cell) / 2];
    const middle = left + half * cell + 14;
    const x = (column: number) => left + (column + 0.5) * cell + (column >= half ? 28 : 0);
    const y = (row: number) => top + (row + 0.5) * cell;
    const cells = names.map((name, at) => ({ name, row: Math.floor(at / half), column: at % half }));
    const open = random.sample(cells, holes);
    const twin = (name: string): Thing => ({ name, flip: true });
    const draw = (one: Thing, centerX: number, centerY: number) =>
      panel(centerX - cell / 2 + 5, centerY - cell / 2 + 5, cell - 10, cell - 10, { radius: 24, lineWidth: 5 }) +
      put(one.name, centerX, centerY, cell * 0.74, { flip: one.flip });

    const scene = cells.flatMap(one => [
      draw({ name: one.name, flip: false }, x(one.column), y(one.row)),
      open.includes(one) ? '' : draw(twin(one.name), x(2 * half - 1 - one.column), y(one.row)),
    ]);
    board.scenery(toSvg(1000, 470, scene.join('') + drawMirror(middle, top, top + rows * cell)));
    const zones: Record<string, string[]> = {};
    open.forEach((one, at) => {
      board.hole(`zone${at}`, x(2 * half - 1 - one.column), y(one.row), cell - 10);
      zones[`zone${at}`] = [`${one.name}true`];
    });
    const right = open.map(one => twin(one.name));
    // Animals that look the wrong way.
    const wrong = isSided ? open.map(one => ({ name: one.name, flip: false })) : [];
    const pieces = random.shuffle([...right, ...wrong]);
    const columns = isSided ? 2 : 1;
    const lines = Math.ceil(pieces.length / columns);
    pieces.forEach((one, at) => {
      const centerX = 840 + ((at % columns) - (columns - 1) / 2) * 150;
      const centerY = 235 + (Math.floor(at / columns) - (lines - 1) / 2) * 150;
      board.piece(`piece${at}`, centerX, centerY, 126, one.name, thing(one.name, { flip: one.flip }));
    });
    return {
      question: isSided ? 'mirrorFacing' : 'mirrorPieces',
      answer: {
        form: 'board',
        board: board.build(),
        solution: {
          zones,
          pieces: Object.fromEntries(pieces.map((one, at) => [`piece${at}`, `${one.name}${one.flip}`])),
        },
      },
    };
  };

interface Animal extends Thing {
  /** Higher up than the other: in the mirror, too. */
  isHigh: boolean;
  isOnRight: boolean;
}

const PAIR = 170;

/** The second one stands in front of the first: in the mirror, too. */
const drawPair = (pair: Animal[], x: number, y: number, scale = 1) =>
  pair
    .map(({ name, flip, isHigh, isOnRight }) => {
      const [left, top] = [isOnRight ? 121 : 49, isHigh ? 49 : 121];
      return put(name, x + left * scale, y + top * scale, 98 * scale, { flip });
    })
    .join('');

/** Two animals in front of the mirror: their places and where they look change in it. */
const mirrorPair =
  (isSubtle: boolean): Turn =>
  random => {
    const isHigh = random.chance(0.5);
    const pair = random
      .sample(SIDED_ANIMALS, 2)
      .map(
        (name, at): Animal => ({ name, flip: random.chance(0.5), isHigh: (at === 0) === isHigh, isOnRight: at === 1 }),
      );
    /** Whether the two change places, and whether each of them turns round. */
    const change = (places: boolean, ...turns: boolean[]) =>
      pair.map((one, at) => ({ ...one, isOnRight: one.isOnRight !== places, flip: one.flip !== turns[at] }));
    const right = change(true, true, true);
    // At first the places or both faces are wrong, later a single face.
    const wrong = isSubtle
      ? [change(true, true, false), change(true, false, true), change(true, false, false)]
      : [change(false, true, true), change(true, false, false), pair];
    const draw = (isSolved: boolean) => {
      const end = isSolved ? drawPair(right, 252, 12, 1.2) : gap(354, 114, 170);
      return toSvg(468, 228, drawPair(pair, 12, 12, 1.2) + drawMirror(234, 8, 220) + end);
    };
    const cards = [right, ...wrong].map(one => ({
      picture: toSvg(PAIR, PAIR, drawPair(one, 0, 0)),
      isRight: one === right,
    }));
    return {
      question: 'mirrorPicture',
      scene: draw(false),
      solved: draw(true),
      answer: { form: 'choice', cards: random.shuffle(cards) },
    };
  };

/** Colours of a square of tiles, row by row. */
type Mosaic = (Color | 'white')[][];

const mirrorSide = (mosaic: Mosaic): Mosaic => mosaic.map(row => row.toReversed());
const mirrorDown = (mosaic: Mosaic): Mosaic => mosaic.toReversed();

function drawMosaic(mosaic: Mosaic, x: number, y: number, size: number): string {
  const tile = size / mosaic.length;
  const tiles = mosaic.flatMap((colors, row) =>
    colors.map((color, column) => {
      const [left, top, side] = [x + column * tile + 1.5, y + row * tile + 1.5, tile - 3];
      const fill = color === 'white' ? '#FFFFFF' : COLORS[color];
      const mark = color === 'white' ? '' : markBox(color, left + 3, top + 3, side - 6, side - 6, tile / 3);
      return `<rect x="${left}" y="${top}" width="${side}" height="${side}" rx="${tile * 0.16}" fill="${fill}"/>${mark}`;
    }),
  );
  return `<rect x="${x - 5}" y="${y - 5}" width="${size + 10}" height="${size + 10}" rx="14" fill="${INK}"/>${tiles.join('')}`;
}

interface MosaicPlan {
  size: 3 | 4;
  colors: 1 | 2;
  /** Mirrored to the side and then downwards. */
  isTwice?: boolean;
  /** Two of the cards are wrong in one tile only. */
  isSubtle?: boolean;
}

const mirrorMosaic =
  ({ size, colors: count, isTwice = false, isSubtle = false }: MosaicPlan): Turn =>
  random => {
    const sample = random.sample(COLOR_NAMES, count);
    // Tiles are too small for stripes alone to tell red from green.
    const colors: Mosaic[number] = [
      ...sample.map(one => (one === 'red' && sample.includes('green') ? 'blue' : one)),
      'white',
    ];
    for (;;) {
      const mosaic: Mosaic = Array.from({ length: size }, () =>
        Array.from({ length: size }, () => random.pick(colors)),
      );
      const right = isTwice ? mirrorDown(mirrorSide(mosaic)) : mirrorSide(mosaic);
      const changed = right.map(row => [...row]);
      const [row, column] = [random.int(0, size - 1), random.int(0, size - 1)];
      changed[row][column] = random.pick(colors.filter(color => color !== right[row][column]));
      // The cards are mirror pictures of each other, in pairs, so that none is more similar to the rest than another.
      const options = isSubtle
        ? [right, changed, mirrorDown(right), mirrorDown(changed)]
        : [right, mosaic, mirrorDown(right), mirrorDown(mosaic)];
      // A mosaic that is like its own mirror picture has two right answers.
      if (new Set([...options, mosaic].map(String)).size < (isSubtle ? 5 : 4)) continue;

      const draw = (isSolved: boolean) => {
        const end = isTwice ? [300, 250] : [300, 20];
        const answer = isSolved ? drawMosaic(right, end[0], end[1], 190) : gap(end[0] + 95, end[1] + 95, 196);
        const mirrors =
          drawMirror(255, 4, isTwice ? 456 : 226) +
          (isTwice ? `<path d="M24 230H490" stroke="${PALETTE.sky}" stroke-width="14" stroke-linecap="round"/>` : '');
        return toSvg(510, isTwice ? 460 : 230, drawMosaic(mosaic, 20, 20, 190) + mirrors + answer);
      };
      const cards = options.map(one => ({
        picture: toSvg(200, 200, drawMosaic(one, 8, 8, 184)),
        isRight: one === right,
      }));
      return {
        question: isTwice ? 'mirrorTwice' : 'mirrorPicture',
        scene: draw(false),
        solved: draw(true),
        answer: { form: 'choice', cards: random.shuffle(cards) },
      };
    }
  };

export const mirror = climb({
  4: [
    [0, placeTwins(2)],
    [2, placeTwins(3)],
    [4, placeTwins(2, true)],
    [6, mirrorPair(false)],
    [9, mirrorMosaic({ size: 3, colors: 1 })],
  ],
  6: [
    [0, placeTwins(3)],
    [1, placeTwins(3, true)],
    [2, mirrorPair(false)],
    [4, mirrorMosaic({ size: 3, colors: 1 })],
    [6, mirrorPair(true)],
    [8, mirrorMosaic({ size: 3, colors: 2 })],
  ],
  7: [
    [0, mirrorPair(false)],
    [0, placeTwins(3, true)],
    [1, mirrorMosaic({ size: 3, colors: 1 })],
    [3, mirrorPair(true)],
    [4, mirrorMosaic({ size: 3, colors: 2 })],
    [6, mirrorMosaic({ size: 3, colors: 2, isSubtle: true })],
    [9, mirrorMosaic({ size: 3, colors: 2, isTwice: true })],
  ],
  9: [
    [0, mirrorMosaic({ size: 3, colors: 2 })],
    [1, mirrorMosaic({ size: 3, colors: 2, isSubtle: true })],
    [3, mirrorMosaic({ size: 3, colors: 2, isTwice: true })],
    [6, mirrorMosaic({ size: 4, colors: 2, isSubtle: true })],
    [8, mirrorMosaic({ size: 4, colors: 2, isTwice: true, isSubtle: true })],
  ],
  18: [
    [0, mirrorMosaic({ size: 3, colors: 2, isTwice: true })],
    [2, mirrorMosaic({ size: 4, colors: 2, isSubtle: true })],
    [5, mirrorMosaic({ size: 4, colors: 2, isTwice: true, isSubtle: true })],
  ],
});
