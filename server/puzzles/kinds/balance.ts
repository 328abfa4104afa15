import type { MotifOptions } from '../../../art/motifs';
import { COLORS, type Color, INK, PALETTE, put, thing, toSvg, write } from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';
import { toLevel } from '../toLevel';

interface Load {
  /** Names of drawings; with a colour behind a space when they are closed and only differ in it. */
  things: string[];
  balls: number;
  /** In place of the balls that have to be found. */
  isAsked?: boolean;
}

const only = (...things: string[]): Load => ({ things, balls: 0 });
/** Nobody can see how heavy they are: a house that weighs less than a turtle would only puzzle a child. */
const CLOSED = ['present', 'backpack'];

function getDrawing(thing: string): [name: string, options: MotifOptions] {
  const [name, color] = thing.split(' ');
  return [name, color ? { color: COLORS[color as Color] } : {}];
}

const WIDTH = 276;
const HEIGHT = 226;

function drawLoad({ things, balls, isAsked }: Load, x: number, y: number): string {
  const size = things.length > 1 ? 54 : 64;
  const width = things.length * size + (isAsked ? 54 : balls ? Math.min(balls, 3) * 23 : 0);
  let left = x - width / 2;
  const body = things.map(name => {
    left += size;
    const [drawing, options] = getDrawing(name);
    return put(drawing, left - size / 2, y - size / 2 - 2, size, options);
  });
  if (isAsked) {
    const middle = left + 27;
    body.push(
      `<circle cx="${middle}" cy="${y - 30}" r="26" fill="#FFF6D9" stroke="${PALETTE.orange}" stroke-width="5"/>`,
    );
    body.push(write('?', middle, y - 30, 30, PALETTE.orange));
  }
  // Piled up in threes, so that they can be counted.
  for (let ball = 0; ball < balls; ball++) {
    const [column, row] = [ball % 3, Math.floor(ball / 3)];
    body.push(
      `<circle cx="${left + 12 + column * 23}" cy="${y - 13 - row * 22}" r="10.500" fill="${PALETTE.blue}" stroke="${INK}" stroke-width="2.500"/>`,
    );
  }
  return body.join('');
}

/** `tilt`: 1 when the left side goes down, -1 for the right side, 0 in balance. */
function drawScales(left: Load, right: Load, tilt: number, x: number, y = 0): string {
  const line = `stroke="${INK}" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"`;
  const [leftY, rightY] = [150 + tilt * 22, 150 - tilt * 22];
  const pan = (centerX: number, panY: number) =>
    `<path d="M${centerX - 64} ${panY}H${centerX + 64}C${centerX + 58} ${panY + 24} ${centerX - 58} ${panY + 24} ${centerX - 64} ${panY}Z" fill="${PALETTE.teal}" ${line}/>`;
  const arm = `<path d="M70 ${leftY + 16}L138 186 206 ${rightY + 16}" fill="none" stroke="${INK}" stroke-width="17" stroke-linecap="round" stroke-linejoin="round"/><path d="M70 ${leftY + 16}L138 186 206 ${rightY + 16}" fill="none" stroke="${PALETTE.yellow}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`;
  const foot = `<path d="M138 180L172 222H104Z" fill="${PALETTE.orange}" ${line}/>`;
  return `<g transform="translate(${x} ${y})">${foot}${arm}${pan(70, leftY)}${pan(206, rightY)}${drawLoad(left, 70, leftY)}${drawLoad(right, 206, rightY)}</g>`;
}

function permutations<Item>(items: readonly Item[]): Item[][] {
  if (items.length < 2) return [[...items]];
  return items.flatMap((item, at) =>
    permutations([...items.slice(0, at), ...items.slice(at + 1)]).map(rest => [item, ...rest]),
  );
}

