import { around, BoardBuilder, EMPTY_BOX } from '../BoardBuilder';
import { climb } from '../climb';
import { panel, put, thing, toSvg } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';

/** Rows of picture numbers; -1 is an empty box. */
type Grid = number[];

/** Pictures that may stand in a box. The squares of two by two count only in a grid of four. */
function findCandidates(grid: Grid, size: number, at: number): number[] {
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

/** The boxes of each row, column and square, in which every picture stands once. */
function getLines(size: number): number[][] {
  const all = Array.from({ length: size * size }, (_, at) => at);
  const parts = Array.from({ length: size }, (_, part) => part);
  const isIn = (part: number) => [
    all.filter(at => Math.floor(at / size) === part),
    all.filter(at => at % size === part),
    all.filter(at => (Math.floor(at / size) >> 1) * 2 + ((at % size) >> 1) === part),
  ];
  return parts.flatMap(part => (size === 4 ? isIn(part) : isIn(part).slice(0, 2)));
}

/** Fills the boxes into which only one picture can go. */
const fillSingles = (grid: Grid, size: number): Grid =>
  grid.map((value, at) => {
    const candidates = value === -1 ? findCandidates(grid, size, at) : [];
    return candidates.length === 1 ? candidates[0] : value;
  });

/** Fills a box that is the only one of its line where a picture can go, though others could stand there, too. */
function fillOnlyPlace(grid: Grid, size: number): Grid {
  for (const line of getLines(size)) {
    for (let value = 0; value < size; value++) {
      const places = line.filter(at => grid[at] === -1 && findCandidates(grid, size, at).includes(value));
      if (places.length === 1 && !line.some(at => grid[at] === value)) return grid.with(places[0], value);
    }
  }
  return grid;
}

/**
 * How a child fills the grid: in how many rounds, and whether it has to ask where a picture can go (`fillOnlyPlace`).
 * Null if it can't be filled in this way.
 */
function solveByThinking(grid: Grid, size: number): { rounds: number; needsPlace: boolean } | null {
  let needsPlace = false;
  let current = grid;
  for (let rounds = 0; ; rounds++) {
    if (!current.includes(-1)) return { rounds, needsPlace };
    let next = fillSingles(current, size);
    // The hint sends the child to a box for one picture only: there must be one at the start.
    if (String(next) === String(current) && rounds > 0) {
      needsPlace = true;
      next = fillOnlyPlace(current, size);
    }
    if (String(next) === String(current)) return null;
    current = next;
  }
}

function fillGrid(random: Random, size: number): Grid {
  const empty: Grid = Array.from({ length: size * size }, () => -1);
  const first = random.shuffle(Array.from({ length: size }, (_, value) => value));
  first.forEach((value, at) => {
    empty[at] = value;
  });
  return random.pick(solveGrid(empty, size, 12));
}

interface Plan {
  size: 3 | 4;
  holes: number;
  /** How many rounds of `solveByThinking` it takes at least. */
  rounds: number;
  needsPlace?: boolean;
}

/** Neighbours also differ for people who can't tell red from green: they see yellow, blue, blue and yellow. */
const SQUARES = ['#FFEFC9', '#DCEBFF', '#F6E2F7', '#E3F6DF'];

/** Tries many ways to open boxes, and takes the first that needs enough thinking. Each has a single solution. */
function openBoxes(random: Random, full: Grid, { size, holes, rounds, needsPlace = false }: Plan): number[] {
  let open: number[] = [];
  let best = -1;
  for (let attempt = 0; attempt < 400 && best < rounds + Number(needsPlace); attempt++) {
    const boxes = random.sample(
      full.map((_, at) => at),
      holes,
    );
    const way = solveByThinking(
      full.map((value, at) => (boxes.includes(at) ? -1 : value)),
      size,
    );
    if (!way || (way.needsPlace && !needsPlace)) continue;
    // Easy grids show every picture at least once, as small children wouldn't think of one that isn't there.
    if (holes < 7 && new Set(full.filter((_, at) => !boxes.includes(at))).size < size) continue;
    // The hint for small grids leads to a row or a column that lacks a single picture.
    const hasStart = getLines(size).some(line => line.filter(at => boxes.includes(at)).length === 1);
    if (size === 3 && !hasStart) continue;
    const worth = Math.min(way.rounds, rounds) + Number(way.needsPlace);
    if (worth > best) [open, best] = [boxes, worth];
  }
  return open;
}

/** No wider than the boxes: a text may stand beside them. */
const SIDE = 470;

const fill =
  (plan: Plan) =>
  (random: Random): Puzzle => {
    const { size } = plan;
    const full = fillGrid(random, size);
    const open = openBoxes(random, full, plan);
    const names = random.sample(DISTINCT, size);
    const cell = size === 3 ? 150 : 114;
    const board = new BoardBuilder(SIDE, SIDE);
    const edge = (SIDE - size * cell) / 2;
    const center = (at: number) => [edge + ((at % size) + 0.5) * cell, edge + (Math.floor(at / size) + 0.5) * cell];
    const squares =
      size === 4
        ? SQUARES.map((fill, at) =>
            panel(edge + (at % 2) * 2 * cell, edge + Math.floor(at / 2) * 2 * cell, 2 * cell, 2 * cell, {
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
    board.scenery(toSvg(SIDE, SIDE, squares.join('') + scene.join('')));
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

export const sudoku = climb({
  4: [
    [0, fill({ size: 3, holes: 2, rounds: 1 })],
    [2, fill({ size: 3, holes: 3, rounds: 1 })],
    [4, fill({ size: 3, holes: 4, rounds: 2 })],
    [6, fill({ size: 3, holes: 5, rounds: 2 })],
    [8, fill({ size: 4, holes: 4, rounds: 1 })],
  ],
  6: [
    [0, fill({ size: 3, holes: 4, rounds: 2 })],
    [1, fill({ size: 4, holes: 4, rounds: 1 })],
    [3, fill({ size: 4, holes: 5, rounds: 2 })],
    [6, fill({ size: 4, holes: 6, rounds: 2 })],
    [9, fill({ size: 4, holes: 7, rounds: 3 })],
  ],
  7: [
    [0, fill({ size: 4, holes: 5, rounds: 2 })],
    [2, fill({ size: 4, holes: 6, rounds: 2 })],
    [4, fill({ size: 4, holes: 7, rounds: 3 })],
    [6, fill({ size: 4, holes: 8, rounds: 4 })],
    [9, fill({ size: 4, holes: 9, rounds: 4, needsPlace: true })],
  ],
  9: [
    [0, fill({ size: 4, holes: 7, rounds: 3 })],
    [2, fill({ size: 4, holes: 8, rounds: 4 })],
    [4, fill({ size: 4, holes: 9, rounds: 4 })],
    [6, fill({ size: 4, holes: 9, rounds: 4, needsPlace: true })],
    [8, fill({ size: 4, holes: 10, rounds: 5, needsPlace: true })],
  ],
  18: [
    [0, fill({ size: 4, holes: 8, rounds: 4 })],
    [3, fill({ size: 4, holes: 9, rounds: 4, needsPlace: true })],
    [6, fill({ size: 4, holes: 10, rounds: 5, needsPlace: true })],
  ],
});
