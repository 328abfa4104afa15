/*
 * Checks the judge on all figures with strokes made mostly from their own lines, some of which
 * must write the figure and some must not. `draw` plays the strokes with a single finger and gives
 * the progress, on which `isWritten` decides. No clock is involved, so a rest of the hand is
 * expressed by calling `calmDown`. The measured lines in `ALL` are shared by the tests and must
 * not be changed in place.
 */
import type { Point } from '#contract/arrange';
import { type Line, measureLine } from '../line';
import { FIGURES } from './figures';
import { calmDown, type Finger, isWritten, moveFinger, type Progress, START } from './judge';

const ALL = Object.entries(FIGURES).flatMap(([type, set]) =>
  Object.entries(set).map(([name, paths]) => ({ title: `${type} ${name}`, lines: paths.map(measureLine) })),
);
const getLines = (type: string, name: string) => FIGURES[type][name].map(measureLine);

/** Draws these strokes one after another. The finger is lifted after each. */
function draw(lines: readonly Line[], strokes: readonly (readonly Point[])[], progress = START): Progress {
  // Progress passes from stroke to stroke, straying included. Once that exceeds the judge's
  // patience, later strokes write nothing.
  for (const stroke of strokes) {
    let finger: Finger | null = null;
    for (const point of stroke) ({ progress, finger } = moveFinger(lines, progress, finger, point));
  }
  return progress;
}

/** An unsteady hand. It trembles at a high `pace`, and drifts to one side of the line at a low one. */
const waver = (amount: number, pace: number) => (point: Point, i: number) => ({
  x: point.x + amount * Math.sin(1 + i * pace),
  y: point.y + amount * Math.cos(2 + i * pace * 0.7),
});

/**
 * With a count of 9, a line of 30 places keeps 0, 9, 18, 27 and 29. Without the last one the
 * stroke could stop short of the end.
 */
const every = (count: number) => (_: Point, i: number, line: Line) => i % count === 0 || i === line.length - 1;
/** A zigzag over the whole figure, with lines `gap` apart that end `beyond` its sides. */
function fill(lines: readonly Line[], gap: number, beyond: number): Point[] {
  const [xs, ys] = [lines.flat().map(({ x }) => x), lines.flat().map(({ y }) => y)];
  const [left, right, top] = [Math.min(...xs) - beyond, Math.max(...xs) + beyond, Math.min(...ys) - beyond];
  // Heights from 0 to 280 with a gap of 28 and 60 beyond give 400 / 28, so 15 points. The last is
  // at 332, within the lower limit of 340.
  const count = Math.ceil((Math.max(...ys) + beyond - top) / gap);
  return Array.from({ length: count }, (_, i) => ({ x: i % 2 ? right : left, y: top + i * gap }));
}

test.each([
  ['along the middle', (line: Line) => [...line]],
  ['with a trembling hand', (line: Line) => line.map(waver(28, 0.7))],
  ['beside the line', (line: Line) => line.map(waver(20, 0.03))],
  ['so fast that few places are reported', (line: Line) => line.filter(every(9))],
])('every figure is written %s', (_, toStroke) => {
  // Collects the figures that fail, so that the message names them all and not just the first.
  const open = ALL.filter(({ lines }) => !isWritten(lines, draw(lines, lines.map(toStroke))));
  expect(open.map(({ title }) => title)).toEqual([]);
});

/** Goes on a little in the direction of the line, as nobody stops exactly at its end. */
function overshoot(line: Line): Point[] {
  // The last point lies 2.5 times as far beyond the end as the eighth place from the end lies
  // before it. A shorter line uses its first place.
  const [before, end] = [line.at(-8) ?? line[0], line[line.length - 1]];
  return [...line, { x: end.x + 2.5 * (end.x - before.x), y: end.y + 2.5 * (end.y - before.y) }];
}

test('every figure is written without lifting the finger, a little beyond the end of each line', () => {
  // All lines form one stroke, so the way between them is drawn too. The judge makes up for it as
  // the hand nears the next beginning.
  const open = ALL.filter(({ lines }) => !isWritten(lines, draw(lines, [lines.flatMap(overshoot)])));
  expect(open.map(({ title }) => title)).toEqual([]);
});

const pairs = (points: readonly Point[]) => points.slice(1).map((point, i) => [points[i], point]);

