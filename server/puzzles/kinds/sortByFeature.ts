import { drawMotif } from '../../../art/motifs';
import { BoardBuilder } from '../BoardBuilder';
import {
  COLORS,
  type Color,
  drawFigure,
  type Figure,
  figure,
  figureName,
  INK,
  panel,
  put,
  SHAPES,
  shade,
  thing,
  toSvg,
} from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { GROUP_NAMES, GROUPS } from '../things';
import { toLevel } from '../toLevel';

const WIDTH = 1000;
const HEIGHT = 470;
const BASKET_FILLS = ['#DCEBFF', '#FFEFC9', '#DDF5E2'];

interface Piece {
  name: string;
  svg: string;
  zone: string;
}

interface Basket {
  fill: string;
  sign: string;
  /** Names what belongs in it. */
  label: string;
}

/** A basket with a sign on its front; `sign` is drawn around its middle. */
function drawBasket(width: number, height: number, signHeight: number, fill: string, sign: string): string {
  const edge = height - signHeight;
  return toSvg(
    width,
    height,
    `<rect x="4" y="4" width="${width - 8}" height="${height - 8}" rx="36" fill="${shade(fill, -0.12)}" stroke="${INK}" stroke-width="6"/>` +
      `<rect x="20" y="20" width="${width - 40}" height="${edge - 16}" rx="24" fill="${shade(fill, 0.55)}"/>` +
      `<g transform="translate(${width / 2} ${edge + signHeight / 2 - 2})">${sign}</g>`,
  );
}

/** The pieces lie in a row above the baskets. */
function buildBoard(pieces: Piece[], baskets: Basket[], signHeight: number): Puzzle['answer'] {
  const board = new BoardBuilder(WIDTH, HEIGHT);
  const step = WIDTH / baskets.length;
  const [top, width, height] = [146, step - 30, HEIGHT - 150];
  baskets.forEach(({ fill, sign, label }, at) => {
    const x = at * step + 15;
    board.add(
      `basket${at}`,
      { x, y: top, width, height },
      board.picture('', drawBasket(width, height, signHeight, fill, sign)),
    );
    const room = { x: x + 20, y: top + 20, width: width - 40, height: height - signHeight - 26 };
    board.zone(`zone${at}`, room, pieces.length, `basket, ${label}`);
  });
  const gap = WIDTH / pieces.length;
  pieces.forEach(({ name, svg }, at) => {
    board.piece(`piece${at}`, gap * (at + 0.5), 66, 118, name, svg);
  });
  return { form: 'board', board: board.build(), solution: solutionOf(pieces, baskets.length) };
}

function solutionOf(pieces: Piece[], count: number) {
  const zones: Record<string, string[]> = {};
  for (let at = 0; at < count; at++) zones[`zone${at}`] = [];
  for (const piece of pieces) zones[piece.zone].push(piece.zone);
  return { zones, pieces: Object.fromEntries(pieces.map((piece, at) => [`piece${at}`, piece.zone])) };
}

function sortColors(random: Random): Puzzle {
  const colors = random.sample(Object.keys(COLORS) as Color[], 2);
  const split = random.pick([
    [2, 2],
    [3, 2],
  ]);
  const pieces = colors.flatMap((color, at) =>
    random
      .sample(SHAPES, split[at])
      .map(
        (shape): Piece => ({ name: figureName({ shape, color }), svg: figure({ shape, color }), zone: `zone${at}` }),
      ),
  );
  const baskets = colors.map(color => ({ fill: COLORS[color], sign: '', label: color }));
  return { question: 'sortColor', answer: buildBoard(random.shuffle(pieces), baskets, 40) };
}

function sortGroups(random: Random, level: number): Puzzle {
  const groups = random.sample(GROUP_NAMES, level === 1 ? 2 : 3);
  const pieces: Piece[] = [];
  const baskets = groups.map((group, at) => {
    const [sign, ...names] = random.sample<string>(GROUPS[group], level === 1 && at === 0 ? 4 : 3);
    for (const name of names) pieces.push({ name, svg: thing(name), zone: `zone${at}` });
    return {
      fill: BASKET_FILLS[at],
      label: sign,
      sign: `<circle r="40" fill="#FFFFFF" stroke="${INK}" stroke-width="5"/>${put(sign, 0, 0, 58)}`,
    };
  });
  return { question: 'sortGroup', answer: buildBoard(random.shuffle(pieces), baskets, 96) };
}

