import type { Point } from '#contract/arrange';
import { type Line, measure, measureLine, STEP } from '../line';
import type { Edge, Step } from './findWay';

/** A finger that is this near takes hold of a point, or of the end of the ink. */
const GRASP = 46;
/** This far from the middle of a line a finger still follows it. */
const CORRIDOR = 44;
/**
 * A line counts as chosen once this much of it is drawn. Before, the finger may still change to another line that
 * leaves the same point nearby.
 */
const UNDECIDED = 44;
/** How much of a line may be cut off in a corner. */
const AHEAD = 48;
/** A line is finished when the finger is this near to its end. On short lines it has to be nearer. */
const ARRIVAL = 28;
/** Ends of lines that lie closer are one point. */
const JOINED = 12;

export interface Figure {
  points: readonly Point[];
  edges: readonly (Edge & { line: Line })[];
}

/** What a child has drawn: whole lines in their order, and the first part of the next one (`tip`). */
export interface Drawing {
  steps: readonly Step[];
  /** Where the whole lines end; absent before the first touch. */
  point?: number;
  tip?: Step & { place: number };
}

export interface Finger extends Point {
  /** Whether the finger draws. If not, it has to come to the end of the ink first. */
  holds: boolean;
}

export const EMPTY: Drawing = { steps: [] };

/** Each path of the picture is a line between two points. */
export function readFigure(svg: string): Figure {
  const points: Point[] = [];
  const find = (end: Point): number => {
    const known = points.findIndex(point => measure(point, end) < JOINED);
    return known < 0 ? points.push(end) - 1 : known;
  };
  const edges = Array.from(svg.matchAll(/<path[^>]*?\sd="([^"]+)"/g), ([, path]) => {
    const line = measureLine(path);
    return { line, from: find(line[0]), to: find(line[line.length - 1]) };
  });
  return { points, edges };
}

export const isWhole = ({ edges }: Figure, { steps }: Drawing): boolean => steps.length === edges.length;

/** Whether no line leads on from here, though some aren't drawn yet. */
export const isStuck = (figure: Figure, drawing: Drawing): boolean =>
  drawing.point !== undefined && !isWhole(figure, drawing) && listWays(figure, drawing).length === 0;

/** Where the ink ends. */
export function getTip({ points, edges }: Figure, { point, tip }: Drawing): Point | undefined {
  if (tip) return placeOn(edges[tip.edge].line, tip, tip.place);
  return point === undefined ? undefined : points[point];
}

/** The point at a place of the line. Places are counted from where the step begins. */
export const placeOn = (line: Line, { turned }: Step, place: number): Point =>
  line[turned ? line.length - 1 - place : place];

/** Moves a finger to a point, or puts it down there if `from` is null. Gives what is drawn then. */
export function moveFinger(
  figure: Figure,
  drawing: Drawing,
  from: Finger | null,
  to: Point,
): { drawing: Drawing; finger: Finger } {
  let next = drawing;
  let finger: Finger = from ?? { ...to, holds: false };
  const start = finger;
  // A quick finger reports few points. Its way between them is judged in small parts, like that of a slow one.
  const parts = Math.max(1, Math.ceil(measure(start, to) / STEP));
  for (let part = 1; part <= parts && !isWhole(figure, next) && !isStuck(figure, next); part++) {
    const point = { x: start.x + ((to.x - start.x) * part) / parts, y: start.y + ((to.y - start.y) * part) / parts };
    if (!finger.holds) next = grasp(figure, next, point);
    const tip = getTip(figure, next);
    const holds = finger.holds || (tip !== undefined && measure(tip, point) <= GRASP);
    finger = { ...point, holds };
    if (!holds) continue;
    const drawn = draw(figure, next, point);
    if (drawn) next = drawn;
    else finger.holds = false;
  }
  return { drawing: next, finger };
}

/** Until the first line is finished, the child may begin anew at any point. */
function grasp(figure: Figure, drawing: Drawing, finger: Point): Drawing {
  const { points } = figure;
  const isAtInk = drawing.tip && measure(getTip(figure, drawing)!, finger) <= GRASP;
  if (drawing.steps.length > 0 || isAtInk) return drawing;
  const distances = points.map(point => measure(point, finger));
  const nearest = Math.min(...distances);
  return nearest <= GRASP ? { steps: [], point: distances.indexOf(nearest) } : drawing;
}

/** Draws to where the finger is. Gives undefined if it has left the line. */
function draw(figure: Figure, drawing: Drawing, finger: Point): Drawing | undefined {
  const { edges, points } = figure;
  const { tip } = drawing;
  const isChosen = tip && tip.place * STEP > UNDECIDED;
  const ways = isChosen ? [tip] : listWays(figure, drawing);
  const found = ways.map(way => ({ way, ...findNearest(edges[way.edge].line, way, isChosen ? tip.place : 0, finger) }));
  const best = found.reduce((a, b) => (b.distance < a.distance ? b : a));
  const back = isChosen ? undefined : takeBack(figure, drawing, finger, best.distance);
  if (back) return back;
  if (best.distance > CORRIDOR) return undefined;

  const { edge, turned } = best.way;
  const { line, from, to } = edges[edge];
  const end = turned ? from : to;
  const length = line.length - 1;
  const arrival = Math.min(ARRIVAL, length * STEP * 0.4);
  if (best.place > length / 2 && measure(points[end], finger) <= arrival) {
    return { steps: [...drawing.steps, { edge, turned }], point: end };
  }
  return { ...drawing, tip: best.place > 0 ? { edge, turned, place: best.place } : undefined };
}

/**
 * Takes the last line back if the finger returns along it, and is near no line that leads on: the child has gone there
 * by mistake.
 */
function takeBack({ edges }: Figure, { steps }: Drawing, finger: Point, distance: number): Drawing | undefined {
  const last = steps[steps.length - 1];
  if (!last || distance < CORRIDOR) return undefined;
  const { edge, turned } = last;
  const { line, from, to } = edges[edge];
  const places = line.map((_, place) => measure(placeOn(line, last, place), finger));
  const nearest = Math.min(...places);
  if (nearest > CORRIDOR / 2) return undefined;
  return {
    steps: steps.slice(0, -1),
    point: turned ? to : from,
    tip: { edge, turned, place: places.indexOf(nearest) },
  };
}

/** The undrawn lines that begin or end at `point`. A line that does both can be drawn in either direction. */
function listWays({ edges }: Figure, { steps, point }: Drawing): Step[] {
  const drawn = new Set(steps.map(({ edge }) => edge));
  return edges.flatMap(({ from, to }, edge) => {
    if (drawn.has(edge)) return [];
    return [...(from === point ? [{ edge, turned: false }] : []), ...(to === point ? [{ edge, turned: true }] : [])];
  });
}

/**
 * The place of the line that is nearest to the finger. Only places near the end of the ink (`reached`) count, so that
 * nothing can be left out where the line comes near itself.
 */
function findNearest(line: Line, way: Step, reached: number, finger: Point): { place: number; distance: number } {
  const reach = AHEAD / STEP;
  let nearest = { place: reached, distance: Number.POSITIVE_INFINITY };
  for (let place = Math.max(0, reached - reach); place <= Math.min(line.length - 1, reached + reach); place++) {
    const distance = measure(placeOn(line, way, place), finger);
    if (distance < nearest.distance) nearest = { place, distance };
  }
  return nearest;
}
