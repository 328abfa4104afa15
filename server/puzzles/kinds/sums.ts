import { BoardBuilder } from '../BoardBuilder';
import { climb } from '../climb';
import { INK, PALETTE, panel, put, toSvg, write } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';

const addBox = (board: BoardBuilder, id: string, x: number, y: number, width: number, height: number, value: number) =>
  board.add(
    id,
    { x: x - width / 2, y: y - height / 2, width, height },
    board.picture(
      'number',
      toSvg(
        width,
        height,
        panel(4, 4, width - 8, height - 8, {
          fill: '#FFF6D9',
          line: PALETTE.orange,
          lineWidth: 6,
          dashed: true,
          radius: 24,
        }),
      ),
    ),
    { name: 'Inputable', options: { characterLimit: value > 9 ? 2 : 1 } },
  );

/** Things of one kind in rows; `most`: in the fullest box beside it, all are drawn in one size. */
function drawGroup(name: string, count: number, most: number, x: number): string {
  const size = most > 6 ? 66 : most > 4 ? 76 : 96;
  const columns = Math.min(count, most > 4 ? 3 : 2);
  const rows = Math.ceil(count / columns);
  return (
    panel(x - 125, 40, 250, 220, { fill: '#F1F5FF', radius: 30 }) +
    Array.from({ length: count }, (_, at) => {
      const row = Math.floor(at / columns);
      const inRow = row < rows - 1 ? columns : count - row * columns;
      return put(
        name,
        x + ((at % columns) - (inRow - 1) / 2) * size * 1.08,
        150 + (row - (rows - 1) / 2) * size * 1.06,
        size,
      );
    }).join('')
  );
}

const PLACES = [135, 465, 790];

/** Two groups and their sum; the one at `open` is typed. */
function showGroups(random: Random, from: number, to: number, open: 1 | 2): Puzzle {
  const name = random.pick(DISTINCT);
  const sum = random.int(from, to);
  const a = random.int(Math.max(1, sum - 6), Math.min(6, sum - 1));
  const numbers = [a, sum - a, sum];
  const shown = numbers.filter((_, at) => at !== open);
  const board = new BoardBuilder(920, 300);
  const groups = PLACES.map((x, at) => (at === open ? '' : drawGroup(name, numbers[at], Math.max(...shown), x)));
  board.scenery(toSvg(920, 300, groups.join('') + write('+', 300, 150, 80) + write('=', 628, 150, 80)));
  addBox(board, 'number', PLACES[open], 150, 170, 190, numbers[open]);
  return {
    question: open === 2 ? 'together' : 'howManyMissing',
    values: { a, b: sum - a, sum },
    answer: { form: 'board', board: board.build(), solution: { digits: { number: String(numbers[open]) } } },
  };
}

const addThings = (from: number, to: number) => (random: Random) => showGroups(random, from, to, 2);
const findMissing = (from: number, to: number) => (random: Random) => showGroups(random, from, to, 1);

type Sign = '+' | '-' | '×' | '=';

/** A line with one number left out, and the way to find it. */
interface Equation {
  parts: (number | Sign)[];
  open: number;
  steps: string[];
}

const signed = (a: number, sign: Sign, b: number, value: number) => `${a} ${sign === '-' ? '−' : sign} ${b} = ${value}`;

/** One sum or difference; the number that is left out stands at `open`: 0, 1 or 2. */
function makeSum(random: Random, highest: number, open: number): Equation {
  const total = random.int(Math.ceil(highest / 2), highest);
  const a = random.int(1, total - 1);
  const b = total - a;
  if (random.chance(0.6)) {
    const steps = open === 2 ? [signed(a, '+', b, total)] : [signed(total, '-', open ? a : b, open ? b : a)];
    return { parts: [a, '+', b, '=', total], open: open * 2, steps };
  }
  const steps = [[signed(b, '+', a, total)], [signed(total, '-', b, a)], [signed(total, '-', a, b)]][open];
  return { parts: [total, '-', a, '=', b], open: open * 2, steps };
}

/** Both sides have to be worked out: 7 + ? = 4 + 9. */
function makeBothSides(random: Random, highest: number, withTimes: boolean): Equation {
  for (;;) {
    const sign = random.pick<Sign>(['+', '-']);
    const [c, d] = [random.int(2, highest), random.int(2, highest)];
    const worth = sign === '+' ? c + d : c - d;
    const factor = random.int(2, 9);
    if (withTimes) {
      if (worth < 6 || worth % factor || worth / factor < 2 || worth / factor > 10) continue;
      const value = worth / factor;
      return {
        parts: [factor, '×', value, '=', c, sign, d],
        open: 2,
        steps: [signed(c, sign, d, worth), `${factor} × ${value} = ${worth}`],
      };
    }
    if (worth < 5 || worth > highest * 1.5) continue;
    const a = random.int(1, worth - 1);
    // The same number twice would be found without any sum.
    if ([c, d].includes(a) || [c, d].includes(worth - a)) continue;
    const open = random.pick([0, 2]);
    const given = open ? a : worth - a;
    return {
      parts: [a, '+', worth - a, '=', c, sign, d],
      open,
      steps: [signed(c, sign, d, worth), signed(worth, '-', given, worth - given)],
    };
  }
}

