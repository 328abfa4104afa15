import { climb } from '../climb';
import { INK, PALETTE, panel, put, ring, toSvg } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { scatter } from '../scatter';
import { DISTINCT, SIDED } from '../things';
import { countBlocks } from './countBlocks';

const WIDTH = 620;
const HEIGHT = 270;

function drawPlate(random: Random, name: string, count: number, size: number): string {
  const [width, height] = [232, 126];
  const places = scatter(random, count, { width, height, size });
  const plate =
    `<ellipse cx="145" cy="86" rx="141" ry="74" fill="#CFD9EF"/><ellipse cx="145" cy="78" rx="141" ry="74" fill="#FFFFFF" stroke="${INK}" stroke-width="4"/>` +
    '<ellipse cx="145" cy="78" rx="116" ry="56" fill="#EEF3FD"/>';
  return toSvg(290, 164, plate + places.map(({ x, y }) => put(name, x + 29, y + 15, size)).join(''));
}

interface PlatesPlan {
  /** From the most to the fewest. */
  counts: readonly (readonly number[])[];
  question: 'most' | 'fewest';
  /** A few big things beside many small ones: only counting tells. */
  withSizes?: boolean;
}

function comparePlates({ counts: choices, question, withSizes }: PlatesPlan) {
  return (random: Random): Puzzle => {
    const name = random.pick(DISTINCT);
    const counts = random.pick(choices);
    const asked = question === 'most' ? counts[0] : counts[counts.length - 1];
    const sizes = withSizes ? random.shuffle([40, 56, 48, 40]) : [];
    const cards = counts.map((count, at) => ({
      picture: drawPlate(random, name, count, Math.min(sizes[at] ?? 56, count > 6 ? 50 : 56)),
      isRight: count === asked,
    }));
    return { question, values: { answer: asked }, answer: { form: 'choice', cards: random.shuffle(cards) } };
  };
}

/** Numbers near the right one, in order; each place is right as often as any other. */
function makeNumberCards(random: Random, value: number) {
  const count = 4;
  const first = value - random.int(0, Math.min(value, count) - 1);
  return Array.from({ length: count }, (_, at) => ({ text: String(first + at), isRight: first + at === value }));
}

const countThings =
  (from: number, to: number) =>
  (random: Random): Puzzle => {
    const name = random.pick(DISTINCT);
    const count = random.int(from, to);
    const size = count > 7 ? 74 : 88;
    const places = scatter(random, count, { width: WIDTH - 40, height: HEIGHT - 40, size });
    const scene = toSvg(
      WIDTH,
      HEIGHT,
      panel(4, 4, WIDTH - 8, HEIGHT - 8, { fill: '#F1F5FF' }) +
        places.map(({ x, y }) => put(name, x + 20, y + 20, size)).join(''),
    );
    return {
      question: 'howMany',
      values: { answer: count },
      scene,
      answer: { form: 'choice', cards: makeNumberCards(random, count) },
    };
  };

interface One {
  name: string;
  flip?: boolean;
}

/** A crowd of things; the asked ones get a ring once it is solved. */
function drawCrowd(random: Random, things: One[], asked: One, withFrame: boolean): Pick<Puzzle, 'scene' | 'solved'> {
  const left = withFrame ? 150 : 10;
  const places = scatter(random, things.length, { width: WIDTH - left - 20, height: HEIGHT - 20, size: 62 });
  const frame = withFrame
    ? panel(14, 80, 110, 110, { fill: '#FFF6D9', line: PALETTE.orange, lineWidth: 6 }) +
      put(asked.name, 69, 135, 80, asked)
    : '';
  const [scene, solved] = [false, true].map(isSolved =>
    toSvg(
      WIDTH,
      HEIGHT,
      panel(left - 6, 4, WIDTH - left + 2, HEIGHT - 8, { fill: '#F1F5FF' }) +
        frame +
        things
          .map((one, at) => {
            const [x, y] = [places[at].x + left + 5, places[at].y + 10];
            return (isSolved && one === asked ? ring(x, y, 70) : '') + put(one.name, x, y, 62, { flip: one.flip });
          })
          .join(''),
    ),
  );
  return { scene, solved };
}

const repeat = (one: One, count: number) => Array.from({ length: count }, () => one);

