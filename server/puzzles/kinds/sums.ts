import { BoardBuilder } from '../BoardBuilder';
import { climb } from '../climb';
import { panel, put, toSvg, write } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';
import { completeWall, tellSteps, tellSum } from './completeWall';

/**
 * Things of one kind in rows. Their size fits `most`, the number in the fullest group, so that all groups have the
 * same.
 */
function drawGroup(name: string, count: number, most: number, x: number): string {
  const [size, inFullRow] = most > 6 ? [74, 3] : most > 3 ? [102, 2] : [102, 1];
  const columns = Math.min(count, inFullRow);
  const rows = Math.ceil(count / columns);
  return (
    panel(x - 125, 10, 250, 340, { fill: '#F1F5FF', radius: 30 }) +
    Array.from({ length: count }, (_, at) => {
      const row = Math.floor(at / columns);
      const inRow = row < rows - 1 ? columns : count - row * columns;
      return put(
        name,
        x + ((at % columns) - (inRow - 1) / 2) * size * 1.08,
        180 + (row - (rows - 1) / 2) * size * 1.06,
        size,
      );
    }).join('')
  );
}

const PLACES = [135, 465, 790];

/** As many as one box shows well. */
const GROUP_SIZES = [1, 2, 3, 4, 5, 6];

/** Two groups and their sum; the one at `open` is typed. */
function showGroups(random: Random, from: number, to: number, open: 1 | 2): Puzzle {
  const name = random.pick(DISTINCT);
  // Picks a pair of numbers, not a sum: small sums have few pairs, which would come again and again.
  const pairs = GROUP_SIZES.flatMap(one => GROUP_SIZES.map(other => [one, other]));
  const [a, b] = random.pick(pairs.filter(([one, other]) => one + other >= from && one + other <= to));
  const numbers = [a, b, a + b];
  const shown = numbers.filter((_, at) => at !== open);
  const board = new BoardBuilder(920, 360);
  const groups = PLACES.map((x, at) => (at === open ? '' : drawGroup(name, numbers[at], Math.max(...shown), x)));
  board.scenery(toSvg(920, 360, groups.join('') + write('+', 300, 180, 80) + write('=', 628, 180, 80)));
  board.number('number', PLACES[open], 180, 200, 240, numbers[open]);
  return {
    question: open === 2 ? 'together' : 'howManyMissing',
    values: { a, b, sum: a + b },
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

/** One sum or difference; the number that is left out stands at `open`: 0, 1 or 2. */
function makeSum(random: Random, highest: number, open: number): Equation {
  const total = random.int(Math.ceil(highest / 2), highest);
  const a = random.int(1, total - 1);
  const b = total - a;
  if (random.chance(0.6)) {
    const steps = open === 2 ? [tellSum(a, '+', b, total)] : [tellSum(total, '-', open ? a : b, open ? b : a)];
    return { parts: [a, '+', b, '=', total], open: open * 2, steps };
  }
  const steps = [[tellSum(b, '+', a, total)], [tellSum(total, '-', b, a)], [tellSum(total, '-', a, b)]][open];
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
        steps: [tellSum(c, sign, d, worth), `${factor} × ${value} = ${worth}`],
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
      steps: [tellSum(c, sign, d, worth), tellSum(worth, '-', given, worth - given)],
    };
  }
}

function showEquations(lines: Equation[]): Puzzle {
  // A line on its own has room above and below.
  const tile = lines.length > 1 ? { width: 140, height: 140, text: 70 } : { width: 150, height: 210, text: 86 };
  const pitch = tile.height + 30;
  const room = (part: number | Sign) => (typeof part === 'number' ? tile.width + 16 : 96);
  const widths = lines.map(({ parts }) => parts.reduce<number>((sum, part) => sum + room(part), 0));
  const board = new BoardBuilder(Math.max(...widths) + 20, lines.length * pitch + 20);
  const box = (x: number, y: number) =>
    panel(x - tile.width / 2, y - tile.height / 2, tile.width, tile.height, { fill: '#F1F5FF', radius: 30 });
  const digits: Record<string, string> = {};
  const scene = lines.flatMap(({ parts, open }, line) => {
    const y = 10 + (line + 0.5) * pitch;
    let left = (board.width - widths[line]) / 2;
    return parts.map((part, at) => {
      const x = left + room(part) / 2;
      left += room(part);
      if (typeof part === 'string') return write(part, x, y, tile.text);
      if (at !== open) return box(x, y) + write(String(part), x, y, tile.text);
      board.number(`number${line}`, x, y, tile.width, tile.height, part);
      digits[`number${line}`] = String(part);
      return '';
    });
  });
  board.scenery(toSvg(board.width, board.height, scene.join('')));
  return {
    question: 'sum',
    rule: 'steps',
    values: { steps: tellSteps(lines.flatMap(({ steps }) => steps)) },
    answer: { form: 'board', board: board.build(), solution: { digits } },
  };
}

/** For each line, `places` lists which of its numbers may be left out: 0, 1 or, for the result, 2. */
const completeSums =
  (highest: number, ...places: number[][]) =>
  (random: Random): Puzzle =>
    showEquations(random.shuffle(places).map(open => makeSum(random, highest, random.pick(open))));

const completeBothSides =
  (highest: number, withTimes = false) =>
  (random: Random): Puzzle =>
    showEquations([makeBothSides(random, highest, withTimes)]);

const small = { size: 3, open: 3 } as const;
const large = { size: 4, highest: 60 } as const;

export const sums = climb({
  4: [
    [0, addThings(2, 5)],
    [1, addThings(4, 6)],
    [2, addThings(5, 7)],
    [2, findMissing(3, 5)],
    [3, findMissing(4, 6)],
    [4, addThings(6, 9)],
    [5, findMissing(5, 8)],
    [6, completeSums(5, [2])],
    [7, findMissing(6, 9)],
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
    [0, completeWall({ ...small, highest: 12, rounds: 2, isDown: false })],
    [0, completeSums(12, [0, 1], [0, 1, 2])],
    [1, completeWall({ ...small, highest: 20, rounds: 2, isDown: false })],
    [1, completeSums(20, [0, 1], [0, 1, 2])],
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
