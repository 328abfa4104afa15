import { drawMotif } from '../../../art/motifs';
import { climb } from '../climb';
import { COLOR_NAMES, COLORS, type Color, FOUND, INK, PALETTE, stand, toSvg, write } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { SHAPES, type Shape } from '../shapes';
import { DISTINCT } from '../things';
import { tellSteps } from './completeWall';

/** A drawing around the middle of its foot, about as wide as it is high. */
type Draw = (x: number, y: number, size: number) => string;

const WIDTH = 276;
const HEIGHT = 226;
const GAP = 10;
/** How far the lower scales reach up between the feet of the upper ones. */
const FEET = 34;

interface Scales {
  left: readonly Draw[];
  right: readonly Draw[];
  /** 1 when the left side goes down, -1 for the right side; otherwise in balance. */
  tilt?: number;
}

function drawScales({ left, right, tilt = 0 }: Scales, size: number, x: number, y: number): string {
  const drawLoad = (things: readonly Draw[], middle: number, foot: number) =>
    things.map((draw, at) => draw(middle + (at - (things.length - 1) / 2) * size, foot, size)).join('');
  const line = `stroke="${INK}" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"`;
  const [leftY, rightY] = [150 + tilt * 22, 150 - tilt * 22];
  const pan = (centerX: number, panY: number) =>
    `<path d="M${centerX - 64} ${panY}H${centerX + 64}C${centerX + 58} ${panY + 24} ${centerX - 58} ${panY + 24} ${centerX - 64} ${panY}Z" fill="${PALETTE.teal}" ${line}/>`;
  const arm = `<path d="M70 ${leftY + 16}L138 186 206 ${rightY + 16}" fill="none" stroke="${INK}" stroke-width="17" stroke-linecap="round" stroke-linejoin="round"/><path d="M70 ${leftY + 16}L138 186 206 ${rightY + 16}" fill="none" stroke="${PALETTE.yellow}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`;
  const foot = `<path d="M138 180L172 222H104Z" fill="${PALETTE.orange}" ${line}/>`;
  return `<g transform="translate(${x} ${y})">${foot}${arm}${pan(70, leftY)}${pan(206, rightY)}${drawLoad(left, 70, leftY)}${drawLoad(right, 206, rightY)}</g>`;
}

/** Everything is drawn in one size, as large as the fullest pan allows: a bigger apple would look heavier. */
function drawRow(scales: readonly Scales[]): string {
  const most = Math.max(...scales.flatMap(({ left, right }) => [left.length, right.length]));
  const size = Math.min(92, (most > 2 ? 150 : 136) / most);
  const step = WIDTH + GAP;
  if (scales.length < 3) {
    const row = scales.map((one, at) => drawScales(one, size, at * step, 0));
    return toSvg(scales.length * step - GAP, HEIGHT, row.join(''));
  }
  // The last ones stand alone between the feet of the others. Nothing reaches higher than the things on the pans.
  const top = 136 - size - (scales.some(({ tilt }) => tilt) ? 22 : 0);
  const [first, second, last] = scales;
  const lower = HEIGHT - top - FEET;
  return toSvg(
    2 * step - GAP,
    lower + HEIGHT - top,
    drawScales(first, size, 0, -top) +
      drawScales(second, size, step, -top) +
      drawScales(last, size, step / 2, lower - top),
  );
}

/**
 * Scales compare parcels, which don't show how heavy they are. A house that weighs less than a turtle would confuse.
 */
interface Parcel {
  shape: Shape;
  color: Color;
}

const drawParcel = ({ shape, color }: Parcel) =>
  drawMotif('square', { color: COLORS[color] }) +
  `<circle cx="50" cy="50" r="29" fill="#FFFFFF" stroke="${INK}" stroke-width="3"/>` +
  drawMotif(shape, { color: INK, outline: false, x: 31, y: 31, size: 38 });

const load =
  (parcel: Parcel): Draw =>
  (x, y, size) =>
    `<g transform="translate(${x - size / 2} ${y - size * 0.94}) scale(${size / 100})">${drawParcel(parcel)}</g>`;

function makeParcels(random: Random, count: number): Parcel[] {
  const colors = random.shuffle(COLOR_NAMES);
  return random.sample(SHAPES, count).map((shape, at) => ({ shape, color: colors[at] }));
}

