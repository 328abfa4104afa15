import { drawMotif } from '../../../art/motifs';
import { BoardBuilder } from '../BoardBuilder';
import { climb, type Turn } from '../climb';
import {
  COLOR_NAMES,
  COLORS,
  drawFigure,
  type Figure,
  figure,
  figureName,
  INK,
  markBox,
  panel,
  put,
  shade,
  thing,
  toSvg,
} from '../draw';
import type { Puzzle } from '../Puzzle';
import type { RuleKey } from '../questions/en';
import type { Random } from '../Random';
import { CORNERED, CORNERS, NAMED_SHAPES, SHAPES, SHOWS } from '../shapes';
import { GROUP_NAMES, GROUPS } from '../things';

const WIDTH = 1000;
/** As high as the widest phone shows without drawing it smaller. */
const HEIGHT = 550;
/** Looks like none of the colours that pieces have. */
const NEUTRAL = '#E6DFF5';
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
  const gap = WIDTH / pieces.length;
  const size = Math.min(160, Math.floor(gap * 0.86));
  const top = size + 28;
  const step = WIDTH / baskets.length;
  const [width, height] = [step - 30, HEIGHT - top - 4];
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
  pieces.forEach(({ name, svg }, at) => {
    board.piece(`piece${at}`, gap * (at + 0.5), size / 2 + 7, size, name, svg);
  });
  return { form: 'board', board: board.build(), solution: solutionOf(pieces, baskets.length) };
}

function solutionOf(pieces: Piece[], count: number) {
  const zones: Record<string, string[]> = {};
  for (let at = 0; at < count; at++) zones[`zone${at}`] = [];
  for (const piece of pieces) zones[piece.zone].push(piece.zone);
  return { zones, pieces: Object.fromEntries(pieces.map((piece, at) => [`piece${at}`, piece.zone])) };
}

const toPiece = (one: Figure, zone: string): Piece => ({ name: figureName(one), svg: figure(one), zone });

const sortColors: Turn = random => {
  const colors = random.sample(COLOR_NAMES, 2);
  const pieces = colors.flatMap((color, at) =>
    random.sample(SHAPES, at === 0 ? 3 : 2).map(shape => toPiece({ shape, color }, `zone${at}`)),
  );
  const baskets = colors.map(color => ({
    fill: COLORS[color],
    sign: markBox(color, -200, -24, 400, 48, 30),
    label: color,
  }));
  return { question: 'sortColor', answer: buildBoard(random.shuffle(pieces), baskets, 70) };
};

/** Each shape comes in several colours: only the shape counts. */
const sortShapes: Turn = random => {
  const shapes = random.sample(SHAPES, 2);
  const pieces = shapes.flatMap((shape, at) =>
    random.sample(COLOR_NAMES, at === 0 ? 3 : 2).map(color => toPiece({ shape, color }, `zone${at}`)),
  );
  const baskets = shapes.map(shape => ({
    fill: NEUTRAL,
    sign: put(shape, 0, 0, 100, { color: '#FFFFFF' }),
    label: shape,
  }));
  return { question: 'sortShape', answer: buildBoard(random.shuffle(pieces), baskets, 124) };
};

const sortGroups =
  (count: 2 | 3): Turn =>
  random => {
    const pieces: Piece[] = [];
    const baskets = random.sample(GROUP_NAMES, count).map((group, at) => {
      const [sign, ...names] = random.sample<string>(GROUPS[group], count === 2 && at === 0 ? 4 : 3);
      for (const name of names) pieces.push({ name, svg: thing(name), zone: `zone${at}` });
      return {
        fill: BASKET_FILLS[at],
        label: sign,
        sign: `<circle r="54" fill="#FFFFFF" stroke="${INK}" stroke-width="5"/>${put(sign, 0, 0, 80)}`,
      };
    });
    return { question: 'sortGroup', answer: buildBoard(random.shuffle(pieces), baskets, 124) };
  };

/** A table: the row tells the shape, the column the colour. */
const sortTable: Turn = random => {
  const shapes = random.sample(SHAPES, 2);
  const colors = random.sample(COLOR_NAMES, 2);
  const [left, top, cellWidth, cellHeight] = [130, 92, 250, 222];
  const board = new BoardBuilder(WIDTH, HEIGHT);
  const heads =
    colors
      .map((color, at) => {
        const x = left + at * (cellWidth + 10) + 65;
        const look = { fill: COLORS[color], line: INK, lineWidth: 5, radius: 29 };
        return panel(x, 14, 120, 58, look) + markBox(color, x + 18, 22, 84, 42);
      })
      .join('') +
    shapes
      .map((shape, at) => drawMotif(shape, { color: '#FFFFFF', x: 14, y: top + at * (cellHeight + 10) + 62, size: 98 }))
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
      const piece = toPiece({ shape, color }, zone);
      pieces.push(...Array.from({ length: count }, () => piece));
    });
  });
  const mixed = random.shuffle(pieces);
  mixed.forEach(({ name, svg }, at) => {
    board.piece(`piece${at}`, 740 + (at % 2) * 165, 95 + Math.floor(at / 2) * 180, 146, name, svg);
  });
  return { question: 'sortTable', answer: { form: 'board', board: board.build(), solution: solutionOf(mixed, 4) } };
};

type Rule = 'shape' | 'color' | 'dots' | 'inside' | 'pairs' | 'corners';

const RULES: Record<Rule, RuleKey> = {
  shape: 'basketShapes',
  color: 'basketColors',
  dots: 'basketDots',
  inside: 'basketInside',
  pairs: 'basketPairs',
  corners: 'basketCorners',
};

