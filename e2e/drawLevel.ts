import type { Page } from '@playwright/test';
import { countEnds, findWay, type Step } from '../pages/one-line/findWay';
import { type Figure, placeOn, readFigure } from '../pages/one-line/judge';
import { drawFigure } from '../src/modules/cabinet-one-line/drawFigure';
import FIGURES from '../src/modules/cabinet-one-line/figures.json';

/** One line through the whole figure. */
export function solve({ points, edges }: Figure): Step[] {
  const odd = points.findIndex((_, point) => countEnds(edges, point) % 2 === 1);
  return findWay(edges, Math.max(0, odd))!;
}

/** Takes turns after which the figure can't be finished, if there are any, and ends where no line leads on. */
function wander({ edges }: Figure, start: number): Step[] {
  const way: Step[] = [];
  const used = new Set<number>();
  for (let point = start; ; ) {
    const ways = edges.flatMap(({ from, to }, edge) =>
      used.has(edge) || (from !== point && to !== point)
        ? []
        : [{ edge, turned: from !== point, end: from === point ? to : from }],
    );
    const next = ways.find(({ edge, end }) => !findWay(edges, end, new Set([...used, edge]))) ?? ways[0];
    if (!next) return way;
    used.add(next.edge);
    way.push(next);
    point = next.end;
  }
}

/** A way that leaves lines out, from the first point where there is one. */
export function getStuck(figure: Figure): Step[] {
  const ways = figure.points.map((_, start) => wander(figure, start));
  return ways.find(({ length }) => length < figure.edges.length)!;
}

/** Draws along the lines of a level's figure without lifting the finger, resting so many milliseconds at each place. */
export async function drawLevel(
  page: Page,
  level: keyof typeof FIGURES,
  plan: (figure: Figure) => Step[],
  rest = 0,
): Promise<void> {
  const figure = readFigure(drawFigure(FIGURES[level]));
  const places = plan(figure).flatMap(step =>
    figure.edges[step.edge].line
      .map((_, i, line) => placeOn(line, step, i))
      .filter((_, i, { length }) => i % 6 === 0 || i === length - 1),
  );
  const svg = page.frameLocator('iframe[title="one-line"]').locator('svg');
  const points = await svg.evaluate((element: SVGSVGElement, list) => {
    const toScreen = element.getScreenCTM()!;
    return list.map(place => new DOMPoint(place.x, place.y).matrixTransform(toScreen)).map(({ x, y }) => ({ x, y }));
  }, places);
  const frame = (await page.locator('iframe[title="one-line"]').boundingBox())!;
  for (const [i, { x, y }] of points.entries()) {
    await page.mouse.move(frame.x + x, frame.y + y);
    if (i === 0) await page.mouse.down();
    if (rest) await page.waitForTimeout(rest);
  }
  await page.mouse.up();
}