function showEquations(lines: Equation[]): Puzzle {
  const room = (part: number | Sign) => (typeof part === 'number' ? 156 : 96);
  const widths = lines.map(({ parts }) => parts.reduce<number>((sum, part) => sum + room(part), 0));
  const board = new BoardBuilder(Math.max(...widths) + 20, lines.length * 170 + 20);
  const digits: Record<string, string> = {};
  const scene = lines.flatMap(({ parts, open }, line) => {
    const y = 95 + line * 170;
    let left = (board.width - widths[line]) / 2;
    return parts.map((part, at) => {
      const x = left + room(part) / 2;
      left += room(part);
      if (typeof part === 'string') return write(part, x, y, 70);
      if (at !== open)
        return panel(x - 70, y - 70, 140, 140, { fill: '#F1F5FF', radius: 30 }) + write(String(part), x, y, 70);
      addBox(board, `number${line}`, x, y, 140, 140, part);
      digits[`number${line}`] = String(part);
      return '';
    });
  });
  board.scenery(toSvg(board.width, board.height, scene.join('')));
  return {
    question: 'sum',
    rule: 'steps',
    values: { steps: lines.flatMap(({ steps }) => steps).join(', ') },
    answer: { form: 'board', board: board.build(), solution: { digits } },
  };
}

/** The places of what is left out, one for each line: 2 is the result. */
const completeSums =
  (highest: number, ...places: number[][]) =>
  (random: Random): Puzzle =>
    showEquations(random.shuffle(places).map(open => makeSum(random, highest, random.pick(open))));

const completeBothSides =
  (highest: number, withTimes = false) =>
  (random: Random): Puzzle =>
    showEquations([makeBothSides(random, highest, withTimes)]);

/** Stones of a wall from its lowest row, top first. */
export function buildWall(base: number[]): number[] {
  const rows = [base];
  while (rows[0].length > 1) rows.unshift(rows[0].slice(1).map((value, at) => value + rows[0][at]));
  return rows.flat();
}

/** Each stone with the two under it. */
const getTriples = (size: number) =>
  Array.from({ length: (size * (size - 1)) / 2 }, (_, top) => {
    const row = Math.floor((Math.sqrt(8 * top + 1) - 1) / 2);
    return [top, top + row + 1, top + row + 2];
  });

/**
 * The way a child goes, stone by stone: wherever two of three stones are known, the third follows. Each round holds the
 * stones that can be found at once; null when the way ends before the wall is full.
 */
export function climbWall(open: number[], size: number): number[][] | null {
  const triples = getTriples(size);
  const missing = new Set(open);
  const rounds: number[][] = [];
  while (missing.size) {
    const found = [...missing].filter(stone =>
      triples.some(triple => triple.includes(stone) && triple.every(one => one === stone || !missing.has(one))),
    );
    if (!found.length) return null;
    for (const stone of found) missing.delete(stone);
    rounds.push(found);
  }
  return rounds;
}

const drawStone = (x: number, y: number, width: number, height: number) =>
  panel(x - width / 2, y - height / 2, width, height, { fill: '#F7C9A0', line: INK, lineWidth: 5, radius: 24 }) +
  `<path d="M${x - width / 2 + 25} ${y - height / 2 + 13}H${x + width / 2 - 45}" stroke="#FFE6CF" stroke-width="8" stroke-linecap="round"/>`;

/** How a stone follows from its neighbours, as a sum. */
function explainStone(stone: number, wall: number[], known: Set<number>, size: number): string {
  const [top, left, right] = getTriples(size).find(
    triple => triple.includes(stone) && triple.every(one => one === stone || known.has(one)),
  )!;
  if (stone === top) return signed(wall[left], '+', wall[right], wall[top]);
  return signed(wall[top], '-', wall[stone === left ? right : left], wall[stone]);
}

interface WallPlan {
  size: 3 | 4;
  /** The greatest number in the wall. */
  highest: number;
  open: number;
  /** How many thoughts follow from one another. */
  rounds: number;
  /** Whether numbers are taken away, too: stones below the top are left out. */
  isDown?: boolean;
}

