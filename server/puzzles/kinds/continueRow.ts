import {
  COLORS,
  type Color,
  drawFigure,
  type Figure,
  figure,
  gap,
  panel,
  put,
  ring,
  SHAPES,
  thing,
  toSvg,
  write,
} from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';
import { toLevel } from '../toLevel';

/** Draws one member of the row around a point. */
type Draw<Item> = (item: Item, x: number, y: number, size: number) => string;

const WIDTH = 660;

/** The row hangs on a line like washing, with an empty place at its end. */
function drawRow<Item>(items: Item[], draw: Draw<Item>, last?: Item): string {
  const step = (WIDTH - 20) / (items.length + 1);
  const size = Math.min(104, step - 6);
  const middle = size / 2 + 22;
  const line = `<path d="M6 ${middle}H${WIDTH - 6}" stroke="#D5DDF0" stroke-width="8" stroke-linecap="round"/>`;
  const x = (at: number) => 10 + step * (at + 0.5);
  const places = items.map((item, at) => {
    const plate = panel(x(at) - size / 2, middle - size / 2, size, size, { radius: size * 0.2 });
    return plate + draw(item, x(at), middle, size * 0.78);
  });
  const end = x(items.length);
  const answer =
    last === undefined ? gap(end, middle, size) : ring(end, middle, size) + draw(last, end, middle, size * 0.78);
  return toSvg(WIDTH, size + 44, line + places.join('') + answer);
}

const PATTERNS = ['AB', 'ABC', 'AAB', 'ABB', 'AABB', 'ABCB', 'ABAC', 'ABBC'];

/** The row shows its pattern at least twice. */
function repeatThings(random: Random, level: number): Puzzle {
  const pattern = level === 0 ? 'AB' : level === 1 ? random.pick(PATTERNS.slice(1, 4)) : random.pick(PATTERNS.slice(4));
  const names = random.sample(DISTINCT, 4);
  const nameAt = (at: number) => names[pattern.charCodeAt(at % pattern.length) - 65];
  const shown = pattern.length * 2 + (level === 0 ? random.int(0, 1) : random.int(0, pattern.length === 3 ? 2 : 0));
  const row = Array.from({ length: shown }, (_, at) => nameAt(at));
  const next = nameAt(shown);
  const draw: Draw<string> = (name, x, y, size) => put(name, x, y, size);
  const cards = names.slice(0, level === 0 ? 3 : 4).map(name => ({ picture: thing(name), isRight: name === next }));
  return {
    question: 'nextThing',
    scene: drawRow(row, draw),
    solved: drawRow(row, draw, next),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

/** Shape and colour repeat, each with a beat of its own; then the dots count along as well. */
function repeatFigures(random: Random, level: number): Puzzle {
  const shapes = random.sample(SHAPES.slice(0, 4), 2);
  const colors = random.sample(Object.keys(COLORS) as Color[], 3);
  const dotBeat = 4;
  const at = (place: number): Figure => ({
    shape: shapes[place % 2],
    color: colors[place % 3],
    dots: level === 4 ? (place % dotBeat) + 1 : 0,
  });
  const shown = level === 4 ? 8 : random.int(6, 8);
  const row = Array.from({ length: shown }, (_, place) => at(place));
  const next = at(shown);
  const otherShape = shapes[(shown + 1) % 2];
  const wrong: Figure[] = [
    { ...next, shape: otherShape },
    { ...next, color: colors[(shown + 1) % 3] },
    level === 4
      ? { ...next, dots: ((next.dots ?? 0) % dotBeat) + 1 }
      : { shape: otherShape, color: colors[(shown + 2) % 3], dots: 0 },
  ];
  const draw: Draw<Figure> = (one, x, y, size) => drawFigure(one, x - size / 2, y - size / 2, size);
  const cards = [next, ...wrong].map(one => ({ picture: figure(one), isRight: one === next }));
  return {
    question: 'nextThing',
    scene: drawRow(row, draw),
    solved: drawRow(row, draw, next),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

/** Growing steps, two steps by turns, or each number from the two before it. */
function continueNumbers(random: Random, level: number): Puzzle {
  const row = [random.int(1, 6)];
  const rule = random.int(0, 2);
  const [first, second] = [random.int(2, 5), random.int(1, 3)];
  if (level === 6 && rule === 0) row.push(row[0] + random.int(1, 3));
  while (row.length < 7) {
    const place = row.length;
    const last = row[place - 1];
    if (level === 5 && rule === 0) row.push(last + first);
    else if (level === 5 && rule === 1) row.push(last + place);
    else if (level === 5) row.push(last + (place % 2 ? first + 3 : -second));
    else if (rule === 0) row.push(last + row[place - 2]);
    else if (rule === 1) row.push(place % 2 ? last * 2 : last - 1);
    else row.push(last + second + (place - 1) * 2);
  }
  const next = row.pop()!;
  const draw: Draw<number> = (value, x, y, size) => write(String(value), x, y, value > 99 ? size * 0.42 : size * 0.56);
  return {
    question: 'nextNumber',
    values: { answer: next },
    scene: drawRow(row, draw),
    solved: drawRow(row, draw, next),
    answer: { form: 'number', value: next },
  };
}

export const continueRow: Generator = (random, demand) => {
  const level = toLevel(demand);
  return level <= 2
    ? repeatThings(random, level)
    : level <= 4
      ? repeatFigures(random, level)
      : continueNumbers(random, level);
};
