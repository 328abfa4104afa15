import { BoardBuilder } from '../BoardBuilder';
import {
  COLORS,
  type Color,
  drawFigure,
  type Figure,
  figure,
  figureName,
  gap,
  panel,
  ring,
  SHAPES,
  toSvg,
} from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { toLevel } from '../toLevel';

/** Each row has its shape and each column its colour; some fields are empty. */
function fillTable(random: Random, level: number): Puzzle {
  const size = level === 0 ? 2 : 3;
  const holes = [1, 2, 3][level];
  const shapes = random.sample(SHAPES, size);
  const colors = random.sample(Object.keys(COLORS) as Color[], size);
  const byRow = random.chance(0.5);
  const at = (row: number, column: number): Figure => ({
    shape: shapes[byRow ? row : column],
    color: colors[byRow ? column : row],
  });

  // One hole at most in a row and in a column: the rest shows what belongs there.
  const columns = random.shuffle(Array.from({ length: size }, (_, column) => column));
  const open = random.sample(
    columns.map((column, row) => ({ row, column })),
    holes,
  );

  const cell = size === 2 ? 200 : 146;
  const board = new BoardBuilder(1000, 470);
  const [left, top] = [60, (470 - size * cell) / 2];
  const center = (row: number, column: number) => [left + (column + 0.5) * cell, top + (row + 0.5) * cell];
  const scene: string[] = [];
  const zones: Record<string, string[]> = {};
  for (let row = 0; row < size; row++) {
    for (let column = 0; column < size; column++) {
      const [x, y] = center(row, column);
      const isOpen = open.some(hole => hole.row === row && hole.column === column);
      if (isOpen) continue;
      scene.push(panel(x - cell / 2 + 6, y - cell / 2 + 6, cell - 12, cell - 12, { radius: 24, lineWidth: 5 }));
      scene.push(drawFigure(at(row, column), x - cell * 0.36, y - cell * 0.36, cell * 0.72));
    }
  }
  board.scenery(toSvg(1000, 470, scene.join('')));
  open.forEach(({ row, column }, index) => {
    const [x, y] = center(row, column);
    board.hole(`zone${index}`, x, y, cell - 12);
    zones[`zone${index}`] = [figureName(at(row, column))];
  });

  const right = open.map(({ row, column }) => at(row, column));
  const all = shapes.flatMap(shape => colors.map((color): Figure => ({ shape, color })));
  const wrong = all.filter(one => !right.some(other => figureName(other) === figureName(one)));
  const pieces = random.shuffle([...right, ...random.sample(wrong, level === 0 ? 2 : level === 1 ? 2 : 3)]);
  const rows = Math.ceil(pieces.length / 2);
  pieces.forEach((one, index) => {
    const y = 235 + (Math.floor(index / 2) - (rows - 1) / 2) * 150;
    const alone = pieces.length % 2 === 1 && index === pieces.length - 1;
    board.piece(
      `piece${index}`,
      alone ? 765 : 680 + (index % 2) * 170,
      y,
      size === 2 ? 136 : 112,
      figureName(one),
      figure(one),
    );
  });
  return {
    question: 'fillTable',
    answer: {
      form: 'board',
      board: board.build(),
      solution: { zones, pieces: Object.fromEntries(pieces.map((one, index) => [`piece${index}`, figureName(one)])) },
    },
  };
}

/** Dots of each row: the third box is the first and the second together. */
const DOT_SUMS = [
  [1, 1, 2],
  [1, 2, 3],
  [2, 1, 3],
  [1, 3, 4],
  [3, 1, 4],
  [2, 2, 4],
];

/** Three by three with one box empty; every feature follows a rule of its own. */
function findRules(random: Random, level: number): Puzzle {
  const shapes = random.sample(SHAPES.slice(0, 4), 3);
  const colors = random.sample(Object.keys(COLORS) as Color[], 3);
  const turn = random.int(1, 2);
  const sums = random.sample(DOT_SUMS, 3);
  const at = (row: number, column: number): Figure => ({
    shape: shapes[(level === 3 ? row : row * turn + column) % 3],
    color: colors[(level <= 4 ? (level === 3 ? row + column : row) : row * (3 - turn) + column) % 3],
    dots:
      level <= 4 ? (level === 3 ? 0 : column + 1) : level === 5 ? column + 1 + (row === 1 ? 1 : 0) : sums[row][column],
  });
  const cell = 100;
  const draw = (isSolved: boolean) => {
    const body: string[] = [];
    for (let row = 0; row < 3; row++) {
      for (let column = 0; column < 3; column++) {
        const [x, y] = [column * cell + 8, row * cell + 8];
        const isLast = row === 2 && column === 2;
        if (isLast) body.push(isSolved ? ring(x + 50, y + 50, 92) : gap(x + 50, y + 50, 92));
        else body.push(panel(x + 4, y + 4, cell - 8, cell - 8, { radius: 18 }));
        if (!isLast || isSolved) body.push(drawFigure(at(row, column), x + 14, y + 14, 72));
      }
    }
    return toSvg(316, 316, body.join(''));
  };
  const right = at(2, 2);
  const other = <Value>(values: readonly Value[], value: Value) => random.pick(values.filter(one => one !== value));
  const options = new Map([[JSON.stringify(right), right]]);
  while (options.size < (level === 3 ? 4 : 6)) {
    const wrong = { ...right };
    // One wrong feature looks most like the right piece; sometimes two, so that no piece is the odd one in.
    for (let changes = random.int(1, 2); changes > 0; changes--) {
      const feature = random.int(0, level === 3 ? 1 : 2);
      if (feature === 0) wrong.shape = other(shapes, right.shape);
      else if (feature === 1) wrong.color = other(colors, right.color);
      else wrong.dots = other([1, 2, 3, 4], right.dots);
    }
    options.set(JSON.stringify(wrong), wrong);
  }
  const cards = [...options.values()].map(one => ({ picture: figure(one), isRight: one === right }));
  return {
    question: 'matrix',
    scene: draw(false),
    solved: draw(true),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

export const gridPattern: Generator = (random, demand) => {
  const level = toLevel(demand);
  return level <= 2 ? fillTable(random, level) : findRules(random, level);
};