function permutations<Item>(items: readonly Item[]): Item[][] {
  if (items.length < 2) return [[...items]];
  return items.flatMap((item, at) =>
    permutations([...items.slice(0, at), ...items.slice(at + 1)]).map(rest => [item, ...rest]),
  );
}

type Asked = 'heaviest' | 'lightest' | 'middle';

const toCards = (random: Random, parcels: readonly Parcel[], right: Parcel): Puzzle['answer'] => ({
  form: 'choice',
  cards: random.shuffle(parcels).map(one => ({ picture: toSvg(100, 100, drawParcel(one)), isRight: one === right })),
});

/** The scales show just enough to find the parcel that is asked for. The order of the others may stay open. */
const compareWeights =
  (count: 2 | 3 | 4, ...questions: Asked[]) =>
  (random: Random): Puzzle => {
    const question = random.pick(questions);
    const order = makeParcels(random, count);
    const find = (row: Parcel[]) => row[{ heaviest: 0, middle: 1, lightest: count - 1 }[question]];
    const pairs = order.flatMap((a, at) => order.slice(at + 1).map(b => [a, b]));
    const orders = permutations(order);
    const isClear = (shown: Parcel[][]) =>
      orders.every(row => find(row) === find(order) || shown.some(([a, b]) => row.indexOf(a) > row.indexOf(b)));
    let shown: Parcel[][];
    // The right parcel is on two scales at most, so that it doesn't stand out.
    do shown = random.sample(pairs, question === 'middle' ? pairs.length : count - 1);
    while (!isClear(shown) || shown.filter(pair => pair.includes(find(order))).length > 2);
    const scales = shown.map(
      ([a, b]): Scales =>
        random.chance(0.5)
          ? { left: [load(a)], right: [load(b)], tilt: 1 }
          : { left: [load(b)], right: [load(a)], tilt: -1 },
    );
    return { question, scene: drawRow(scales), answer: toCards(random, order, find(order)) };
  };

/** Balls in a pile of threes, so that they can be counted. */
const pile =
  (count: number): Draw =>
  (x, y, size) => {
    const ball = Math.min(30, size / 3);
    const left = x - ((Math.min(count, 3) - 1) * ball) / 2;
    return Array.from({ length: count }, (_, at) => {
      const [column, row] = [at % 3, Math.floor(at / 3)];
      return `<circle cx="${left + column * ball}" cy="${y - 3 - ball * (row * 0.97 + 0.5)}" r="${ball * 0.45}" fill="${PALETTE.blue}" stroke="${INK}" stroke-width="2.500"/>`;
    }).join('');
  };

const askForBalls: Draw = (x, y, size) => {
  const radius = Math.min(38, size * 0.55);
  return (
    `<circle cx="${x}" cy="${y - radius - 5}" r="${radius}" fill="#FFF6D9" stroke="${PALETTE.orange}" stroke-width="5"/>` +
    write('?', x, y - radius - 5, radius * 1.2, PALETTE.orange)
  );
};

type Weights = Record<string, number>;

/** The weight of what lies on a pan. "a 2" is the thing "a" with two balls. */
const weigh = (load: string, weights: Weights): number =>
  load.split(' ').reduce((sum, part) => sum + (weights[part] ?? Number(part)), 0);

const HEAVIEST = 12;

/**
 * Scales in balance, of which the last ask how many balls `asked` weighs. In the others, # stands for the balls that
 * bring them into balance. All possible weights are tried, so that only one answer fits.
 */
