import { BoardBuilder } from '../BoardBuilder';
import { INK, PALETTE, panel, put, toSvg, write } from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';
import { toLevel } from '../toLevel';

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

/** Things to count on both sides of a plus; the sum is typed. */
function addThings(random: Random): Puzzle {
  const name = random.pick(DISTINCT);
  const first = random.int(1, 3);
  const second = random.int(1, 5 - first);
  const board = new BoardBuilder(900, 300);
  const group = (count: number, x: number) =>
    panel(x - 125, 40, 250, 220, { fill: '#F1F5FF', radius: 30 }) +
    Array.from({ length: count }, (_, at) => {
      const columns = Math.min(count, 2);
      const rows = Math.ceil(count / columns);
      const inLast = at >= (rows - 1) * columns ? count - (rows - 1) * columns : columns;
      const offset = (at % columns) - (inLast - 1) / 2;
      return put(name, x + offset * 112, 150 + (Math.floor(at / columns) - (rows - 1) / 2) * 104, 96);
    }).join('');
  board.scenery(
    toSvg(900, 300, group(first, 135) + write('+', 300, 150, 80) + group(second, 465) + write('=', 640, 150, 80)),
  );
  addBox(board, 'sum', 780, 150, 170, 190, first + second);
  return {
    question: 'sum',
    answer: { form: 'board', board: board.build(), solution: { digits: { sum: String(first + second) } } },
  };
}

/** Two equations with the gap in different places. */
function completeEquations(random: Random): Puzzle {
  const board = new BoardBuilder(760, 360);
  const digits: Record<string, string> = {};
  const scene: string[] = [];
  const places = random.sample([0, 1, 2], 2);
  places.forEach((open, line) => {
    const isSum = random.chance(0.6);
    const [a, b] = [random.int(2, 6), random.int(1, 4)];
    const numbers = isSum ? [a, b, a + b] : [a + b, a, b];
    const y = 95 + line * 170;
    numbers.forEach((value, at) => {
      const x = 110 + at * 270;
      if (at !== open) {
        scene.push(panel(x - 70, y - 70, 140, 140, { fill: '#F1F5FF', radius: 30 }) + write(String(value), x, y, 76));
        return;
      }
      addBox(board, `number${line}`, x, y, 140, 140, value);
      digits[`number${line}`] = String(value);
    });
    scene.push(write(isSum ? '+' : '-', 245, y, 70) + write('=', 515, y, 70));
  });
  board.scenery(toSvg(760, 360, scene.join('')));
  return { question: 'sum', answer: { form: 'board', board: board.build(), solution: { digits } } };
}

/** Stones of a wall from its lowest row, top first. */
export function buildWall(base: number[]): number[] {
  const rows = [base];
  while (rows[0].length > 1) rows.unshift(rows[0].slice(1).map((value, at) => value + rows[0][at]));
  return rows.flat();
}

/** Whether the stones told leave one answer: they do when they fix every stone of the lowest row. */
export function isWallClear(told: number[], size: number): boolean {
  // How often each stone of the lowest row is in a stone of the wall.
  const base = Array.from({ length: size }, (_, at) =>
    buildWall(Array.from({ length: size }, (_, other) => +(at === other))),
  );
  const rows = told.map(stone => base.map(wall => wall[stone]));
  let rank = 0;
  for (let column = 0; column < size; column++) {
    const pivot = rows.findIndex((row, at) => at >= rank && Math.abs(row[column]) > 1e-9);
    if (pivot === -1) return false;
    [rows[rank], rows[pivot]] = [rows[pivot], rows[rank]];
    for (const row of rows.slice(rank + 1)) {
      const factor = row[column] / rows[rank][column];
      for (let at = column; at < size; at++) row[at] -= factor * rows[rank][at];
    }
    rank++;
  }
  return true;
}

const drawStone = (x: number, y: number, width: number, height: number) =>
  panel(x - width / 2, y - height / 2, width, height, { fill: '#F7C9A0', line: INK, lineWidth: 5, radius: 24 }) +
  `<path d="M${x - width / 2 + 25} ${y - height / 2 + 13}H${x + width / 2 - 45}" stroke="#FFE6CF" stroke-width="8" stroke-linecap="round"/>`;

function completeWall(random: Random, level: number): Puzzle {
  const size = level >= 5 ? 4 : 3;
  const count = (size * (size + 1)) / 2;
  const highest = [0, 0, 5, 9, 15, 9, 12][level];
  for (;;) {
    const base = Array.from({ length: size }, () => random.int(1, highest));
    const wall = buildWall(base);
    // More is told in a wide wall: it has to be thought through, not typed through.
    const open = random.sample(
      wall.map((_, at) => at),
      size === 3 ? 3 : 4,
    );
    const told = wall.flatMap((_, at) => (open.includes(at) ? [] : [at]));
    const openBase = open.filter(at => at >= count - size).length;
    const wanted = level === 2 ? 0 : level === 3 ? 1 : 2;
    if (wall[0] > 99 || openBase !== wanted || !isWallClear(told, size)) continue;

    const [width, height] = size === 3 ? [230, 130] : [200, 104];
    const board = new BoardBuilder(size * width + 20, size * height + 20);
    const scene: string[] = [];
    const digits: Record<string, string> = {};
    let at = 0;
    for (let row = 0; row < size; row++) {
      for (let column = 0; column <= row; column++, at++) {
        const x = board.width / 2 + (column - row / 2) * width;
        const y = 10 + (row + 0.5) * height;
        scene.push(drawStone(x, y, width - 10, height - 10));
        if (told.includes(at)) {
          scene.push(write(String(wall[at]), x, y + 3, height * 0.5));
        } else {
          digits[`stone${at}`] = String(wall[at]);
          addBox(board, `stone${at}`, x, y, width - 44, height - 30, wall[at]);
        }
      }
    }
    board.scenery(toSvg(board.width, board.height, scene.join('')));
    return { question: 'wall', answer: { form: 'board', board: board.build(), solution: { digits } } };
  }
}

export const sums: Generator = (random, demand) => {
  const level = toLevel(demand);
  if (level === 0) return addThings(random);
  return level === 1 ? completeEquations(random) : completeWall(random, level);
};