/** Things from heavy to light; the scales tell just enough to know the first or the last. */
function compareWeights(random: Random, level: number): Puzzle {
  const kind = random.pick(CLOSED);
  const order = random.sample(Object.keys(COLORS), level + 2).map(color => `${kind} ${color}`);
  const heavy = random.chance(0.6);
  const pairs = order.flatMap((a, at) => order.slice(at + 1).map(b => [a, b]));
  const end = (row: string[]) => (heavy ? row[0] : row[row.length - 1]);
  const orders = permutations(order);
  const isClear = (shown: string[][]) =>
    orders.every(row => end(row) === end(order) || shown.some(([a, b]) => row.indexOf(a) > row.indexOf(b)));
  let shown: string[][];
  do shown = random.sample(pairs, order.length - 1);
  while (!isClear(shown));
  const scales = shown.map(([a, b], at) => {
    const isLeft = random.chance(0.5);
    return drawScales(only(isLeft ? a : b), only(isLeft ? b : a), isLeft ? 1 : -1, at * (WIDTH + 10));
  });
  return {
    question: heavy ? 'heaviest' : 'lightest',
    scene: toSvg(scales.length * (WIDTH + 10) - 10, HEIGHT, scales.join('')),
    answer: {
      form: 'choice',
      cards: random.shuffle(order).map(name => ({ picture: thing(...getDrawing(name)), isRight: name === end(order) })),
    },
  };
}

interface Equation {
  left: Load;
  right: Load;
}

const weight = ({ things, balls }: Load, weights: Record<string, number>) =>
  things.reduce((sum, name) => sum + weights[name], balls);

/** Scales in balance; the last one asks for balls. Every weight from 1 to 12 was tried: there is one answer. */
function weighWithBalls(random: Random, level: number): Puzzle {
  const [a, b] = random.sample(DISTINCT, 2);
  for (;;) {
    const weights: Record<string, number> = { [a]: random.int(2, 5), [b]: random.int(1, 6) };
    const [wa, wb] = [weights[a], weights[b]];
    const known: Equation[] = [];
    let asked: Load = only(b);
    const balls = (count: number): Load => ({ things: [], balls: count });
    if (level === 3) {
      known.push({ left: only(a), right: balls(wa) });
      asked = random.chance(0.5) ? only(a, a) : { things: [a], balls: random.int(1, 3) };
    } else if (level === 4) {
      known.push({ left: only(a), right: balls(wa) }, { left: only(b), right: { things: [a], balls: wb - wa } });
      if (random.chance(0.5)) asked = only(a, b);
    } else if (level === 5) {
      known.push(
        { left: { things: [a], balls: 2 }, right: balls(wa + 2) },
        { left: only(a, b), right: balls(wa + wb) },
      );
    } else {
      known.push(
        { left: only(a, b), right: balls(wa + wb) },
        { left: only(a), right: { things: [b], balls: wa - wb } },
      );
    }
    const loads = known.flatMap(({ left, right }) => [left, right]);
    if (loads.some(load => load.balls < 0 || load.balls > 12 || (!load.things.length && !load.balls))) continue;
    if (wa === wb || known.some(({ right }) => right.things.length > 0 && right.balls === 0)) continue;

    const answers = new Set<number>();
    for (let first = 1; first <= 12; first++) {
      for (let second = 1; second <= 12; second++) {
        const guess = { [a]: first, [b]: second };
        if (known.every(({ left, right }) => weight(left, guess) === weight(right, guess)))
          answers.add(weight(asked, guess));
      }
    }
    if (answers.size !== 1) continue;
    const [value] = answers;
    const draw = (end: Load) =>
      toSvg(
        (known.length + 1) * (WIDTH + 10) - 10,
        HEIGHT,
        known.map(({ left, right }, at) => drawScales(left, right, 0, at * (WIDTH + 10))).join('') +
          drawScales(asked, end, 0, known.length * (WIDTH + 10)),
      );
    return {
      question: 'weigh',
      values: { answer: value },
      scene: draw({ things: [], balls: 0, isAsked: true }),
      solved: draw({ things: [], balls: value }),
      answer: { form: 'number', value },
    };
  }
}

export const balance: Generator = (random, demand) => {
  const level = toLevel(demand);
  return level <= 2 ? compareWeights(random, level) : weighWithBalls(random, level);
};
