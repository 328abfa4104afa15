import type { Point } from '#contract/arrange';
import { type Line, measure, STEP } from '../line';

/** This far from the middle of the line a finger still follows it. */
const CORRIDOR = 46;
/** The end of the ink is taken up from this far; by a hand that has scribbled, only from nearer. */
const GRASP = 50;
const TIGHT_GRASP = 34;
/** How much of the line may be cut off in a corner, or jumped over at a crossing. */
const AHEAD = 64;
/** Ink flows at most so many times as fast as the finger: enough to make up for a corner, while a tap draws nothing. */
const FLOW = 3;
/** The last bit of a line comes by itself. */
const NEARLY = 40;

/** A hand trembles so far to every side; only what the finger goes beyond is the hand's own way. */
const TREMBLE = 32;
/** Whoever strays so far is scribbling: the finger has to be put down anew where the ink ends or the line begins. */
const PATIENCE = 150;
/** What following the line makes up for, for each unit: with the ink, and along what is written already. */
const AMENDS = 1.3;
const AMENDS_AGAIN = 2.6;
/** Whoever writes a line again takes up the ink only this near to its end along the line. */
const BEHIND = 144;
/** What it counts as to put the finger down on the line, beside it, and where one goes on or begins again. */
const TAP = 10;
const TAP_BESIDE = 70;
const NEW_START = 40;

/** How far a figure is written: so many whole lines, and places on the next. */
export interface Progress {
  line: number;
  place: number;
  /** How far hands have strayed since this line was begun, less what they followed it. */
  strayed: number;
}

export const START: Progress = { line: 0, place: 0, strayed: 0 };

export interface Finger extends Point {
  /** It carries the end of the ink. */
  holds: boolean;
  /** Where the hand is without its trembling, and which place on the line it has reached. */
  hand: Point;
  beside: number;
}

export const isWritten = (lines: readonly Line[], { line }: Progress): boolean => line >= lines.length;

const finishLine = ({ line }: Progress): Progress => ({ line: line + 1, place: 0, strayed: 0 });

/** What a finger does that comes down here, or moves here from where it was. */
export function moveFinger(
  lines: readonly Line[],
  progress: Progress,
  from: Finger | null,
  to: Point,
): { progress: Progress; finger: Finger } {
  if (!from) return putDown(lines, progress, to);
  let finger = from;
  let next = progress;
  // A quick finger reports few places: between them it is judged as a slow one would be.
  const parts = Math.max(1, Math.ceil(measure(from, to) / STEP));
  for (let part = 1; part <= parts; part++) {
    const point = { x: from.x + ((to.x - from.x) * part) / parts, y: from.y + ((to.y - from.y) * part) / parts };
    ({ progress: next, finger } = stepFinger(lines, next, finger, point));
  }
  return { progress: next, finger };
}

function putDown(lines: readonly Line[], progress: Progress, point: Point): { progress: Progress; finger: Finger } {
  const line = lines[progress.line];
  const finger = { ...point, holds: false, hand: point, beside: 0 };
  if (!line) return { progress, finger };
  const holds = measure(point, line[progress.place]) <= (progress.strayed > PATIENCE ? TIGHT_GRASP : GRASP);
  // A dot is written by a tap.
  if (holds && line.length === 1) return { progress: finishLine(progress), finger };
  if (progress.place === 0) return { progress, finger: { ...finger, holds } };

  const nearest = findNearest(line, 0, progress.place, point);
  const beginsAgain = measure(point, line[0]) <= TIGHT_GRASP;
  const strayed = progress.strayed + (nearest.distance > CORRIDOR ? TAP_BESIDE : TAP);
  return {
    progress: { ...progress, strayed: holds || beginsAgain ? Math.min(strayed, NEW_START) : strayed },
    finger: { ...finger, holds, beside: holds ? progress.place : beginsAgain ? 0 : nearest.place },
  };
}

function stepFinger(lines: readonly Line[], progress: Progress, from: Finger, point: Point) {
  const line = lines[progress.line];
  if (!line || progress.strayed > PATIENCE) return { progress, finger: { ...from, ...point, holds: false } };

  const { hand, way } = pullHand(from.hand, point);
  const place = findInk(line, progress.place, from, point);
  if (place !== undefined && (line.length - 1 - place) * STEP <= NEARLY) {
    return { progress: finishLine(progress), finger: { ...point, hand, holds: false, beside: 0 } };
  }
  const { beside, amends } =
    place === undefined
      ? followInk(line, progress.place, from.beside, hand)
      : { beside: place, amends: (place - progress.place) * STEP * AMENDS };
  const strayed = Math.max(0, progress.strayed + way - amends);
  return {
    // On the way to the beginning of a line nobody strays.
    progress: { ...progress, place: place ?? progress.place, strayed: progress.place > 0 ? strayed : 0 },
    finger: { ...point, hand, holds: place !== undefined, beside },
  };
}

/** How far the ink reaches when the finger takes it along to this point; nothing when it doesn't. */
function findInk(line: Line, reached: number, from: Finger, point: Point): number | undefined {
  // Where lines meet, a hand passes the ink's end before it gets there.
  const isThere = reached - from.beside <= BEHIND / STEP;
  const holds = from.holds || (isThere && measure(point, line[reached]) <= GRASP);
  const { place, distance } = findNearest(line, reached, reached + AHEAD / STEP, point);
  if (!holds || distance > CORRIDOR) return undefined;
  return Math.min(place, reached + Math.ceil((FLOW * measure(from, point)) / STEP));
}

/** The hand is drawn behind the finger as on a string. */
function pullHand(hand: Point, finger: Point): { hand: Point; way: number } {
  const away = measure(hand, finger);
  const way = Math.max(0, away - TREMBLE);
  const part = way / (away || 1);
  return { hand: { x: hand.x + (finger.x - hand.x) * part, y: hand.y + (finger.y - hand.y) * part }, way };
}

/** Whoever begins a line again follows what is written of it, up to the ink's end. */
function followInk(line: Line, reached: number, beside: number, hand: Point): { beside: number; amends: number } {
  const { place, distance } = findNearest(line, beside, Math.min(reached, beside + AHEAD / STEP), hand);
  if (distance <= CORRIDOR) return { beside: place, amends: (place - beside) * STEP * AMENDS_AGAIN };
  return { beside: findNearest(line, 0, reached, hand).place, amends: 0 };
}

/** Only part of the line counts: so nothing can be left out where lines meet or cross. */
function findNearest(line: Line, first: number, last: number, point: Point): { place: number; distance: number } {
  let nearest = { place: first, distance: Number.POSITIVE_INFINITY };
  for (let place = first; place <= Math.min(line.length - 1, last); place++) {
    const distance = measure(line[place], point);
    if (distance < nearest.distance) nearest = { place, distance };
  }
  return nearest;
}
