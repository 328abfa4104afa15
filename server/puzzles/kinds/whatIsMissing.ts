import { COLORS, type Color, drawFigure, type Figure, figure, INK, panel, put, SHAPES, thing, toSvg } from '../draw';
import type { Generator, Puzzle } from '../Puzzle';
import type { Random } from '../Random';
import { DISTINCT } from '../things';
import { toLevel } from '../toLevel';

const WIDTH = 640;

function drawShelf(names: string[], places: number, y: number): string {
  const step = (WIDTH - 30) / places;
  const size = Math.min(104, step - 6);
  const board = `<rect x="6" y="${y}" width="${WIDTH - 12}" height="18" rx="9" fill="#E0A873" stroke="${INK}" stroke-width="4"/>`;
  const start = 15 + ((places - names.length) * step) / 2;
  return board + names.map((name, at) => put(name, start + step * (at + 0.5), y - size / 2 + 2, size)).join('');
}

function compareShelves(random: Random, level: number): Puzzle {
  const count = [3, 4, 5, 6, 7][level];
  const gone = level >= 3 ? 2 : 1;
  const names = random.sample(DISTINCT, count);
  const missing = names.slice(0, gone);
  const upper = random.shuffle(names);
  const left = upper.filter(name => !missing.includes(name));
  const lower = level === 0 ? left : random.shuffle(left);
  const options = random.shuffle([...missing, ...random.sample(lower, level === 0 ? 2 : gone === 1 ? 3 : 4)]);
  return {
    question: gone === 1 ? 'missingOne' : 'missingTwo',
    scene: toSvg(WIDTH, 270, drawShelf(upper, count, 112) + drawShelf(lower, count, 244)),
    answer: { form: 'choice', cards: options.map(name => ({ picture: thing(name), isRight: missing.includes(name) })) },
  };
}

/** A set of tiles, all shapes in all colours, in which one or two are missing. */
function completeSet(random: Random, level: number): Puzzle {
  const shapes = random.sample(SHAPES.slice(0, 4), level === 5 ? 3 : 4);
  const colors = random.sample(Object.keys(COLORS) as Color[], level === 5 ? 3 : 4);
  const tiles = random.shuffle(shapes.flatMap(shape => colors.map((color): Figure => ({ shape, color }))));
  const gone = level === 5 ? 1 : 2;
  const missing = tiles.slice(0, gone);
  const shown = tiles.slice(gone);
  const columns = level === 5 ? 4 : 7;
  const size = 96;
  const draw = (tile: Figure, at: number) => {
    const [x, y] = [10 + (at % columns) * (size + 8), 10 + Math.floor(at / columns) * (size + 8)];
    return panel(x, y, size, size, { radius: 18 }) + drawFigure(tile, x + 12, y + 12, size - 24);
  };
  const options = random.shuffle([...missing, ...random.sample(shown, 3)]);
  return {
    question: gone === 1 ? 'missingTile' : 'missingTiles',
    scene: toSvg(
      columns * (size + 8) + 12,
      Math.ceil(shown.length / columns) * (size + 8) + 12,
      shown.map(draw).join(''),
    ),
    answer: {
      form: 'choice',
      cards: options.map(tile => ({ picture: figure(tile), isRight: missing.includes(tile) })),
    },
  };
}

export const whatIsMissing: Generator = (random, demand) => {
  const level = toLevel(demand);
  return level <= 4 ? compareShelves(random, level) : completeSet(random, level);
};