/** Makes figures for the first or the second basket. They follow the rule, and are random in everything else. */
function getSorter(random: Random, rule: Rule): (basket: number) => Figure {
  const shapes = random.sample(rule === 'corners' ? CORNERED : NAMED_SHAPES, 3);
  const colors = random.sample(COLOR_NAMES, 3);
  const dots = random.sample([1, 2, 3, 4], 3);
  return basket => {
    const shape = rule === 'shape' ? shapes[basket] : random.pick(shapes);
    const color = rule === 'color' ? colors[basket] : random.pick(colors);
    if (rule === 'inside') return { shape, color, inner: basket === 0 ? shape : random.pickOther(shapes, shape) };
    if (rule === 'corners')
      return { shape, color, dots: CORNERS[basket === 0 ? shape : random.pickOther(shapes, shape)] };
    if (rule === 'pairs') return { shape, color, dots: random.pick(basket === 0 ? [2, 4] : [1, 3, 5]) };
    return { shape, color, dots: rule === 'dots' ? dots[basket] : random.pick(dots) };
  };
}

const READINGS: ((figure: Figure) => unknown)[] = [
  ({ shape }) => shape,
  ({ color }) => color,
  ({ dots }) => dots,
  ({ inner }) => inner,
  ({ shape, inner }) => shape === inner,
  ({ dots = 0 }) => dots % 2,
  ({ shape, dots }) => CORNERS[shape] === dots,
];

/** A child takes one of these for the rule only when it is true of all examples in one basket and of none in the other. */
const TRAITS: ((figure: Figure) => boolean)[] = [
  ...SHOWS,
  // As many dots as points: a star has five.
  ({ shape, dots }) => dots === (shape === 'star' ? 5 : CORNERS[shape]),
];

/**
 * Whether the examples allow only one way to sort the pieces. A child may find another rule than ours: a feature that
 * tells the baskets apart, or one in which each piece is like the examples of one basket only. No such rule may lead a
 * piece into the wrong basket.
 */
export function isClear(examples: Figure[][], pieces: Figure[][]): boolean {
  return [...READINGS, ...TRAITS].every(read => {
    const [first, second] = examples.map(figures => new Set(figures.map(read)));
    const tellsApart = [...first].every(value => !second.has(value));
    const hasOneHome =
      READINGS.includes(read) && pieces.flat().every(one => first.has(read(one)) !== second.has(read(one)));
    return (
      !(tellsApart || hasOneHome) ||
      (!pieces[0].some(one => second.has(read(one))) && !pieces[1].some(one => first.has(read(one))))
    );
  });
}

/** Both baskets show examples. The child has to find out what tells the baskets apart. */
const findRule =
  (...rules: Rule[]): Turn =>
  random => {
    const rule = random.pick(rules);
    for (;;) {
      const sort = getSorter(random, rule);
      const counts = random.shuffle([2, 3]);
      const sorted = counts.map((count, basket) => Array.from({ length: 3 + count }, () => sort(basket)));
      if (new Set(sorted.flat().map(one => JSON.stringify(one))).size < 11) continue;
      const examples = sorted.map(figures => figures.slice(0, 3));
      const rest = sorted.map(figures => figures.slice(3));
      if (!isVaried(examples, rule) || !isClear(examples, rest)) continue;
      if (rule === 'corners' && !hasMoreAndFewer(examples[1])) continue;
      const pieces = rest.flatMap((figures, basket) => figures.map(one => toPiece(one, `zone${basket}`)));
      const baskets = examples.map(figures => ({
        fill: NEUTRAL,
        label: figures.map(figureName).join('; '),
        sign: figures.map((one, at) => drawFigure(one, (at - 1) * 138 - 60, -60, 120)).join(''),
      }));
      return { question: 'sortRule', rule: RULES[rule], answer: buildBoard(random.shuffle(pieces), baskets, 146) };
    }
  };

/** The examples of a basket share nothing but the rule. */
const isVaried = (examples: Figure[][], rule: Rule): boolean =>
  examples.every(figures =>
    (['shape', 'color', 'dots'] as const).every(
      feature =>
        feature === rule || figures[0][feature] === undefined || new Set(figures.map(one => one[feature])).size > 1,
    ),
  );

/**
 * Whether some figures have more dots than corners, and some have fewer. With the former alone, a child might think
 * that pieces with fewer dots belong in neither basket.
 */
const hasMoreAndFewer = (figures: Figure[]): boolean =>
  new Set(figures.map(({ shape, dots = 0 }) => dots > CORNERS[shape]!)).size > 1;

export const sortByFeature = climb({
  4: [
    [0, sortColors],
    [1, sortShapes],
    [2, sortGroups(2)],
    [4, sortGroups(3)],
    [7, sortTable],
    [9, findRule('shape', 'color')],
  ],
  6: [
    [0, sortShapes],
    [0, sortGroups(2)],
    [1, sortGroups(3)],
    [2, sortTable],
    [4, findRule('shape', 'color')],
    [6, findRule('dots')],
    [8, findRule('inside')],
  ],
  7: [
    [0, sortTable],
    [1, findRule('shape', 'color')],
    [3, findRule('dots')],
    [4, findRule('inside')],
    [7, findRule('pairs')],
    [9, findRule('corners')],
  ],
  9: [
    [0, findRule('inside')],
    [0, findRule('pairs')],
    [3, findRule('corners')],
  ],
  18: [
    [0, findRule('inside')],
    [1, findRule('pairs')],
    [3, findRule('corners')],
  ],
});
