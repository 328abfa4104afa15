import { drawCloud, gap, INK, PALETTE, panel, put, toSvg, write } from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';
import { toLevel } from '../toLevel';

/** Stepping stones with numbers; one lies behind a cloud. */
function hideOnPath(random: Random, level: number): Puzzle {
  const start = level === 0 ? 1 : random.int(3, 12);
  const step = level === 0 ? 1 : random.pick([1, -1]);
  const numbers = Array.from({ length: 5 }, (_, at) => start + (step > 0 ? at : 4 - at));
  const hidden = level === 0 ? random.int(1, 4) : random.int(0, 4);
  const draw = (isSolved: boolean) =>
    toSvg(
      640,
      200,
      numbers
        .map((value, at) => {
          const [x, y] = [70 + at * 125, 100 + (at % 2 ? 26 : -22)];
          const stone = `<ellipse cx="${x}" cy="${y + 8}" rx="58" ry="50" fill="#B9C4DC"/><ellipse cx="${x}" cy="${y}" rx="58" ry="50" fill="#E6ECF8" stroke="${INK}" stroke-width="4.500"/>`;
          if (at !== hidden) return stone + write(String(value), x, y, 52);
          return (
            stone +
            (isSolved
              ? write(String(value), x, y, 52, '#2E9E58')
              : drawCloud(x, y - 4, 154) + write('?', x, y + 4, 50, PALETTE.orange))
          );
        })
        .join(''),
    );
  const value = numbers[hidden];
  return {
    question: 'hiddenNumber',
    values: { answer: value },
    scene: draw(false),
    solved: draw(true),
    answer: { form: 'number', value },
  };
}

type Clue = (value: number, isMore: boolean) => { text: string; fits: (guess: number) => boolean };

const CLUES: ((step: number) => Clue)[] = [
  () => (value, isMore) => {
    const limit = isMore ? value - 1 : value + 1;
    return { text: `☁ ${isMore ? '>' : '<'} ${limit}`, fits: guess => (isMore ? guess > limit : guess < limit) };
  },
  step => (value, isMore) => {
    const limit = value + step + (isMore ? -1 : 1);
    return {
      text: `☁ + ${step} ${isMore ? '>' : '<'} ${limit}`,
      fits: guess => (isMore ? guess + step > limit : guess + step < limit),
    };
  },
  () => (value, isMore) => {
    const limit = value * 2 + (isMore ? -1 : 1);
    return {
      text: `☁ + ☁ ${isMore ? '>' : '<'} ${limit}`,
      fits: guess => (isMore ? guess * 2 > limit : guess * 2 < limit),
    };
  },
];

/** One comparison from below and one from above. */
function compareClues(random: Random): Puzzle {
  const value = random.int(3, 12);
  const [first, second] = random.sample(CLUES, 2).map(make => make(random.int(1, 4)));
  const clues = [first(value, true), second(value, false)];
  const fitting = Array.from({ length: 100 }, (_, guess) => guess).filter(guess =>
    clues.every(clue => clue.fits(guess)),
  );
  if (fitting.length !== 1) throw new Error(`The clues ${clues.map(clue => clue.text)} leave ${fitting}`);
  return solveLines(
    random.shuffle(clues).map(clue => clue.text),
    { '☁': 'cloud' },
    'clues',
    value,
  );
}

/** A line with pictures in place of some signs, around a point; long ones are drawn smaller. */
function writeLine(text: string, pictures: Record<string, string>, x: number, y: number): string {
  const parts = text.split(' ');
  const widths = parts.map(part => (pictures[part] ? 74 : part.length * 36 + 26));
  const width = widths.reduce((sum, one) => sum + one, 0);
  const scale = Math.min(1, 345 / width);
  let left = -width / 2;
  const drawn = parts.map((part, at) => {
    left += widths[at];
    const middle = left - widths[at] / 2;
    if (part === '?') return gap(middle, 0, 58);
    if (pictures[part] === 'cloud') return drawCloud(middle, 0, 72);
    return pictures[part] ? put(pictures[part], middle, 0, 66) : write(part, middle, 0, 44);
  });
  return `<g transform="translate(${x} ${y}) scale(${Math.round(scale * 100) / 100})">${drawn.join('')}</g>`;
}

function solveLines(
  lines: string[],
  pictures: Record<string, string>,
  question: 'clues' | 'pictureSums',
  value: number,
): Puzzle {
  const width = lines.length > 3 ? 760 : 400;
  const draw = (isSolved: boolean) => {
    const columns = lines.length > 3 ? 2 : 1;
    const rows = Math.ceil(lines.length / columns);
    const body = lines.map((line, at) => {
      const x = columns === 1 ? width / 2 : 190 + Math.floor(at / rows) * 380;
      const y = 52 + (at % rows) * 88;
      const text = isSolved ? line.replace('?', String(value)) : line;
      return panel(x - 180, y - 40, 360, 80, { fill: '#F1F5FF', radius: 26 }) + writeLine(text, pictures, x, y);
    });
    return toSvg(width, rows * 88 + 16, body.join(''));
  };
  return {
    question,
    values: { answer: value },
    scene: draw(false),
    solved: question === 'pictureSums' ? draw(true) : undefined,
    answer: { form: 'number', value },
  };
}

/** Numbers from 1 to `highest` for a, b and c that make all lines true. */
function countSolutions(lines: ((a: number, b: number, c: number) => boolean)[], highest: number): Set<string> {
  const found = new Set<string>();
  for (let a = 1; a <= highest; a++) {
    for (let b = 1; b <= highest; b++) {
      for (let c = 1; c <= highest; c++) if (lines.every(line => line(a, b, c))) found.add(`${a} ${b} ${c}`);
    }
  }
  return found;
}

function addPictures(random: Random, level: number): Puzzle {
  const names = random.sample(DISTINCT, 3);
  const pictures = { a: names[0], b: names[1], c: names[2] };
  for (;;) {
    const [a, b, c] = [random.int(1, level === 3 ? 5 : 9), random.int(1, 9), random.int(1, 9)];
    if (a === b || b === c || a === c) continue;
    if (level === 3) {
      const lines = [`a + a = ${a * 2}`, `a + b = ${a + b}`, 'b = ?'];
      return solveLines(lines, pictures, 'pictureSums', b);
    }
    if (level === 4) {
      const lines = [`a + a = ${a * 2}`, `a + b = ${a + b}`, `b + c = ${b + c}`, 'c + a = ?'];
      return solveLines(lines, pictures, 'pictureSums', c + a);
    }
    const [ab, bc, ac] = [a + b, b + c, a + c];
    if (level === 5) {
      const lines = [`a + b = ${ab}`, `a - b = ${a - b}`, `b + c = ${bc}`, 'c = ?'];
      if (
        a < b ||
        countSolutions([(x, y) => x + y === ab, (x, y) => x - y === a - b, (_, y, z) => y + z === bc], 18).size !== 1
      )
        continue;
      return solveLines(lines, pictures, 'pictureSums', c);
    }
    if (countSolutions([(x, y) => x + y === ab, (_, y, z) => y + z === bc, (x, _, z) => x + z === ac], 18).size !== 1)
      continue;
    return solveLines(
      [`a + b = ${ab}`, `b + c = ${bc}`, `a + c = ${ac}`, 'a + b + c = ?'],
      pictures,
      'pictureSums',
      a + b + c,
    );
  }
}

export const numberRiddle: Generator = (random, demand) => {
  const level = toLevel(demand);
  if (level <= 1) return hideOnPath(random, level);
  return level === 2 ? compareClues(random) : addPictures(random, level);
};