/** The child counts what looks like the thing in the frame. With `isSided`, others of its kind look the other way. */
const countAlike =
  (from: number, to: number, isSided = false) =>
  (random: Random): Puzzle => {
    const value = random.int(from, to);
    const asked: One = isSided
      ? { name: random.pick(SIDED), flip: random.chance(0.5) }
      : { name: random.pick(DISTINCT) };
    const others = random.sample<string>(
      (isSided ? SIDED : DISTINCT).filter(name => name !== asked.name),
      2,
    );
    const rest = Math.min(15, value * 2 + 3) - value;
    const twins = isSided ? Math.ceil(rest / 2) : 0;
    const first = Math.ceil((rest - twins) / 2);
    const things = [
      ...repeat(asked, value),
      ...repeat({ name: asked.name, flip: !asked.flip }, twins),
      ...repeat({ name: others[0], flip: asked.flip }, first),
      ...repeat({ name: others[1], flip: asked.flip }, rest - twins - first),
    ];
    return {
      question: isSided ? 'howManyFacing' : 'howManyLike',
      values: { answer: value },
      ...drawCrowd(random, things, asked, true),
      answer: { form: 'number', value },
    };
  };

const countMore =
  (highest: number) =>
  (random: Random): Puzzle => {
    const [asked, other] = random.sample(DISTINCT, 2).map(name => ({ name }));
    const more = random.int(Math.ceil(highest / 2) + 1, highest);
    const less = random.int(Math.max(2, more - 5), more - 1);
    return {
      question: 'howManyMore',
      values: { more, less, answer: more - less },
      ...drawCrowd(random, [...repeat(asked, more), ...repeat(other, less)], asked, false),
      answer: { form: 'number', value: more - less },
    };
  };

const FAR = [
  [5, 3, 1],
  [5, 2, 1],
  [4, 2, 1],
];
const NEAR = [
  [5, 4, 2],
  [4, 3, 2],
  [5, 4, 3],
  [4, 3, 1],
];
const MANY = [
  [7, 6, 5, 4],
  [8, 7, 5, 4],
  [8, 6, 5, 3],
  [6, 5, 4, 3],
];

export const countAndCompare = climb({
  4: [
    [0, comparePlates({ counts: FAR, question: 'most' })],
    [0, countThings(2, 5)],
    [1, comparePlates({ counts: FAR, question: 'fewest' })],
    [2, comparePlates({ counts: NEAR, question: 'most' })],
    [3, countThings(4, 8)],
    [4, comparePlates({ counts: NEAR, question: 'fewest' })],
    [5, comparePlates({ counts: NEAR, question: 'most', withSizes: true })],
    [6, countThings(6, 10)],
    [7, countAlike(3, 6)],
    [8, comparePlates({ counts: MANY, question: 'fewest', withSizes: true })],
    [9, countAlike(3, 5, true)],
  ],
  6: [
    [0, countAlike(4, 8)],
    [0, comparePlates({ counts: MANY, question: 'most', withSizes: true })],
    [1, countMore(7)],
    [2, countAlike(3, 6, true)],
    [3, countBlocks('blocks', 2, 2, 2)],
    [4, countMore(9)],
    [5, countAlike(5, 8, true)],
    [6, countBlocks('blocks', 2, 2, 3)],
    [7, countBlocks('blocksMissing', 2, 2, 2)],
    [9, countBlocks('blocks', 2, 3, 3)],
  ],
  7: [
    [0, countMore(9)],
    [0, countBlocks('blocks', 2, 2, 3)],
    [1, countBlocks('blocksMissing', 2, 2, 2)],
    [2, countBlocks('blocks', 3, 2, 3)],
    [3, countBlocks('blocksMissing', 2, 2, 3)],
    [5, countBlocks('blocks', 3, 3, 3)],
    [6, countBlocks('blocksHidden', 2, 3, 3)],
    [8, countBlocks('blocksMissing', 2, 3, 3)],
    [9, countBlocks('blocksHidden', 3, 3, 3)],
  ],
  9: [
    [0, countBlocks('blocks', 3, 3, 3)],
    [0, countBlocks('blocksMissing', 2, 3, 3)],
    [1, countBlocks('blocksHidden', 2, 3, 3)],
    [3, countBlocks('blocks', 3, 3, 4)],
    [4, countBlocks('blocksMissing', 3, 3, 3)],
    [6, countBlocks('blocksHidden', 3, 3, 3)],
    [8, countBlocks('blocksMissing', 3, 3, 4)],
    [9, countBlocks('blocksHidden', 3, 3, 4)],
  ],
  18: [
    [0, countBlocks('blocksMissing', 3, 3, 3)],
    [0, countBlocks('blocksHidden', 3, 3, 3)],
    [3, countBlocks('blocksMissing', 3, 3, 4)],
    [5, countBlocks('blocksHidden', 4, 3, 4)],
    [7, countBlocks('blocksMissing', 4, 3, 4)],
    [8, countBlocks('blocksHidden', 4, 4, 4)],
  ],
});