function weighWithBalls(asked: string, ...scales: string[]) {
  const hasSecond = scales.some(line => line.includes('b'));
  return (random: Random): Puzzle => {
    for (;;) {
      const weights: Weights = { a: random.int(2, 6), b: random.int(1, 7) };
      const known = scales.map(line => {
        const [left, right] = line.split(' = ');
        const given = right.replace(/ ?#/, '');
        const balls = weigh(left, weights) - (given ? weigh(given, weights) : 0);
        return {
          left,
          right: right.replace('#', String(balls)),
          fits: right.includes('#') ? balls > 0 && balls < 10 : !balls,
        };
      });
      if (weights.a === weights.b || known.some(({ fits }) => !fits)) continue;

      const answers = new Set<number>();
      for (let a = 1; a <= HEAVIEST; a++) {
        for (let b = 1; b <= (hasSecond ? HEAVIEST : 1); b++) {
          if (known.every(({ left, right }) => weigh(left, { a, b }) === weigh(right, { a, b })))
            answers.add(weigh(asked, { a, b }));
        }
      }
      const [value] = answers;
      if (answers.size !== 1 || value > 9) continue;

      const names = random.sample(DISTINCT, 2);
      const drawPan = (pan: string, isSolved: boolean) =>
        pan.split(' ').map((part): Draw => {
          if (!weights[part]) return pile(Number(part));
          const name = names[part === 'a' ? 0 : 1];
          return (x, y, size) =>
            stand(name, x, y - size / 2 - 1, size) +
            (isSolved
              ? `<circle cx="${x}" cy="${y - size * 0.4}" r="${size * 0.22}" fill="#FFFFFF" stroke="${FOUND}" stroke-width="2.500"/>` +
                write(String(weights[part]), x, y - size * 0.4, size * 0.28, FOUND)
              : '');
        });
      const draw = (isSolved: boolean) =>
        drawRow([
          ...known.map(({ left, right }) => ({ left: drawPan(left, isSolved), right: drawPan(right, isSolved) })),
          { left: drawPan(asked, isSolved), right: [isSolved ? pile(value) : askForBalls] },
        ]);
      const tell = (pan: string) => pan.replace(/[ab]/g, name => String(weights[name])).replace(/ /g, ' + ');
      const steps = [...known.flatMap(({ left, right }) => [right, left]), asked]
        .filter(pan => pan.includes(' '))
        .map(pan => `${tell(pan)} = ${weigh(pan, weights)}`);
      return {
        // The hints differ. Where balls lie beside things, some are taken from both pans; otherwise equal things are
        // exchanged.
        question: scales.some(line => /\d/.test(line)) ? 'weighLess' : 'weigh',
        rule: 'steps',
        values: { answer: value, steps: tellSteps(steps) },
        scene: draw(false),
        solved: draw(true),
        answer: { form: 'number', value },
      };
    }
  };
}

export const balance = climb({
  4: [
    [0, compareWeights(2, 'heaviest')],
    [1, compareWeights(3, 'heaviest')],
    [2, compareWeights(2, 'lightest')],
    [3, compareWeights(3, 'heaviest', 'lightest')],
    [5, compareWeights(3, 'middle')],
    [6, compareWeights(4, 'heaviest', 'lightest')],
    [7, weighWithBalls('a a', 'a = #')],
    [9, weighWithBalls('a', 'a a = #')],
  ],
  6: [
    [0, compareWeights(3, 'heaviest', 'lightest')],
    [0, compareWeights(3, 'middle')],
    [1, weighWithBalls('a a', 'a = #')],
    [2, compareWeights(4, 'heaviest', 'lightest')],
    [3, weighWithBalls('a', 'a a = #')],
    [5, weighWithBalls('b', 'a = #', 'b = a #')],
    [7, weighWithBalls('a', 'a 2 = #')],
    [9, weighWithBalls('a b', 'b = #', 'a = b b')],
  ],
  7: [
    [0, compareWeights(4, 'heaviest', 'lightest')],
    [0, weighWithBalls('a', 'a a = #')],
    [1, weighWithBalls('b', 'a = #', 'b = a #')],
    [3, weighWithBalls('a', 'a 2 = #')],
    [4, weighWithBalls('a b', 'b = #', 'a = b b')],
    [6, weighWithBalls('b', 'a 2 = #', 'a b = #')],
    [8, weighWithBalls('a', 'b = #', 'a a = b #')],
  ],
  9: [
    [0, weighWithBalls('a b', 'b = #', 'a = b b')],
    [0, weighWithBalls('b', 'a 2 = #', 'a b = #')],
    [2, weighWithBalls('a', 'b = #', 'a a = b #')],
    [4, weighWithBalls('a', 'a b = #', 'a b b = #')],
    [7, weighWithBalls('b', 'a b = #', 'a = b #')],
  ],
  18: [
    [0, weighWithBalls('a', 'b = #', 'a a = b #')],
    [0, weighWithBalls('a', 'a b = #', 'a b b = #')],
    [2, weighWithBalls('b', 'a b = #', 'a = b #')],
    [5, weighWithBalls('a', 'a a b = #', 'a b b = #')],
  ],
});