test('a half-written line may be begun again, also after scribbling, once the hand has rested', () => {
  const open = ALL.filter(({ lines }) => {
    const begun = lines.map(line => line.map(waver(28, 0.7))).flatMap(line => [line.slice(0, line.length / 2), line]);
    const scribbled = draw(lines, [fill(lines, 24, 60)]);
    // `calmDown` clears the straying but keeps what the scribbling has written.
    return !isWritten(lines, draw(lines, begun)) || !isWritten(lines, draw(lines, lines, calmDown(scribbled)));
  });
  expect(open.map(({ title }) => title)).toEqual([]);
});

// A tap only puts the finger down, which finishes no line of more than one place. Lines are copied
// before `reverse`, which works in place.
test.each([
  ['filling it from side to side', (lines: readonly Line[]) => [fill(lines, 16, 45)]],
  ['filling it in wide sweeps', (lines: readonly Line[]) => [fill(lines, 28, 60)]],
  ['crossing it again and again', (lines: readonly Line[]) => pairs(fill(lines, 28, 60))],
  ['tapping along its lines', (lines: readonly Line[]) => lines.flatMap(line => line.map(point => [point]))],
  ['every line from its end', (lines: readonly Line[]) => lines.map(line => [...line].reverse())],
])('no figure is written by %s', (_, toStrokes) => {
  const written = ALL.filter(({ lines }) => isWritten(lines, draw(lines, toStrokes(lines))));
  expect(written.map(({ title }) => title)).toEqual([]);
});

/** Strokes from anywhere to anywhere about the figure, the same at each run. */
function doodle(lines: readonly Line[], seed: number): Point[][] {
  const [xs, ys] = [lines.flat().map(({ x }) => x), lines.flat().map(({ y }) => y)];
  const throwDice = () => {
    // The product stays below 2 ** 53 and is therefore exact. A seed of 0 would give nothing but
    // 0.
    seed = (seed * 48271) % 2147483647;
    return seed / 2147483647;
  };
  const pick = (values: number[]) => {
    const [first, last] = [Math.min(...values) - 45, Math.max(...values) + 45];
    return first + (last - first) * throwDice();
  };
  return Array.from({ length: 40 }, () => [0, 1].map(() => ({ x: pick(xs), y: pick(ys) })));
}

test('random strokes rarely write a figure, as when the first ones follow a simple stem by chance', () => {
  const seeds = Array.from({ length: 20 }, (_, i) => 1000 + i * 7919);
  const countWritten = (lines: readonly Line[]) =>
    seeds.filter(seed => isWritten(lines, draw(lines, doodle(lines, seed)))).length;
  // Up to 5 of the 20 seeds may write a figure; it is listed from the sixth on.
  const written = ALL.filter(({ lines }) => countWritten(lines) > seeds.length / 4);
  expect(written.map(({ title }) => title)).toEqual([]);
});

test.each(['shapes circle', 'digits 3', 'digits 8', 'smallLetters e', 'capitalLetters L', 'capitalLetters V'])(
  'no short cut leads through %s',
  title => {
    const { lines } = ALL.find(figure => figure.title === title)!;
    // Each line becomes one straight movement from its first place to its last. `moveFinger`
    // judges it in small parts, so arriving at the end isn't enough.
    const ends = lines.map(line => [line[0], line[line.length - 1]]);
    expect(isWritten(lines, draw(lines, ends))).toBe(false);
  },
);

test('a finger that slips off or is lifted goes on where the ink ends', () => {
  const lines = getLines('digits', '1');
  const [line] = lines;
  const half = draw(lines, [line.slice(0, 40)]);
  // 90 to the side is beyond both the corridor of 46 and the grasp of 50.
  const away = line.slice(40, 60).map(({ x, y }) => ({ x: x + 90, y }));
  const slipped = draw(lines, [away], half);
  expect(slipped.place).toBe(half.place);
  expect(isWritten(lines, draw(lines, [line.slice(half.place)], slipped))).toBe(true);
});

test('lines are written in their order, and those that follow on without lifting the finger', () => {
  const B = getLines('capitalLetters', 'B');
  // The stem is missing, so neither bowl counts. `toMatchObject` leaves `strayed` unchecked.
  expect(draw(B, [B[2], B[1]])).toMatchObject({ line: 0, place: 0 });
  expect(isWritten(B, draw(B, [B[0], [...B[1], ...B[2]]]))).toBe(true);
});
