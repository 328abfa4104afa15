import { BoardBuilder } from '../BoardBuilder';
import { climb } from '../climb';
import {
  COLOR_NAMES,
  COLORS,
  drawFigure,
  type Figure,
  figure,
  figureName,
  gap,
  INK,
  panel,
  ring,
  toSvg,
} from '../draw';
import { mixChanges } from '../mixChanges';
import type { Puzzle } from '../Puzzle';
import type { RuleKey } from '../questions/en';
import type { Random } from '../Random';
import { NAMED_SHAPES, SHAPES } from '../shapes';

interface TablePlan {
  size: 2 | 3;
  holes: number;
  /** Pieces that belong nowhere. */
  spare: number;
  /**
   * Whether each row and each column has every colour once, or every colour and every shape. Other features are the
   * same in a whole row or column.
   */
  once?: 'color' | 'both';
}

function describeTable(byRow: boolean, once: TablePlan['once']): RuleKey {
  if (once === 'both') return 'allOnce';
  if (once) return byRow ? 'rowShapeOnce' : 'columnShapeOnce';
  return byRow ? 'rowShape' : 'rowColor';
}

/** Every box follows from its row and its column; some are empty. */
function fillTable({ size, holes, spare, once }: TablePlan) {
  return (random: Random): Puzzle => {
    const shapes = random.sample(SHAPES, size);
    const colors = random.sample(COLOR_NAMES, size);
    const byRow = random.chance(0.5);
    const at = (row: number, column: number): Figure => {
      const [own, across] = byRow ? [row, column] : [column, row];
      const shift = (own + across) % size;
      return {
        shape: shapes[once === 'both' ? shift : own],
        color: colors[once === 'both' ? (own * 2 + across) % size : once ? shift : across],
      };
    };

    // One hole at most in a row and in a column: the rest shows what belongs there.
    const columns = random.shuffle(Array.from({ length: size }, (_, column) => column));
    const open = random.sample(
      columns.map((column, row) => ({ row, column })),
      holes,
    );

    const cell = size === 2 ? 230 : 172;
    const board = new BoardBuilder(820, size * cell);
    const center = (row: number, column: number) => [(column + 0.5) * cell, (row + 0.5) * cell];
    const scene: string[] = [];
    const shown: Figure[] = [];
    const zones: Record<string, string[]> = {};
    for (let row = 0; row < size; row++) {
      for (let column = 0; column < size; column++) {
        const [x, y] = center(row, column);
        if (open.some(hole => hole.row === row && hole.column === column)) continue;
        scene.push(panel(x - cell / 2 + 6, y - cell / 2 + 6, cell - 12, cell - 12, { radius: 24, lineWidth: 5 }));
        scene.push(drawFigure(at(row, column), x - cell * 0.36, y - cell * 0.36, cell * 0.72));
        shown.push(at(row, column));
      }
    }
    board.scenery(toSvg(board.width, board.height, scene.join('')));
    open.forEach(({ row, column }, index) => {
      const [x, y] = center(row, column);
      board.hole(`zone${index}`, x, y, cell - 12);
      zones[`zone${index}`] = [figureName(at(row, column))];
    });

    const right = open.map(({ row, column }) => at(row, column));
    const names = right.map(figureName);
    // Wrong pieces have the right shape or the right colour. Some of them aren't in the table either, so that a child
    // can't find the right piece by looking for the one that isn't there yet.
    const near = right.flatMap(({ shape, color }): Figure[] => [
      ...SHAPES.map(one => ({ shape: one, color })),
      ...COLOR_NAMES.map(one => ({ shape, color: one })),
    ]);
    const wrong = new Map(near.filter(one => !names.includes(figureName(one))).map(one => [figureName(one), one]));
    let others = random.sample([...wrong.values()], spare);
    // If the table shows neither green nor red, a red piece is as good as the green one that is missing.
    const isAsGood = (one: Figure) =>
      right.some(hole =>
        (['shape', 'color'] as const).every(
          key => one[key] === hole[key] || !shown.some(other => [one[key], hole[key]].includes(other[key])),
        ),
      );
    if (others.some(isAsGood))
      others = random.sample(
        [...wrong.values()].filter(one => !isAsGood(one)),
        spare,
      );
    const pieces = random.shuffle([...right, ...others]);
    const rows = Math.ceil(pieces.length / 2);
    const middle = (size * cell + board.width) / 2 + 10;
    pieces.forEach((one, index) => {
      const alone = pieces.length % 2 === 1 && index === pieces.length - 1;
      const x = middle + (alone ? 0 : index % 2 ? 70 : -70);
      const y = board.height / 2 + (Math.floor(index / 2) - (rows - 1) / 2) * 160;
      board.piece(`piece${index}`, x, y, 124, figureName(one), figure(one));
    });
    return {
      question: 'fillTable',
      rule: describeTable(byRow, once),
      answer: {
        form: 'board',
        board: board.build(),
        solution: { zones, pieces: Object.fromEntries(pieces.map((one, index) => [`piece${index}`, figureName(one)])) },
      },
    };
  };
}