function completeWall({ size, highest, open: count, rounds, isDown = true }: WallPlan) {
  const stones = Array.from({ length: (size * (size + 1)) / 2 }, (_, at) => at);
  return (random: Random): Puzzle => {
    for (;;) {
      const base = Array.from({ length: size }, () => random.int(1, Math.ceil(highest / 2 ** (size - 1)) + 2));
      const wall = buildWall(base);
      const open = random.sample(stones, count);
      const way = climbWall(open, size);
      const hasBase = open.some(stone => stone >= stones.length - size);
      if (wall[0] > highest || wall[0] < highest * 0.5 || way?.length !== rounds || hasBase !== isDown) continue;
      return showWall(wall, size, way);
    }
  };
}

function showWall(wall: number[], size: number, way: number[][]): Puzzle {
  const [width, height] = size === 3 ? [230, 130] : [200, 104];
  const board = new BoardBuilder(size * width + 20, size * height + 20);
  const scene: string[] = [];
  const digits: Record<string, string> = {};
  const open = way.flat();
  let at = 0;
  for (let row = 0; row < size; row++) {
    for (let column = 0; column <= row; column++, at++) {
      const x = board.width / 2 + (column - row / 2) * width;
      const y = 10 + (row + 0.5) * height;
      scene.push(drawStone(x, y, width - 10, height - 10));
      if (open.includes(at)) {
        digits[`stone${at}`] = String(wall[at]);
        addBox(board, `stone${at}`, x, y, width - 44, height - 30, wall[at]);
      } else scene.push(write(String(wall[at]), x, y + 3, height * 0.5));
    }
  }
  board.scenery(toSvg(board.width, board.height, scene.join('')));

  const known = new Set(wall.map((_, stone) => stone).filter(stone => !open.includes(stone)));
  const steps = way.flatMap(round => {
    const sums = round.map(stone => explainStone(stone, wall, known, size));
    for (const stone of round) known.add(stone);
    return sums;
  });
  return {
    question: 'wall',
    rule: 'steps',
    // The picture shows the rest of the way.
    values: { steps: steps.slice(0, 3).join(', ') + (steps.length > 3 ? ' …' : '') },
    answer: { form: 'board', board: board.build(), solution: { digits } },
  };
}

const small = { size: 3, open: 3 } as const;
const large = { size: 4, highest: 60 } as const;

export const sums = climb({
  4: [
    [0, addThings(2, 4)],
    [1, addThings(3, 5)],
    [2, findMissing(3, 4)],
    [3, addThings(4, 6)],
    [4, findMissing(3, 5)],
    [5, addThings(5, 8)],
    [6, completeSums(5, [2])],
    [7, findMissing(4, 7)],
    [9, completeSums(5, [1])],
  ],
  6: [
    [0, addThings(5, 9)],
    [0, findMissing(5, 9)],
    [1, completeSums(8, [2])],
    [2, completeSums(10, [1], [2])],
    [3, completeWall({ ...small, highest: 10, rounds: 2, isDown: false })],
    [4, completeSums(10, [0, 1], [0, 1])],
    [5, completeBothSides(5)],
    [7, completeWall({ ...small, highest: 12, rounds: 2 })],
    [8, completeBothSides(6)],
    [9, completeWall({ ...small, highest: 12, rounds: 3 })],
  ],
  7: [
    [0, completeSums(20, [0, 1], [0, 1, 2])],
    [0, completeWall({ ...small, highest: 20, rounds: 2, isDown: false })],
    [1, completeBothSides(9)],
    [2, completeWall({ ...small, highest: 20, rounds: 2 })],
    [4, completeBothSides(12)],
    [5, completeWall({ ...small, highest: 30, rounds: 3 })],
    [7, completeWall({ ...large, highest: 40, open: 4, rounds: 3 })],
    [8, completeBothSides(20)],
    [9, completeWall({ ...large, highest: 40, open: 5, rounds: 4 })],
  ],
  9: [
    [0, completeWall({ ...small, highest: 60, rounds: 3 })],
    [0, completeBothSides(40)],
    [1, completeWall({ ...large, open: 5, rounds: 3 })],
    [3, completeBothSides(40, true)],
    [4, completeWall({ ...large, open: 5, rounds: 4 })],
    [6, completeWall({ ...large, highest: 99, open: 6, rounds: 4 })],
    [7, completeBothSides(80, true)],
    [8, completeWall({ ...large, highest: 99, open: 6, rounds: 5 })],
    [9, completeWall({ ...large, highest: 99, open: 6, rounds: 6 })],
  ],
  18: [
    [0, completeBothSides(60, true)],
    [0, completeWall({ ...large, highest: 99, open: 5, rounds: 4 })],
    [3, completeWall({ ...large, highest: 99, open: 6, rounds: 5 })],
    [6, completeWall({ ...large, highest: 99, open: 6, rounds: 6 })],
  ],
});
