import type { Point } from '#contract/arrange';
import { type Line, measure, STEP } from '../line';

/** This far from the middle of the line a finger still follows it. */
const CORRIDOR = 46;
/** The end of the ink is taken up from this far. */
const GRASP = 50;
/** How much of the line may be cut off in a corner, or jumped over at a crossing. */
const AHEAD = 64;
/** A finger that wandered about for so long beside the line is scribbling: it has to be put down anew. */
const PATIENCE = 170;
/** The last bit of a line comes by itself. */
const NEARLY = 40;

/** How far a figure is written: so many whole lines, and places on the next. */
export interface Progress {
  line: number;
  place: number;
}

export interface Finger extends Point {
  /** It carries the end of the ink. */
  holds: boolean;
  /** How long it has been beside the line it had begun. */
  strayed: number;
}

export const isWritten = (lines: readonly Line[], { line }: Progress): boolean => line >= lines.length;

/** What a finger does that comes down here, or moves here from where it was. */
export function moveFinger(
  lines: readonly Line[],
  progress: Progress,
  from: Finger | null,
  to: Point,
): { progress: Progress; finger: Finger } {
  let finger: Finger = from ?? { x: to.x, y: to.y, holds: false, strayed: 0 };
  let next = progress;
  // A quick finger reports few places: between them it is judged as a slow one would be.
  const parts = Math.max(1, Math.ceil(measure(finger, to) / STEP));
  const start = finger;
  for (let part = 1; part <= parts; part++) {
    const point = { x: start.x + ((to.x - start.x) * part) / parts, y: start.y + ((to.y - start.y) * part) / parts };
    ({ progress: next, finger } = stepFinger(lines, next, finger, point));
  }
  return { progress: next, finger };
}

function stepFinger(lines: readonly Line[], progress: Progress, finger: Finger, point: Point) {
  const line = lines[progress.line];
  const isTired = finger.strayed > PATIENCE;
  if (!line || isTired) return { progress, finger: { ...finger, ...point, holds: false } };

  const holds = finger.holds || measure(point, line[progress.place]) <= GRASP;
  const { place, distance } = findNearest(line, progress.place, point);
  if (!holds || distance > CORRIDOR) {
    const isBeside = progress.place > 0 && !line.some(written => measure(written, point) <= CORRIDOR);
    const strayed = finger.strayed + (isBeside ? measure(finger, point) : 0);
    return { progress, finger: { ...point, holds: false, strayed } };
  }
  if ((line.length - 1 - place) * STEP <= NEARLY) {
    return { progress: { line: progress.line + 1, place: 0 }, finger: { ...point, holds: false, strayed: 0 } };
  }
  return { progress: { ...progress, place }, finger: { ...finger, ...point, holds } };
}

/** Only the next bit of the line counts: so nothing can be left out where lines meet or cross. */
function findNearest(line: Line, reached: number, point: Point): { place: number; distance: number } {
  let nearest = { place: reached, distance: Number.POSITIVE_INFINITY };
  for (let place = reached; place <= Math.min(line.length - 1, reached + AHEAD / STEP); place++) {
    const distance = measure(line[place], point);
    if (distance < nearest.distance) nearest = { place, distance };
  }
  return nearest;
}
