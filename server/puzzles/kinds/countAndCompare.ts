import { climb } from '../climb';
import { INK, PALETTE, panel, put, ring, shade, toSvg, write } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { scatter } from '../scatter';
import { DISTINCT, SIDED } from '../things';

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

/** Only what looks like the one in the frame counts; `isSided`: others of its kind look the other way. */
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
      question: 'howManyLike',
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

const BLOCK = 46;
const [ACROSS, DOWN] = [BLOCK * 0.87, BLOCK * 0.5];
const PAINTS = [PALETTE.yellow, PALETTE.sky, PALETTE.pink, PALETTE.lime, PALETTE.violet];

/** A block around the middle of its top. */
function drawBlock(x: number, y: number, paint: string, opacity: number): string {
  const line = `stroke="${INK}" stroke-width="3.2" stroke-linejoin="round"`;
  return (
    `<g opacity="${opacity}">` +
    `<path d="M${x} ${y - DOWN}L${x + ACROSS} ${y}L${x} ${y + DOWN}L${x - ACROSS} ${y}Z" fill="${shade(paint, 0.45)}" ${line}/>` +
    `<path d="M${x - ACROSS} ${y}L${x} ${y + DOWN}V${y + DOWN + BLOCK}L${x - ACROSS} ${y + BLOCK}Z" fill="${paint}" ${line}/>` +
    `<path d="M${x + ACROSS} ${y}L${x} ${y + DOWN}V${y + DOWN + BLOCK}L${x + ACROSS} ${y + BLOCK}Z" fill="${shade(paint, -0.18)}" ${line}/></g>`
  );
}

interface BuildingPlan {
  /** Towers from the back to the left and to the right. */
  rows: number;
  columns: number;
  highest: number;
}

/** All of them, those that would fill the box around them, or those that nobody can see. */
type Asked = 'blocks' | 'blocksMissing' | 'blocksHidden';

/** Towers never rise towards the viewer, so the top of each is seen and nothing has to be guessed. */
function buildTowers(random: Random, { rows, columns, highest }: BuildingPlan): number[][] {
  const towers: number[][] = [];
  for (let row = 0; row < rows; row++) {
    towers.push([]);
    for (let column = 0; column < columns; column++) {
      const limit = Math.min(row ? towers[row - 1][column] : highest, column ? towers[row][column - 1] : highest);
      towers[row].push(row + column === 0 ? highest : random.int(Math.max(0, limit - 2), limit));
    }
  }
  return towers;
}

type Point = (row: number, column: number, up: number) => [x: number, y: number];

/** The floor and the two walls behind the building, a square for each block. */
function drawCorner({ rows, columns, highest }: BuildingPlan, point: Point): string {
  const line = (from: Parameters<Point>, to: Parameters<Point>) =>
    `M${point(...from).join(' ')}L${point(...to).join(' ')}`;
  const numbers = (last: number) => Array.from({ length: last + 1 }, (_, at) => at);
  const corners = [
    point(rows, 0, 0),
    point(rows, 0, highest),
    point(0, 0, highest),
    point(0, columns, highest),
    point(0, columns, 0),
    point(rows, columns, 0),
  ];
  const lines = [
    ...numbers(rows).flatMap(row => [line([row, 0, highest], [row, 0, 0]), line([row, 0, 0], [row, columns, 0])]),
    ...numbers(columns).flatMap(column => [
      line([0, column, highest], [0, column, 0]),
      line([0, column, 0], [rows, column, 0]),
    ]),
    ...numbers(highest).flatMap(up => [line([0, 0, up], [rows, 0, up]), line([0, 0, up], [0, columns, up])]),
  ];
  return (
    `<path d="M${corners.map(corner => corner.join(' ')).join('L')}Z" fill="#EEF3FD" stroke="#9FB0D6" stroke-width="5" stroke-linejoin="round"/>` +
    `<path d="${lines.join('')}" stroke="#9FB0D6" stroke-width="2.500" stroke-linecap="round"/>`
  );
}

function countBlocks(asked: Asked, rows: number, columns: number, highest: number) {
  const plan = { rows, columns, highest };
  return (random: Random): Puzzle => {
    for (;;) {
      const towers = buildTowers(random, plan);
      const heightAt = (row: number, column: number) => towers[row]?.[column] ?? 0;
      const heights = towers.flat().filter(Boolean);
      const there = heights.reduce((sum, height) => sum + height, 0);
      const gaps = towers.flatMap(line => line.map(height => highest - height)).filter(Boolean);
      const isHidden = (row: number, column: number, up: number) =>
        up < Math.min(heightAt(row, column) - 1, heightAt(row + 1, column), heightAt(row, column + 1));
      const hidden = towers
        .flatMap((line, row) =>
          line.map((_, column) => Array.from({ length: highest }, (_, up) => isHidden(row, column, up))),
        )
        .flat()
        .filter(Boolean).length;
      const value = { blocks: there, blocksMissing: gaps.reduce((sum, gap) => sum + gap, 0), blocksHidden: hidden }[
        asked
      ];
      // A single tower or a full box would be no building to think about.
      if (heights.length < 3 || gaps.length < 2 || value < 2) continue;

      const paint = random.pick(PAINTS);
      const [middle, floor] = [rows * ACROSS + 12, highest * BLOCK + 12];
      const point: Point = (row, column, up) => [
        middle + (column - row) * ACROSS,
        floor + (column + row) * DOWN - up * BLOCK,
      ];
      const towersOf = towers.flatMap((line, row) => line.map((height, column) => ({ row, column, height })));
      const draw = (isSolved: boolean) => {
        const body = asked === 'blocksMissing' ? [drawCorner(plan, point)] : [];
        for (const { row, column, height } of towersOf) {
          for (let up = 0; up < height; up++) {
            const isFaint = isSolved && asked === 'blocksHidden' && !isHidden(row, column, up);
            body.push(drawBlock(...point(row + 0.5, column + 0.5, up + 1), paint, isFaint ? 0.25 : 1));
          }
        }
        for (const { row, column, height } of isSolved && asked !== 'blocksHidden' ? towersOf : []) {
          const count = asked === 'blocks' ? height : highest - height;
          if (count) body.push(write(String(count), ...point(row + 0.5, column + 0.5, height), 26));
        }
        return toSvg((rows + columns) * ACROSS + 24, floor + (rows + columns) * DOWN + 12, body.join(''));
      };
      return {
        question: asked,
        values: { answer: value, towers: (asked === 'blocks' ? heights : gaps).join(' + ') },
        scene: draw(false),
        solved: draw(true),
        answer: { form: 'number', value },
      };
    }
  };
}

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
