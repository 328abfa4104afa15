import { climb } from '../climb';
import { drawCloud, FOUND, gap, INK, PALETTE, panel, put, toSvg, write } from '../draw';
import type { Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';
import { tellSum } from './completeWall';

/** Who walks along the path, and what waits at its end. */
const WALKERS = ['rabbit', 'frog', 'duck', 'penguin', 'snail', 'turtle', 'cat', 'hedgehog', 'mouse', 'squirrel'];
const GOALS = ['flower', 'house', 'carrot', 'apple', 'mushroom', 'tent', 'strawberry', 'present', 'balloon', 'tree'];
const STONES = 5;

const PLACES = Array.from({ length: STONES }, (_, at): [x: number, y: number] => [158 + at * 113, at % 2 ? 216 : 86]);
/** Shows which stone follows which. */
const TRAIL = `<path d="M60 240L${PLACES.map(place => place.join(' ')).join('L')}L726 200" fill="none" stroke="#CBD6EE" stroke-width="30" stroke-linecap="round" stroke-linejoin="round"/>`;

interface PathPlan {
  /** How much each stone is worth more than the one before it. */
  by: readonly number[];
  lowest?: number;
  highest: number;
  /** How many neighbouring stones lie behind clouds. The child finds the number of one of them. */
  hidden?: 1 | 2;
  /** The first stone may be hidden: one has to count backwards. */
  anywhere?: boolean;
}

/** Stepping stones with numbers; one or two lie behind clouds. */
function hideOnPath({ by, lowest = 1, highest, hidden = 1, anywhere }: PathPlan) {
  return (random: Random): Puzzle => {
    const step = random.pick(by);
    const span = Math.abs(step) * (STONES - 1);
    // Rows with steps of five or ten consist of multiples, such as 5, 10, 15.
    const unit = Math.abs(step) % 5 ? 1 : Math.abs(step);
    const least = Math.max(lowest, unit) + (step < 0 ? span : 0);
    const start = unit * random.int(Math.ceil(least / unit), Math.floor((highest - (step > 0 ? span : 0)) / unit));
    const numbers = Array.from({ length: STONES }, (_, at) => start + at * step);
    const first = random.int(anywhere ? 0 : 1, STONES - hidden);
    const clouds = [first, first + hidden - 1];
    const asked = random.pick(clouds);
    const [walker, goal] = [random.pick(WALKERS), random.pick(GOALS)];
    const flip = LOOKS_LEFT.includes(walker);
    const draw = (isSolved: boolean) =>
      toSvg(
        776,
        310,
        TRAIL +
          put(walker, 52, 205, 100, { flip }) +
          numbers
            .map((value, at) => {
              const [x, y] = PLACES[at];
              const stone = `<ellipse cx="${x}" cy="${y + 9}" rx="64" ry="56" fill="#B9C4DC"/><ellipse cx="${x}" cy="${y}" rx="64" ry="56" fill="#E6ECF8" stroke="${INK}" stroke-width="4.500"/>`;
              if (!clouds.includes(at)) return stone + write(String(value), x, y, 58);
              if (isSolved) return stone + write(String(value), x, y, 58, at === asked ? FOUND : INK);
              return stone + drawCloud(x, y - 2, 158) + (at === asked ? write('?', x, y + 4, 58, PALETTE.orange) : '');
            })
            .join('') +
          put(goal, 722, 175, 104),
      );
    const value = numbers[asked];
    return {
      question: 'hiddenNumber',
      rule: step > 0 ? 'alwaysMore' : 'alwaysLess',
      values: { answer: value, step: Math.abs(step) },
      scene: draw(false),
      solved: draw(true),
      answer: { form: 'number', value },
    };
  };
}

/** Walkers that are drawn looking to the left. They are turned round, towards the path. */
const LOOKS_LEFT = ['duck', 'snail', 'turtle', 'hedgehog', 'squirrel', 'rabbit', 'mouse', 'cat'];

/** One side of a comparison. The cloud hides the number to find, and `work` gives the result for a guess. */
type Form = (random: Random, value: number) => { text: string; work: (guess: number) => number };

const FORMS = {
  alone: () => ({ text: '☁', work: guess => guess }),
  plus: random => {
    const more = random.int(2, 6);
    return { text: `☁ + ${more}`, work: guess => guess + more };
  },
  minus: (random, value) => {
    const less = random.int(1, value - 2);
    return { text: `☁ - ${less}`, work: guess => guess - less };
  },
  twice: () => ({ text: '☁ + ☁', work: guess => guess * 2 }),
  /** Turns the comparison round: the larger the hidden number is, the smaller is the result. */
  from: (random, value) => {
    const whole = value + random.int(3, 9);
    return { text: `${whole} - ☁`, work: guess => whole - guess };
  },
} satisfies Record<string, Form>;

/** One comparison from below and one from above leave a single number. */
function compareClues(highest: number, ...forms: (keyof typeof FORMS)[]) {
  return (random: Random): Puzzle => {
    const value = random.int(4, highest);
    const clues = random.sample(forms, 2).map((form, at) => {
      const { text, work } = FORMS[form](random, value);
      // The results for the right number, and for the next one, which is too small or too big.
      const [inside, outside] = [work(value), work(value + (at ? 1 : -1))];
      const isAbove = inside > outside;
      const limit = isAbove ? random.int(outside, inside - 1) : random.int(inside + 1, outside);
      return {
        text: `${text} ${isAbove ? '>' : '<'} ${limit}`,
        fits: (guess: number) => (isAbove ? work(guess) > limit : work(guess) < limit),
      };
    });
    const fitting = Array.from({ length: 100 }, (_, guess) => guess).filter(guess =>
      clues.every(({ fits }) => fits(guess)),
    );
    if (fitting.length !== 1) throw new Error(`The clues ${clues.map(({ text }) => text)} leave ${fitting}`);
    const lines = random.shuffle(clues).map(({ text }) => text);
    return {
      question: 'clues',
      values: { answer: value },
      scene: drawLines(lines, { '☁': { picture: 'cloud', value } }, false),
      solved: drawLines(lines, { '☁': { picture: 'cloud', value } }, true),
      answer: { form: 'number', value },
    };
  };
}

/** What stands for numbers in the lines. A value that can't be known is left out. */
type Stand = Record<string, { picture: string; value?: number }>;

const sumUp = (sizes: number[]) => sizes.reduce((sum, one) => sum + one, 0);

/** How much room each part of a line takes. */
const getWidths = (text: string, stand: Stand): number[] =>
  text.split(' ').map(part => (stand[part] ? 74 : part.length * 36 + 26));

/** A line with pictures in place of some signs, around a point. */
function writeLine(text: string, stand: Stand, isSolved: boolean, x: number, y: number): string {
  const widths = getWidths(text, stand);
  let left = -sumUp(widths) / 2;
  const drawn = text.split(' ').map((part, at) => {
    left += widths[at];
    const middle = left - widths[at] / 2;
    if (part === '?') return gap(middle, 0, 58);
    if (part.startsWith('!')) return write(part.slice(1), middle, 0, 44, FOUND);
    if (!stand[part]) return write(part, middle, 0, 44);
    const { picture, value } = stand[part];
    if (picture === 'cloud')
      return drawCloud(middle, 0, 72) + (isSolved ? write(String(value), middle, 4, 26, FOUND) : '');
    const badge = `<circle cx="${middle + 20}" cy="18" r="18" fill="#FFFFFF" stroke="${FOUND}" stroke-width="3"/>`;
    return (
      put(picture, middle, 0, 66) + (isSolved && value ? badge + write(String(value), middle + 20, 18, 20, FOUND) : '')
    );
  });
  return `<g transform="translate(${x} ${y})">${drawn.join('')}</g>`;
}

function drawLines(lines: string[], stand: Stand, isSolved: boolean): string {
  const width = Math.max(360, ...lines.map(line => sumUp(getWidths(line, stand)) + 24));
  const body = lines.map((line, at) => {
    const y = 52 + at * 88;
    const plate = panel(20, y - 40, width, 80, { fill: '#F1F5FF', radius: 26 });
    return plate + writeLine(line, stand, isSolved, 20 + width / 2, y);
  });
  return toSvg(width + 40, lines.length * 88 + 16, body.join(''));
}

const NAMES = ['a', 'b', 'c'] as const;
type Weights = Record<string, number>;

/** Works a line such as "a + b" out, from left to right. */
function workOut(line: string, weights: Weights): number {
  const [first, ...rest] = line.split(' ');
  let value = weights[first];
  for (let at = 0; at < rest.length; at += 2) {
    const next = weights[rest[at + 1]];
    value = rest[at] === '+' ? value + next : rest[at] === '-' ? value - next : value * next;
  }
  return value;
}

interface SumsPlan {
  /** In the order in which they are solved. */
  lines: string[];
  asked: string;
  /** The greatest number behind a picture. */
  highest: number;
  /** Whether the lines are shuffled. The child then has to find the one to begin with. */
  isMixed?: boolean;
}

/** Lines of pictures, each of which stands for a number. Every set of numbers was tried: one answer is left. */
function addPictures({ lines, asked, highest, isMixed }: SumsPlan) {
  const names = NAMES.filter(name => lines.some(line => line.includes(name)));
  const guesses = names.reduce<Weights[]>(
    (known, name) =>
      known.flatMap(weights => Array.from({ length: highest * 2 }, (_, at) => ({ ...weights, [name]: at + 1 }))),
    [{}],
  );
  return (random: Random): Puzzle => {
    for (;;) {
      const weights = Object.fromEntries(names.map(name => [name, random.int(1, highest)]));
      const values = lines.map(line => workOut(line, weights));
      const fitting = guesses.filter(guess => lines.every((line, at) => workOut(line, guess) === values[at]));
      const answers = new Set(fitting.map(guess => workOut(asked, guess)));
      if (new Set(Object.values(weights)).size < names.length || Math.min(...values) < 1 || answers.size > 1) continue;

      const pictures = random.sample(DISTINCT, names.length);
      const isKnown = (name: string) => fitting.every(guess => guess[name] === weights[name]);
      const stand: Stand = Object.fromEntries(
        names.map((name, at) => [name, { picture: pictures[at], value: isKnown(name) ? weights[name] : undefined }]),
      );
      const told = lines.map((line, at) => `${line} = ${values[at]}`);
      const shown = isMixed ? random.shuffle(told) : told;
      const value = workOut(asked, weights);
      // The explanation ends with the answer, unless that is the number of a single picture, which the lines contain.
      const ended = asked.includes(' ') ? [...told, `${asked} = ${value}`] : told;
      // Where only the sum of two pictures is known, the asked one is what the next line has more.
      const steps = names.every(isKnown) ? ended : [tellSum(values[1], '-', values[0], value)];
      const hasStart = lines.some(line => new Set(line.match(/[abc]/g)).size === 1);
      return {
        question: hasStart ? 'pictureSums' : 'comparedSums',
        rule: 'steps',
        values: {
          answer: value,
          steps: steps.map(line => line.replace(/[abc]/g, name => String(weights[name]))).join(', '),
        },
        scene: drawLines([...shown, `${asked} = ?`], stand, false),
        solved: drawLines([...shown, `${asked} = !${value}`], stand, true),
        answer: { form: 'number', value },
      };
    }
  };
}

export const numberRiddle = climb({
  4: [
    [0, hideOnPath({ by: [1], highest: 7 })],
    [1, hideOnPath({ by: [1], highest: 10 })],
    [2, hideOnPath({ by: [1], highest: 10, anywhere: true })],
    [3, hideOnPath({ by: [-1], highest: 8 })],
    [4, hideOnPath({ by: [1], highest: 10, hidden: 2 })],
    [5, hideOnPath({ by: [1, -1], highest: 12, anywhere: true })],
    [6, addPictures({ lines: ['a + a'], asked: 'a', highest: 3 })],
    [7, hideOnPath({ by: [1, -1], highest: 12, hidden: 2, anywhere: true })],
    [9, addPictures({ lines: ['a + a', 'a + b'], asked: 'b', highest: 3 })],
  ],
  6: [
    [0, hideOnPath({ by: [1, -1], highest: 20, anywhere: true })],
    [0, hideOnPath({ by: [1, -1], highest: 20, hidden: 2, anywhere: true })],
    [1, hideOnPath({ by: [2], highest: 14 })],
    [2, addPictures({ lines: ['a + a'], asked: 'a', highest: 5 })],
    [3, hideOnPath({ by: [10], highest: 70, anywhere: true })],
    [4, addPictures({ lines: ['a + a', 'a + b'], asked: 'b', highest: 5 })],
    [6, hideOnPath({ by: [2, -2], highest: 20, hidden: 2 })],
    [7, addPictures({ lines: ['a + a', 'a + b'], asked: 'b', highest: 7, isMixed: true })],
    [8, addPictures({ lines: ['a + b', 'a + b + c'], asked: 'c', highest: 5 })],
    [9, addPictures({ lines: ['a + a', 'a + b', 'b + c'], asked: 'c', highest: 5 })],
  ],
  7: [
    [0, hideOnPath({ by: [2, -2, 5, 10], highest: 80, anywhere: true })],
    [0, addPictures({ lines: ['a + a', 'a + b'], asked: 'b', highest: 9, isMixed: true })],
    [1, compareClues(12, 'alone', 'plus')],
    [2, addPictures({ lines: ['a + b', 'a + b + c'], asked: 'c', highest: 9, isMixed: true })],
    [3, addPictures({ lines: ['a + a', 'a + b', 'b + c'], asked: 'c', highest: 9 })],
    [4, compareClues(12, 'plus', 'minus', 'twice')],
    [6, addPictures({ lines: ['a + a', 'a + b', 'b + c'], asked: 'a + c', highest: 9, isMixed: true })],
    [7, compareClues(15, 'minus', 'twice', 'from')],
    [8, addPictures({ lines: ['a + b', 'a + b + c', 'b + c'], asked: 'b', highest: 7 })],
  ],
  9: [
    [0, compareClues(20, 'plus', 'minus', 'twice')],
    [0, addPictures({ lines: ['a + a', 'a + b', 'b + c'], asked: 'a + c', highest: 12, isMixed: true })],
    [1, addPictures({ lines: ['a + b', 'a + b + c', 'b + c'], asked: 'b', highest: 9, isMixed: true })],
    [3, compareClues(20, 'minus', 'twice', 'from')],
    [4, addPictures({ lines: ['a × a', 'a × b', 'b + c'], asked: 'c', highest: 9, isMixed: true })],
    [6, addPictures({ lines: ['a + b', 'a + c', 'b + c'], asked: 'a + b + c', highest: 9, isMixed: true })],
    [8, addPictures({ lines: ['a + b', 'a + c', 'b + c'], asked: 'c', highest: 9, isMixed: true })],
  ],
  18: [
    [0, compareClues(40, 'minus', 'twice', 'from')],
    [0, addPictures({ lines: ['a × a', 'a × b', 'b + c'], asked: 'c', highest: 12, isMixed: true })],
    [3, addPictures({ lines: ['a + b', 'a + c', 'b + c'], asked: 'c', highest: 15, isMixed: true })],
    [6, addPictures({ lines: ['a × b', 'a × c', 'b + c'], asked: 'a', highest: 9, isMixed: true })],
  ],
});