const CELL = 100;

/** Three rows of three; the last box is empty or, once it is solved, ringed. */
function drawRows(draw: (row: number, column: number, x: number, y: number) => string, isSolved: boolean): string {
  const body: string[] = [];
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      const [x, y] = [column * CELL + 8, row * CELL + 8];
      const isLast = row === 2 && column === 2;
      if (isLast) body.push(isSolved ? ring(x + 50, y + 50, 92) : gap(x + 50, y + 50, 92));
      else body.push(panel(x + 4, y + 4, CELL - 8, CELL - 8, { radius: 18 }));
      if (!isLast || isSolved) body.push(draw(row, column, x, y));
    }
  }
  return toSvg(316, 316, body.join(''));
}

/** Dots of a row: the third box has as many as the first and the second together. */
const DOT_SUMS = [
  [1, 1, 2],
  [1, 2, 3],
  [2, 1, 3],
  [1, 3, 4],
  [3, 1, 4],
  [2, 2, 4],
];

interface MatrixPlan {
  /** Whether a row has each shape once, or each shape and each color. Otherwise the color is the same in a row. */
  once: 'shape' | 'both';
  dots: 'grow' | 'add';
}

/** Other ways to compute the dots of a row's last box, to which a child may add the same number in each row. */
const OTHER_READINGS: ((first: number, second: number) => number)[] = [
  () => 0,
  first => first,
  (_, second) => second,
  first => 2 * first,
  (_, second) => 2 * second,
];

/**
 * Wrong numbers of dots for the last box: one too few and one too many. A number is left out if one of `OTHER_READINGS`
 * explains the rows above and would make it right.
 */
function findWrongDots([[a, b, ab], [c, d, cd], [e, f, ef]]: number[][]): number[] {
  const defended = OTHER_READINGS.filter(read => ab - read(a, b) === cd - read(c, d)).map(
    read => ab - read(a, b) + read(e, f),
  );
  return [ef - 1, ef + 1].filter(dots => !defended.includes(dots));
}

/** The dots of the three rows. The answer has different numbers, so that nobody can learn it by heart. */
function makeDots(random: Random, rule: MatrixPlan['dots']): number[][] {
  if (rule === 'grow') {
    const first = random.int(1, 2);
    return Array(3).fill([first, first + 1, first + 2]);
  }
  for (;;) {
    const asked = random.int(2, 4);
    const above = random.sample(
      DOT_SUMS.filter(([, , sum]) => sum !== asked),
      2,
    );
    const rows = [...above, random.pick(DOT_SUMS.filter(([, , sum]) => sum === asked))];
    if (findWrongDots(rows).length) return rows;
  }
}

/** Every feature follows a rule of its own. */
function findRules({ once, dots }: MatrixPlan) {
  return (random: Random): Puzzle => {
    const shapes = random.sample(NAMED_SHAPES, 3);
    const colors = random.sample(COLOR_NAMES, 3);
    const turn = random.int(1, 2);
    const dotsOf = makeDots(random, dots);
    const at = (row: number, column: number): Figure => ({
      shape: shapes[(row * turn + column) % 3],
      color: colors[once === 'both' ? (row * (3 - turn) + column) % 3 : row],
      dots: dotsOf[row][column],
    });
    const draw = (isSolved: boolean) =>
      drawRows((row, column, x, y) => drawFigure(at(row, column), x + 14, y + 14, 72), isSolved);
    const right = at(2, 2);
    const wrong: Figure = {
      shape: random.pickOther(shapes, right.shape),
      color: random.pickOther(colors, right.color),
      dots: random.pick(findWrongDots(dotsOf)),
    };
    const cards = mixChanges(random, right, [
      one => ({ ...one, shape: wrong.shape }),
      one => ({ ...one, color: wrong.color }),
      one => ({ ...one, dots: wrong.dots }),
    ]);
    return {
      question: 'matrix',
      rule: dots === 'add' ? 'dotsAdd' : once === 'both' ? 'dotsGrowOnce' : 'dotsGrow',
      scene: draw(false),
      solved: draw(true),
      answer: {
        form: 'choice',
        cards: random.shuffle(cards).map(one => ({ picture: figure(one), isRight: one === right })),
      },
    };
  };
}

