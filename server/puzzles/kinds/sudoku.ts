import { around, BoardBuilder, EMPTY_BOX } from '../BoardBuilder';
import { panel, put, thing, toSvg } from '../draw';
import type { Generator } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';
import { toLevel } from '../toLevel';

/** Rows of picture numbers; -1 is an empty box. */
type Grid = number[];

/** Pictures that may stand in a box. The squares of two by two count only in a grid of four. */
export function findCandidates(grid: Grid, size: number, at: number): number[] {
  const [row, column] = [Math.floor(at / size), at % size];
  const taken = new Set<number>();
  grid.forEach((value, other) => {
    const [otherRow, otherColumn] = [Math.floor(other / size), other % size];
    const sameSquare = size === 4 && row >> 1 === otherRow >> 1 && column >> 1 === otherColumn >> 1;
    if (row === otherRow || column === otherColumn || sameSquare) taken.add(value);
  });
  return Array.from({ length: size }, (_, value) => value).filter(value => !taken.has(value));
}

/** All ways to fill the grid, up to `limit`. */
export function solveGrid(grid: Grid, size: number, limit = 2): Grid[] {
  const at = grid.indexOf(-1);
  if (at === -1) return [grid];
  const found: Grid[] = [];
  for (const value of findCandidates(grid, size, at)) {
    found.push(...solveGrid(grid.with(at, value), size, limit - found.length));
    if (found.length >= limit) break;
  }
  return found;
}

/** How many times one has to look round: each time all boxes with a single candidate are filled. */
function countRounds(grid: Grid, size: number): number {
  let rounds = 0;
  let current = grid;
  while (current.includes(-1)) {
    const before = current;
    const single = before.map((value, at) => {
      const candidates = value === -1 ? findCandidates(before, size, at) : [];
      return candidates.length === 1 ? candidates[0] : value;
    });
    if (String(single) === String(before)) return Number.POSITIVE_INFINITY;
    current = single;
    rounds++;
  }
  return rounds;
}

function fillGrid(random: Random, size: number): Grid {
  const empty: Grid = Array.from({ length: size * size }, () => -1);
  const first = random.shuffle(Array.from({ length: size }, (_, value) => value));
  first.forEach((value, at) => {
    empty[at] = value;
  });
  return random.pick(solveGrid(empty, size, 12));
}

const LEVELS = [
  { size: 3, holes: 2, rounds: 1 },
  { size: 3, holes: 3, rounds: 1 },
  { size: 4, holes: 4, rounds: 1 },
  { size: 4, holes: 5, rounds: 2 },
  { size: 4, holes: 6, rounds: 2 },
  { size: 4, holes: 7, rounds: 3 },
  { size: 4, holes: 8, rounds: 4 },
];

const SQUARES = ['#FFEFC9', '#DCEBFF', '#E3F6DF', '#F6E2F7'];

export const sudoku: Generator = (random, demand) => {
  const level = toLevel(demand);
  const { size, holes, rounds } = LEVELS[level];
  const full = fillGrid(random, size);
  // Of many ways to open the boxes, the first that needs enough thinking; one solution each.
  let open: number[] = [];
  let best = 0;
  for (let attempt = 0; attempt < 60 && best < rounds; attempt++) {
    const boxes = random.sample(
      full.map((_, at) => at),
      holes,
    );
    const grid = full.map((value, at) => (boxes.includes(at) ? -1 : value));
    const needed = countRounds(grid, size);
    if (needed > best && Number.isFinite(needed)) [open, best] = [boxes, needed];
  }

  const names = random.sample(DISTINCT, size);
  const cell = size === 3 ? 150 : 114;
  const board = new BoardBuilder(size === 3 ? 560 : 640, 470);
  const [left, top] = [(board.width - size * cell) / 2, (470 - size * cell) / 2];
  const center = (at: number) => [left + ((at % size) + 0.5) * cell, top + (Math.floor(at / size) + 0.5) * cell];
  const squares =
    size === 4
      ? SQUARES.map((fill, at) =>
          panel(left + (at % 2) * 2 * cell, top + Math.floor(at / 2) * 2 * cell, 2 * cell, 2 * cell, {
            fill,
            radius: 26,
            lineWidth: 0,
          }),
        )
      : [];
  const scene = full.map((value, at) => {
    if (open.includes(at)) return '';
    const [x, y] = center(at);
    return (
      panel(x - cell / 2 + 7, y - cell / 2 + 7, cell - 14, cell - 14, { radius: 20 }) +
      put(names[value], x, y, cell * 0.7)
    );
  });
  board.scenery(toSvg(board.width, 470, squares.join('') + scene.join('')));
  const pictures = names.map(name => board.picture(name, thing(name)));
  const empty = board.picture('box', EMPTY_BOX);
  const spots: Record<string, number> = {};
  open.forEach((at, index) => {
    const [x, y] = center(at);
    board.add(`spot${index}`, around(x, y, cell - 14), empty, {
      name: 'Replaceable',
      options: { method: 'list', pictures, canBeEmpty: true },
    });
    spots[`spot${index}`] = full[at];
  });
  return {
    question: size === 3 ? 'sudoku' : 'sudokuBoxes',
    answer: { form: 'board', board: board.build(), solution: { spots } },
  };
};
