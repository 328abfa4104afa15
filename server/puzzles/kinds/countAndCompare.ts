import { INK, PALETTE, panel, put, ring, shade, toSvg } from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { scatter } from '../scatter';
import { DISTINCT } from '../things';
import { toLevel } from '../toLevel';

const WIDTH = 620;
const HEIGHT = 270;

function drawPlate(random: Random, name: string, count: number): string {
  const places = scatter(random, count, { width: 192, height: 122, size: 54 });
  const plate =
    `<ellipse cx="145" cy="86" rx="141" ry="74" fill="#CFD9EF"/><ellipse cx="145" cy="78" rx="141" ry="74" fill="#FFFFFF" stroke="${INK}" stroke-width="4"/>` +
    '<ellipse cx="145" cy="78" rx="116" ry="56" fill="#EEF3FD"/>';
  return toSvg(290, 164, plate + places.map(({ x, y }) => put(name, x + 49, y + 17, 54)).join(''));
}

function findMost(random: Random): Puzzle {
  const name = random.pick(DISTINCT);
  const counts = [random.int(4, 5), 3, random.int(1, 2)];
  const cards = counts.map((count, at) => ({ picture: drawPlate(random, name, count), isRight: at === 0 }));
  return { question: 'most', values: { answer: counts[0] }, answer: { form: 'choice', cards: random.shuffle(cards) } };
}

function countThings(random: Random, level: number): Puzzle {
  if (level === 1) {
    const name = random.pick(DISTINCT);
    const count = random.int(3, 7);
    const places = scatter(random, count, { width: WIDTH - 40, height: HEIGHT - 40, size: 88 });
    const scene = toSvg(
      WIDTH,
      HEIGHT,
      panel(4, 4, WIDTH - 8, HEIGHT - 8, { fill: '#F1F5FF' }) +
        places.map(({ x, y }) => put(name, x + 20, y + 20, 88)).join(''),
    );
    const near = random.shuffle([count - 2, count - 1, count + 1, count + 2]).slice(0, 3);
    const cards = [count, ...near]
      .sort((a, b) => a - b)
      .map(value => ({ text: String(value), isRight: value === count }));
    return { question: 'howMany', values: { answer: count }, scene, answer: { form: 'choice', cards } };
  }
  const [asked, other, third] = random.sample(DISTINCT, 3);
  const total = 15;
  const more = random.int(6, 9);
  const less = level === 2 ? random.int(3, 5) : random.int(2, more - 2);
  const names = [
    ...Array.from({ length: more }, () => asked),
    ...Array.from({ length: less }, () => other),
    ...Array.from({ length: level === 2 ? total - more - less : 0 }, () => third),
  ];
  const left = level === 2 ? 150 : 10;
  const places = scatter(random, names.length, { width: WIDTH - left - 20, height: HEIGHT - 20, size: 62 });
  const frame =
    level === 2
      ? panel(14, 80, 110, 110, { fill: '#FFF6D9', line: PALETTE.orange, lineWidth: 6 }) + put(asked, 69, 135, 80)
      : '';
  const draw = (marked: boolean) =>
    toSvg(
      WIDTH,
      HEIGHT,
      panel(left - 6, 4, WIDTH - left + 2, HEIGHT - 8, { fill: '#F1F5FF' }) +
        frame +
        names
          .map((name, at) => {
            const [x, y] = [places[at].x + left + 5, places[at].y + 10];
            return (marked && name === asked ? ring(x, y, 70) : '') + put(name, x, y, 62);
          })
          .join(''),
    );
  const value = level === 2 ? more : more - less;
  return {
    question: level === 2 ? 'howManyLike' : 'howManyMore',
    values: { answer: value, more, less },
    scene: draw(false),
    solved: draw(true),
    answer: { form: 'number', value },
  };
}

const BLOCK = 46;
const TOP = '#FFE08A';
const LEFT = PALETTE.yellow;
const RIGHT = shade(PALETTE.orange, -0.05);

function drawBlock(x: number, y: number): string {
  const [w, h] = [BLOCK * 0.87, BLOCK * 0.5];
  const line = `stroke="${INK}" stroke-width="3.2" stroke-linejoin="round"`;
  return (
    `<path d="M${x} ${y - h}L${x + w} ${y}L${x} ${y + h}L${x - w} ${y}Z" fill="${TOP}" ${line}/>` +
    `<path d="M${x - w} ${y}L${x} ${y + h}V${y + h + BLOCK}L${x - w} ${y + BLOCK}Z" fill="${LEFT}" ${line}/>` +
    `<path d="M${x + w} ${y}L${x} ${y + h}V${y + h + BLOCK}L${x + w} ${y + BLOCK}Z" fill="${RIGHT}" ${line}/>`
  );
}

/** Towers never rise towards the viewer, so the top of each is seen and nothing has to be guessed. */
function countBlocks(random: Random, level: number): Puzzle {
  const size = level === 4 ? 2 : 3;
  const highest = level === 6 ? 4 : 3;
  const towers: number[][] = [];
  for (let row = 0; row < size; row++) {
    towers.push([]);
    for (let column = 0; column < size; column++) {
      const limit = Math.min(row ? towers[row - 1][column] : highest, column ? towers[row][column - 1] : highest);
      towers[row].push(row + column === 0 ? highest : random.int(Math.max(level === 6 ? 0 : 1, limit - 2), limit));
    }
  }
  const blocks: string[] = [];
  const bottom = 40 + highest * BLOCK;
  for (let row = 0; row < size; row++) {
    for (let column = 0; column < size; column++) {
      for (let up = 0; up < towers[row][column]; up++) {
        blocks.push(
          drawBlock(170 + (column - row) * BLOCK * 0.87, bottom + (column + row) * BLOCK * 0.5 - (up + 1) * BLOCK),
        );
      }
    }
  }
  const heights = towers.flat().filter(Boolean);
  const value = heights.reduce((sum, height) => sum + height, 0);
  return {
    question: 'blocks',
    values: { answer: value, towers: heights.join(' + ') },
    scene: toSvg(340, bottom + size * BLOCK + 10, blocks.join('')),
    answer: { form: 'number', value },
  };
}

export const countAndCompare: Generator = (random, demand) => {
  const level = toLevel(demand);
  return level === 0 ? findMost(random) : level <= 3 ? countThings(random, level) : countBlocks(random, level);
};
