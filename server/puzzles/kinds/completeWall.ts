import { BoardBuilder } from '../BoardBuilder';
import { INK, panel, toSvg, write } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';

/** A sum as it is written in explanations. */
export const tellSum = (a: number, sign: string, b: number, value: number) =>
  `${a} ${sign === '-' ? '−' : sign} ${b} = ${value}`;

/** Sums in the order in which they are worked out. What reads the same is told once. */
export const tellSteps = (sums: string[]) => [...new Set(sums)].join(', ');

/** The numbers of all stones, computed from the lowest row. The top stone comes first. */
function buildWall(base: number[]): number[] {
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
  if (stone === top) return tellSum(wall[left], '+', wall[right], wall[top]);
  return tellSum(wall[top], '-', wall[stone === left ? right : left], wall[stone]);
}

interface WallPlan {
  size: 3 | 4;
  /** The greatest number in the wall. */
  highest: number;
  open: number;
  /** How many rounds of `climbWall` fill the wall. */
  rounds: number;
  /** Whether stones of the lowest row are left out. The child then has to subtract, too. */
  isDown?: boolean;
}

export function completeWall({ size, highest, open: count, rounds, isDown = true }: WallPlan) {
  const stones = Array.from({ length: (size * (size + 1)) / 2 }, (_, at) => at);
  return (random: Random): Puzzle => {
    for (;;) {
      const base = Array.from({ length: size }, () => random.int(1, Math.ceil(highest / 2 ** (size - 1)) + 2));
      const wall = buildWall(base);
      const open = random.sample(stones, count);
      const way = climbWall(open, size);
      const hasBase = open.some(stone => stone >= stones.length - size);
      if (wall[0] > highest || wall[0] < highest * 0.65 || way?.length !== rounds || hasBase !== isDown) continue;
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
        board.number(`stone${at}`, x, y, width - 44, height - 30, wall[at]);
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
    // The board shows the way up to there.
    values: { steps: tellSteps(steps.slice(-3)) },
    answer: { form: 'board', board: board.build(), solution: { digits } },
  };
}