/** A table: the row tells the shape, the column the colour. */
function sortTable(random: Random): Puzzle {
  const shapes = random.sample(SHAPES, 2);
  const colors = random.sample(Object.keys(COLORS) as Color[], 2);
  const [left, top, cellWidth, cellHeight] = [130, 92, 250, 182];
  const board = new BoardBuilder(WIDTH, HEIGHT);
  const heads =
    colors
      .map((color, at) =>
        panel(left + at * (cellWidth + 10) + 65, 14, 120, 58, {
          fill: COLORS[color],
          line: INK,
          lineWidth: 5,
          radius: 29,
        }),
      )
      .join('') +
    shapes
      .map((shape, at) => drawMotif(shape, { color: '#FFFFFF', x: 14, y: top + at * (cellHeight + 10) + 42, size: 98 }))
      .join('');
  board.scenery(toSvg(WIDTH, HEIGHT, heads));
  const pieces: Piece[] = [];
  shapes.forEach((shape, row) => {
    colors.forEach((color, column) => {
      const zone = `zone${row * 2 + column}`;
      const place = {
        x: left + column * (cellWidth + 10),
        y: top + row * (cellHeight + 10),
        width: cellWidth,
        height: cellHeight,
      };
      const box = panel(3, 3, cellWidth - 6, cellHeight - 6, { radius: 26, lineWidth: 5 });
      board.zone(zone, place, 6, `box, ${figureName({ shape, color })}`, toSvg(cellWidth, cellHeight, box));
      const count = row === column ? 2 : 1;
      const piece = { name: figureName({ shape, color }), svg: figure({ shape, color }), zone };
      pieces.push(...Array.from({ length: count }, () => piece));
    });
  });
  const mixed = random.shuffle(pieces);
  mixed.forEach(({ name, svg }, at) => {
    board.piece(`piece${at}`, 740 + (at % 2) * 150, 85 + Math.floor(at / 2) * 150, 118, name, svg);
  });
  return { question: 'sortTable', answer: { form: 'board', board: board.build(), solution: solutionOf(mixed, 4) } };
}

/** Both baskets hold examples that differ in one feature only; in all others they are mixed in the same way. */
function findRule(random: Random, level: number): Puzzle {
  const shapes = random.sample(SHAPES.slice(0, 4), 3);
  const colors = random.sample(Object.keys(COLORS) as Color[], 3);
  const dots = random.sample([1, 2, 3, 4], 3);
  const feature = level === 4 ? random.pick(['shape', 'color']) : level === 5 ? 'dots' : 'sameInside';
  const make = (basket: number, a: number, b: number, c: number): Figure => ({
    shape: shapes[feature === 'shape' ? basket : a],
    color: colors[feature === 'color' ? basket : b],
    // From inside to outside: the same shape in one basket, always another in the other.
    ...(feature === 'sameInside'
      ? { inner: shapes[(a + basket * (c === 2 ? 2 : 1)) % 3] }
      : { dots: dots[feature === 'dots' ? basket : c] }),
  });
  const examples = [0, 1].map(basket =>
    [0, 1, 2].map(at => make(basket, at, (at + basket) % 3, (at + 2 * basket) % 3)),
  );
  const used = new Set(examples.flat().map(one => JSON.stringify(one)));
  const pieces: Piece[] = [];
  const wanted = random.pick([
    [2, 3],
    [3, 2],
  ]);
  wanted.forEach((count, basket) => {
    while (count > 0) {
      const one = make(basket, random.int(0, 2), random.int(0, 2), random.int(0, 2));
      if (used.has(JSON.stringify(one))) continue;
      used.add(JSON.stringify(one));
      pieces.push({ name: figureName(one), svg: figure(one), zone: `zone${basket}` });
      count--;
    }
  });
  const baskets = examples.map((figures, basket) => ({
    fill: BASKET_FILLS[basket],
    label: figures.map(figureName).join(', '),
    sign: figures.map((one, at) => drawFigure(one, (at - 1) * 112 - 48, -48, 96)).join(''),
  }));
  return { question: 'sortRule', answer: buildBoard(random.shuffle(pieces), baskets, 124) };
}

export const sortByFeature: Generator = (random, demand) => {
  const level = toLevel(demand);
  if (level === 0) return sortColors(random);
  if (level <= 2) return sortGroups(random, level);
  return level === 3 ? sortTable(random) : findRule(random, level);
};
