import type { Point } from '#contract/arrange';
import { drawFigure } from '../../src/modules/cabinet-one-line/drawFigure';
import FIGURES from '../../src/modules/cabinet-one-line/figures.json';
import { countEnds, findWay } from './findWay';
import {
  type Drawing,
  EMPTY,
  type Figure,
  type Finger,
  getTip,
  isStuck,
  isWhole,
  moveFinger,
  placeOn,
  readFigure,
} from './judge';

const LEVELS = Object.entries(FIGURES).map(([id, lines]) => ({ id, figure: readFigure(drawFigure(lines)) }));

/** Moves a finger along these places without lifting it. */
function draw(figure: Figure, places: readonly Point[], drawing: Drawing = EMPTY): Drawing {
  let finger: Finger | null = null;
  for (const place of places) ({ drawing, finger } = moveFinger(figure, drawing, finger, place));
  return drawing;
}

/** A line that solves the figure, place by place. */
function solve({ points, edges }: Figure): Point[] {
  const odd = points.findIndex((_, point) => countEnds(edges, point) % 2 === 1);
  const way = findWay(edges, Math.max(0, odd)) ?? [];
  return way.flatMap(step => edges[step.edge].line.map((_, place, line) => placeOn(line, step, place)));
}

/** Moves each point by up to `amount`, like a trembling hand, but in the same way at each run. */
const tremble = (amount: number) => (point: Point, i: number) => ({
  x: point.x + amount * Math.sin(i * 0.7),
  y: point.y + amount * Math.cos(i * 0.45),
});

test.each([
  ['with a trembling hand', (line: Point[]) => line.map(tremble(9))],
  [
    'so fast that few places are reported',
    (line: Point[]) => line.filter((_, i) => i % 5 === 0 || i === line.length - 1),
  ],
])('every level can be drawn in one line %s', (_, toHand) => {
  const open = LEVELS.filter(({ figure }) => !isWhole(figure, draw(figure, toHand(solve(figure)))));
  expect(LEVELS).toHaveLength(179);
  expect(open.map(({ id }) => id)).toEqual([]);
});

describe('a bow of two triangles', () => {
  const bow = readFigure(
    drawFigure([
      'M0 0L100 100',
      'M100 100L0 200',
      'M0 200L0 0',
      'M100 100L200 0',
      'M200 0L200 200',
      'M200 200L100 100',
    ]),
  );
  const [top, middle, bottom] = [
    { x: 0, y: 0 },
    { x: 100, y: 100 },
    { x: 0, y: 200 },
  ];
  const half = { x: 50, y: 50 };

  test('a child who closes one triangle before the other one is drawn is stuck', () => {
    const drawing = draw(bow, [top, middle, bottom, top]);
    expect(isStuck(bow, drawing)).toBe(true);
    expect(isWhole(bow, drawing)).toBe(false);
  });

  test('a lifted finger goes on where the ink ends, and nowhere else', () => {
    const almost = draw(bow, [top, { x: 70, y: 70 }]);
    expect(draw(bow, [{ x: 72, y: 72 }], almost).tip).toMatchObject({ edge: 0 });
    const begun = draw(bow, [middle, bottom, top, half]);
    expect(getTip(bow, begun)?.x).toBeCloseTo(50, -1);
    expect(
      draw(
        bow,
        [
          { x: 200, y: 0 },
          { x: 200, y: 200 },
        ],
        begun,
      ),
    ).toEqual(begun);
    const [right, corner] = [
      { x: 200, y: 0 },
      { x: 200, y: 200 },
    ];
    expect(isWhole(bow, draw(bow, [half, middle, right, corner, middle], begun))).toBe(true);
  });

  test('a finger that goes back takes its line with it', () => {
    const drawn = draw(bow, [top, half, top, bottom]);
    expect(drawn).toMatchObject({ steps: [{ edge: 2 }], tip: undefined });
    const back = draw(bow, [bottom, top], drawn);
    expect(back.steps).toEqual([]);
    expect(getTip(bow, back)).toEqual(top);
  });
});
