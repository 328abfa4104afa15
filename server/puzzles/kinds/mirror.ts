import { BoardBuilder } from '../BoardBuilder';
import { COLORS, gap, INK, PALETTE, panel, put, thing, toSvg } from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT, NAMED_SIDED } from '../things';
import { toLevel } from '../toLevel';

const drawMirror = (x: number, top: number, bottom: number) =>
  `<path d="M${x} ${top}V${bottom}" stroke="${PALETTE.sky}" stroke-width="14" stroke-linecap="round"/>` +
  `<path d="M${x - 3} ${top + 6}V${bottom - 40}" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round"/>`;

interface Thing {
  name: string;
  flip: boolean;
}

/** Things on the left of a mirror; some of their twins on the right have to be put in place. */
function placeTwins(random: Random, level: number): Puzzle {
  const [rows, half, holes] = [
    [2, 2, 2],
    [3, 2, 3],
    [3, 2, 3],
  ][level];
  // On the last level there are also twins that look the wrong way.
  const isSided = level === 2;
  const names = random.sample<string>(isSided ? NAMED_SIDED : DISTINCT, rows * half);
  const cell = rows === 2 ? 176 : 146;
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
    question: 'mirrorPieces',
    answer: {
      form: 'board',
      board: board.build(),
      solution: {
        zones,
        pieces: Object.fromEntries(pieces.map((one, at) => [`piece${at}`, `${one.name}${one.flip}`])),
      },
    },
  };
}

/** Colours of a square of tiles, row by row. */
type Mosaic = string[][];

const mirrorSide = (mosaic: Mosaic): Mosaic => mosaic.map(row => row.toReversed());
const mirrorDown = (mosaic: Mosaic): Mosaic => mosaic.toReversed();
const turn = (mosaic: Mosaic): Mosaic => mosaic[0].map((_, column) => mosaic.map(row => row[column]).toReversed());

function drawMosaic(mosaic: Mosaic, x: number, y: number, size: number): string {
  const tile = size / mosaic.length;
  const tiles = mosaic.flatMap((colors, row) =>
    colors.map(
      (color, column) =>
        `<rect x="${x + column * tile + 1.5}" y="${y + row * tile + 1.5}" width="${tile - 3}" height="${tile - 3}" rx="${tile * 0.16}" fill="${color}"/>`,
    ),
  );
  return `<rect x="${x - 5}" y="${y - 5}" width="${size + 10}" height="${size + 10}" rx="14" fill="${INK}"/>${tiles.join('')}`;
}

function mirrorMosaic(random: Random, level: number): Puzzle {
  const size = level === 3 ? 3 : level === 6 ? 4 : random.int(3, 4);
  const isTwice = level >= 5;
  const colors = [...random.sample(Object.values(COLORS), level === 3 ? 1 : 2), '#FFFFFF'];
  for (;;) {
    const mosaic: Mosaic = Array.from({ length: size }, () => Array.from({ length: size }, () => random.pick(colors)));
    const right = isTwice ? mirrorDown(mirrorSide(mosaic)) : mirrorSide(mosaic);
    const changed = right.map(row => [...row]);
    const [row, column] = [random.int(0, size - 1), random.int(0, size - 1)];
    changed[row][column] = random.pick(colors.filter(color => color !== right[row][column]));
    const wrong = isTwice
      ? [mosaic, mirrorSide(mosaic), mirrorDown(mosaic), changed]
      : [mosaic, mirrorDown(right), changed, turn(right)].slice(0, level === 3 ? 3 : 4);
    const options = [right, ...wrong];
    // A mosaic that is like its own mirror picture has two right answers.
    if (new Set(options.map(String)).size < options.length) continue;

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
}

export const mirror: Generator = (random, demand) => {
  const level = toLevel(demand);
  return level <= 2 ? placeTwins(random, level) : mirrorMosaic(random, level);
};