/** Sticks of a picture: four round the edge, two across. */
const STICKS = ['M22 20H78', 'M80 22V78', 'M78 80H22', 'M20 78V22', 'M23 23L77 77', 'M77 23L23 77'];

const drawSticks = (sticks: number[], x = 0, y = 0, size = 100) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})" fill="none" stroke-linecap="round">` +
  [
    [INK, 17],
    [COLORS.blue, 9],
  ]
    .map(
      ([color, width]) =>
        `<path d="${sticks.map(at => STICKS[at]).join('')}" stroke="${color}" stroke-width="${width}"/>`,
    )
    .join('') +
  '</g>';

/** The first two pictures of a row are laid one on the other. `isCrossed`: sticks that are in both disappear. */
function layTogether(isCrossed: boolean) {
  return (random: Random): Puzzle => {
    // Three sticks remain in each row; one is in both pictures.
    const rows = Array.from({ length: 3 }, () => {
      const [shared, ...rest] = random.shuffle(STICKS.map((_, at) => at));
      const split = isCrossed ? random.int(1, 2) : 1;
      const [first, second] = [rest.slice(0, split), rest.slice(split, isCrossed ? 3 : 2)];
      const last = isCrossed ? [...first, ...second] : [shared, ...first, ...second];
      return [[shared, ...first], [shared, ...second], last].map(sticks => [...sticks].sort());
    });
    if (new Set(rows.map(([, , last]) => last.join())).size < 3) return layTogether(isCrossed)(random);
    const draw = (isSolved: boolean) =>
      drawRows((row, column, x, y) => drawSticks(rows[row][column], x + 16, y + 16, 68), isSolved);
    const right = rows[2][2];
    // Wrong cards have other sticks in place of some of the right ones, so that all cards have three.
    const others = random.shuffle(STICKS.map((_, at) => at).filter(stick => !right.includes(stick)));
    const changes = right.map(
      (own, at) => (sticks: number[]) => sticks.map(stick => (stick === own ? others[at] : stick)).sort(),
    );
    const cards = mixChanges(random, right, changes);
    return {
      question: 'layTogether',
      rule: isCrossed ? 'inBothGone' : 'bothTogether',
      scene: draw(false),
      solved: draw(true),
      answer: {
        form: 'choice',
        cards: random
          .shuffle(cards)
          .map(sticks => ({ picture: toSvg(100, 100, drawSticks(sticks)), isRight: sticks === right })),
      },
    };
  };
}

export const gridPattern = climb({
  4: [
    [0, fillTable({ size: 2, holes: 1, spare: 1 })],
    [1, fillTable({ size: 2, holes: 1, spare: 2 })],
    [3, fillTable({ size: 3, holes: 1, spare: 2 })],
    [4, fillTable({ size: 3, holes: 2, spare: 1 })],
    [6, fillTable({ size: 3, holes: 2, spare: 2 })],
    [7, fillTable({ size: 3, holes: 3, spare: 1 })],
    [9, fillTable({ size: 3, holes: 1, spare: 3, once: 'color' })],
  ],
  6: [
    [0, fillTable({ size: 3, holes: 2, spare: 2 })],
    [1, fillTable({ size: 3, holes: 3, spare: 3 })],
    [3, fillTable({ size: 3, holes: 2, spare: 2, once: 'color' })],
    [5, fillTable({ size: 3, holes: 3, spare: 3, once: 'color' })],
    [7, findRules({ once: 'shape', dots: 'grow' })],
    [9, fillTable({ size: 3, holes: 3, spare: 3, once: 'both' })],
  ],
  7: [
    [0, fillTable({ size: 3, holes: 3, spare: 3, once: 'color' })],
    [1, findRules({ once: 'shape', dots: 'grow' })],
    [3, fillTable({ size: 3, holes: 3, spare: 3, once: 'both' })],
    [4, layTogether(false)],
    [6, findRules({ once: 'both', dots: 'grow' })],
    [8, findRules({ once: 'shape', dots: 'add' })],
  ],
  9: [
    [0, findRules({ once: 'both', dots: 'grow' })],
    [1, layTogether(false)],
    [3, findRules({ once: 'shape', dots: 'add' })],
    [5, layTogether(true)],
    [7, findRules({ once: 'both', dots: 'add' })],
  ],
  18: [
    [0, layTogether(false)],
    [1, findRules({ once: 'both', dots: 'add' })],
    [3, layTogether(true)],
  ],
});
