import { climb, type Turn } from '../climb';
import { COLOR_NAMES, drawFigure, type Figure, figure, gap, panel, put, ring, thing, toSvg, write } from '../draw';
import { mixFeatures } from '../mixChanges';
import type { Card, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { NAMED_SHAPES } from '../shapes';
import { DISTINCT, SIDED_ANIMALS } from '../things';

/** Draws one member of the row around a point. */
type Draw<Item> = (item: Item, x: number, y: number, size: number) => string;
const SIZE = 104;
const STEP = 112;
const LINE = 122;
const EDGE = 10;
/** A longer row goes on in a second line, as it would be a thin strip. */
const MOST_IN_LINE = 5;

/** The row hangs on lines like washing, with an empty place at its end. */
function drawRow<Item>(items: Item[], draw: Draw<Item>, last?: Item): string {
  const places = items.length + 1;
  const lines = places > MOST_IN_LINE ? 2 : 1;
  const inLine = Math.ceil(places / lines);
  const width = inLine * STEP + 2 * EDGE;
  const x = (at: number) => EDGE + STEP * ((at % inLine) + 0.5);
  const y = (at: number) => LINE * (Math.floor(at / inLine) + 0.5);
  const ropes = Array.from(
    { length: lines },
    (_, line) =>
      `<path d="M6 ${y(line * inLine)}H${width - 6}" stroke="#D5DDF0" stroke-width="8" stroke-linecap="round"/>`,
  );
  const hung = items.map((item, at) => {
    const plate = panel(x(at) - SIZE / 2, y(at) - SIZE / 2, SIZE, SIZE, { radius: SIZE * 0.2 });
    return plate + draw(item, x(at), y(at), SIZE * 0.78);
  });
  const end = [x(items.length), y(items.length), SIZE] as const;
  const answer = last === undefined ? gap(...end) : ring(...end) + draw(last, end[0], end[1], SIZE * 0.78);
  return toSvg(width, lines * LINE, ropes.join('') + hung.join('') + answer);
}

type Told = Pick<Puzzle, 'question' | 'rule' | 'values'>;

function hangUp<Item>(random: Random, row: Item[], next: Item, cards: Card[], draw: Draw<Item>, told: Told): Puzzle {
  return {
    ...told,
    scene: drawRow(row, draw),
    solved: drawRow(row, draw, next),
    answer: { form: 'choice', cards: random.shuffle(cards) },
  };
}

const drawThing: Draw<string> = (name, x, y, size) => put(name, x, y, size);
const drawOne: Draw<Figure> = (one, x, y, size) => drawFigure(one, x - size / 2, y - size / 2, size);

interface Animal {
  name: string;
  flip: boolean;
}

const drawAnimal: Draw<Animal> = ({ name, flip }, x, y, size) => put(name, x, y, size, { flip });
const toAnimalPicture = ({ name, flip }: Animal) => thing(name, { flip });

/** How many pictures a row may show. More of them would be too small on a phone. */
const SHOWN = [5, 6, 7] as const;

/**
 * A row that repeats a pattern. It starts and ends anywhere in the pattern, so that the answer can't be found by its
 * place. It never starts between two equal pictures: one of them, and later two, would look like a row that grows.
 */
function hangRepeating<Item>(
  random: Random,
  patterns: readonly string[],
  /** Gives at least as many items as the pattern has letters. Further ones are on the cards only. */
  chooseItems: (count: number) => Item[],
  draw: Draw<Item>,
  toPicture: (item: Item) => string,
): Puzzle {
  const pattern = random.pick(patterns);
  const letters = [...new Set(pattern)];
  const items = chooseItems(letters.length);
  const itemAt = (at: number) => items[letters.indexOf(pattern[at % pattern.length])];
  const next = random.pick(items.slice(0, letters.length));
  const starts = [...pattern].map((_, start) => start).filter(start => pattern[start] !== pattern.at(start - 1));
  const rows = starts.flatMap(start =>
    // At least two pictures are repeated, as one alone doesn't prove the pattern.
    SHOWN.filter(shown => shown >= pattern.length + 2 && itemAt(start + shown) === next).map(shown => ({
      start,
      shown,
    })),
  );
  const { start, shown } = random.pick(rows);
  const row = Array.from({ length: shown }, (_, at) => itemAt(start + at));
  const cards = items.map(item => ({ picture: toPicture(item), isRight: item === next }));
  const told: Told = { question: 'nextThing', rule: 'rowRepeats', values: { count: pattern.length } };
  return hangUp(random, row, next, cards, draw, told);
}

const repeat =
  (...patterns: string[]): Turn =>
  random =>
    hangRepeating(
      random,
      patterns,
      count => random.sample(DISTINCT, Math.max(3, count)),
      drawThing,
      name => thing(name),
    );

/** The pattern consists of two animals, each of which looks left or right. */
const repeatSides =
  (...patterns: string[]): Turn =>
  random => {
    const [name, otherName] = random.sample(SIDED_ANIMALS, 2);
    const animals = mixFeatures<Animal>(random, { name, flip: false }, { name: otherName, flip: true });
    return hangRepeating(random, patterns, () => random.shuffle(animals), drawAnimal, toAnimalPicture);
  };

/** The pattern consists of two shapes in two colours. */
const repeatFigures =
  (...patterns: string[]): Turn =>
  random => {
    const [shape, otherShape] = random.sample(NAMED_SHAPES, 2);
    const [color, otherColor] = random.sample(COLOR_NAMES, 2);
    const figures = mixFeatures<Figure>(random, { shape, color }, { shape: otherShape, color: otherColor });
    return hangRepeating(random, patterns, () => random.shuffle(figures), drawOne, figure);
  };

/**
 * Each time there is one more of the second thing, or of both. The row goes on until three stand together, as with two
 * it might also be a pattern that repeats.
 */
const grow: Turn = random => {
  const names = random.sample(DISTINCT, 3);
  const next = names[random.chance(0.4) ? 0 : 1];
  const row = [...(next === names[0] ? 'ABABBABBB' : 'ABAABBAAA')].map(letter => names[letter.charCodeAt(0) - 65]);
  const cards = names.map(name => ({ picture: thing(name), isRight: name === next }));
  return hangUp(random, row, next, cards, drawThing, { question: 'nextGrowing', rule: 'rowGrows' });
};

/** Two animals by turns, while every third looks the other way. Fewer than seven would show that only once. */
const turnAround: Turn = random => {
  const names = random.sample(SIDED_ANIMALS, 2);
  const flip = random.chance(0.5);
  const at = (place: number): Animal => ({ name: names[place % 2], flip: (place % 3 === 2) !== flip });
  const shown = random.pick([8, 8, 7]);
  const next = at(shown);
  const cards = mixFeatures(random, next, { name: names[(shown + 1) % 2], flip: !next.flip }).map((one, place) => ({
    picture: toAnimalPicture(one),
    isRight: place === 0,
  }));
  const row = Array.from({ length: shown }, (_, place) => at(place));
  return hangUp(random, row, next, cards, drawAnimal, { question: 'nextBeats', rule: 'animalBeats' });
};

/** Shapes repeat after two pictures, colours after three and, with `hasDots`, the dots after four. */
const figureBeats =
  (hasDots: boolean): Turn =>
  random => {
    const shapes = random.sample(NAMED_SHAPES, 2);
    const colors = random.sample(COLOR_NAMES, 3);
    const at = (place: number): Figure => ({
      shape: shapes[place % 2],
      color: colors[place % 3],
      ...(hasDots && { dots: (place % 4) + 1 }),
    });
    // Without dots the whole row repeats after six pictures. With six shown, the answer is the first picture again,
    // which is easy to guess: mostly eight are shown, and the answer is like the third.
    const shown = random.pick(hasDots ? SHOWN : [6, 7, 8, 8, 8]);
    const next = at(shown);
    const other: Figure = {
      shape: shapes[(shown + 1) % 2],
      color: colors[(shown + random.int(1, 2)) % 3],
      ...(hasDots && { dots: ((shown + random.int(1, 3)) % 4) + 1 }),
    };
    const cards = mixFeatures(random, next, other).map((one, place) => ({
      picture: figure(one),
      isRight: place === 0,
    }));
    const row = Array.from({ length: shown }, (_, place) => at(place));
    return hangUp(random, row, next, cards, drawOne, {
      question: 'nextBeats',
      rule: hasDots ? 'dotBeats' : 'figureBeats',
    });
  };

const drawNumber: Draw<number> = (value, x, y, size) =>
  write(String(value), x, y, value > 99 ? size * 0.42 : size * 0.56);

function hangNumbers(numbers: number[], rule: Puzzle['rule'], values: Puzzle['values'] = {}): Puzzle {
  const row = numbers.slice(0, -1);
  const value = numbers[numbers.length - 1];
  return {
    question: 'nextNumber',
    rule,
    values,
    scene: drawRow(row, drawNumber),
    solved: drawRow(row, drawNumber, value),
    answer: { form: 'number', value },
  };
}

/** Continues a row of numbers up to `length`. Each number is computed from those before it. */
function count(first: number[], length: number, next: (row: number[], place: number) => number): number[] {
  const row = [...first];
  while (row.length < length) row.push(next(row, row.length));
  return row;
}

/** Always the same step, up or down, within what the child can count. */
const evenSteps =
  (steps: readonly number[], highest: number): Turn =>
  random => {
    const length = 6;
    const step = random.pick(steps.filter(one => one * (length - 1) < highest));
    const start = random.int(1, highest - step * (length - 1));
    const row = Array.from({ length }, (_, at) => start + at * step);
    return random.chance(0.6)
      ? hangNumbers(row, 'alwaysMore', { step })
      : hangNumbers(row.reverse(), 'alwaysLess', { step });
  };

const upAndDown: Turn = random => {
  const down = random.int(1, 3);
  const up = down + random.int(1, 4);
  const row = count([random.int(1, 9)], 7, (all, place) => all[place - 1] + (place % 2 ? up : -down));
  return hangNumbers(row, 'upAndDown', { up, down });
};

/** Each step is longer than the one before. The row goes up or down. */
const longerSteps: Turn = random => {
  const [first, growth] = [random.int(1, 6), random.int(1, 3)];
  const row = count([random.int(1, 30)], 6, (all, place) => all[place - 1] + first + (place - 1) * growth);
  const mirrored = row.map(value => row[0] + row[5] - value);
  return hangNumbers(random.chance(0.7) ? row : mirrored, 'longerSteps', { step: growth });
};

/** `plain` is the share of rows in which nothing is taken away after doubling. */
const doubles =
  (plain: number): Turn =>
  random => {
    if (random.chance(plain)) {
      return hangNumbers(
        count([random.int(1, 15)], 6, (all, place) => all[place - 1] * 2),
        'doubles',
      );
    }
    const start = random.int(0, 1);
    return hangNumbers(
      count([random.int(3, 25)], 7, (all, place) => (place % 2 === start ? all[place - 1] - 1 : all[place - 1] * 2)),
      'doubleLessOne',
    );
  };

const sumOfTwo: Turn = random => {
  const row = count([random.int(1, 20), random.int(1, 25)], 7, (all, place) => all[place - 1] + all[place - 2]);
  return hangNumbers(row, 'sumOfTwo');
};

export const continueRow = climb({
  4: [
    [0, repeat('AB')],
    [1, repeat('ABC')],
    [3, repeat('AAB', 'ABB')],
    [5, repeat('ABCB', 'ABAC')],
    [7, repeatSides('ABC')],
    [9, grow],
  ],
  6: [
    [0, repeat('AAB', 'ABB', 'ABC')],
    [1, repeat('ABBC', 'ABCB', 'ABAC', 'AABC')],
    [2, evenSteps([1], 20)],
    [3, repeatSides('ABC', 'ABCB', 'ABAC')],
    [5, grow],
    [6, repeatFigures('ABCB', 'ABBC', 'ABCD')],
    [8, evenSteps([2, 10], 60)],
  ],
  7: [
    [0, repeat('ABBC', 'ABCB', 'ABAC', 'AABC')],
    [0, evenSteps([1, 2], 20)],
    [1, turnAround],
    [2, grow],
    [3, evenSteps([2, 3, 4, 5, 10], 60)],
    [4, figureBeats(false)],
    [6, upAndDown],
    [7, figureBeats(true)],
    [9, longerSteps],
  ],
  9: [
    [0, figureBeats(false)],
    [0, evenSteps([3, 4, 6, 7, 8, 9], 90)],
    [1, upAndDown],
    [3, figureBeats(true)],
    [4, longerSteps],
    [6, doubles(0.25)],
    [8, sumOfTwo],
  ],
  18: [
    [0, figureBeats(true)],
    [0, upAndDown],
    [2, longerSteps],
    [4, doubles(0)],
    [6, sumOfTwo],
  ],
});
