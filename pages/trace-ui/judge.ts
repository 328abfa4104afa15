import type { Point } from '#contract/arrange';
import { type Line, measure, STEP } from '../line';

/** This far from the middle of the line a finger still follows it. */
const CORRIDOR = 46;
/** The end of the ink is taken up from this far. */
const GRASP = 50;
/** How much of the line may be cut off in a corner, or jumped over at a crossing. */
const AHEAD = 64;
/** Ink flows at most so many times as fast as the finger: enough to make up for a corner, while a tap draws nothing. */
const FLOW = 3;
/** The last bit of a line comes by itself. */
const NEARLY = 40;

/** A hand trembles so far to every side; only what the finger goes beyond is the hand's own way. */
const TREMBLE = 32;
/** Whoever strays so far is scribbling. */
const PATIENCE = 150;
/** What following the line makes up for, for each unit. */
const AMENDS = 1.5;
/** What a stroke counts as that begins neither where the ink ends nor where the line does. */
const MISS = 60;
/** Whoever writes a line again takes up the ink only this near to its end along the line. */
const BEHIND = 144;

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
  /** It came down somewhere else, and hasn't moved yet: a palm may rest there. */
  missed: boolean;
  /** Another finger has written meanwhile: what slides along with the hand may go where it likes. */
  rests: boolean;
}

export const isWritten = (lines: readonly Line[], { line }: Progress): boolean => line >= lines.length;

/** Nothing is written by a hand that scribbles, until it has come to rest. */
export const isScribbled = ({ strayed }: Progress): boolean => strayed > PATIENCE;

export const calmDown = (progress: Progress): Progress => ({ ...progress, strayed: 0 });

const finishLine = ({ line }: Progress): Progress => ({ line: line + 1, place: 0, strayed: 0 });

/** Whoever wants to write puts the finger where the ink ends, or begins the line again. */
export const isAimed = (lines: readonly Line[], { line, place }: Progress, point: Point): boolean =>
  [place, 0].some(start => measure(point, lines[line][start]) <= GRASP);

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
  const finger = { ...point, holds: false, hand: point, beside: 0, missed: false, rests: false };
  if (!line || isScribbled(progress)) return { progress, finger };
  if (measure(point, line[progress.place]) <= GRASP) {
    // A dot is written by a tap.
    if (line.length === 1) return { progress: finishLine(progress), finger };
    return { progress, finger: { ...finger, holds: true, beside: progress.place } };
  }
  if (measure(point, line[0]) <= GRASP) return { progress, finger };
  const { place } = findNearest(line, 0, progress.place, point);
  return { progress, finger: { ...finger, beside: place, missed: true } };
}

function stepFinger(lines: readonly Line[], progress: Progress, from: Finger, point: Point) {
  const { hand, way } = pullHand(from.hand, point);
  const finger = { ...point, hand, holds: false, beside: 0, missed: from.missed && way === 0, rests: from.rests };
  const line = lines[progress.line];
  if (!line || isScribbled(progress)) return { progress, finger };

  const place = findInk(line, progress.place, from, point);
  if (place !== undefined && (line.length - 1 - place) * STEP <= NEARLY) {
    return { progress: finishLine(progress), finger };
  }
  const { beside, amends } =
    // At the beginning of a line there is no ink yet to follow.
    !place
      ? followInk(line, progress.place, from, hand)
      : { beside: place, amends: (place - progress.place) * STEP * AMENDS };
  const missed = from.missed && !finger.missed ? MISS : 0;
  const strayed = from.rests ? progress.strayed : Math.max(0, progress.strayed + missed + way - amends);
  const next = { ...progress, place: place ?? progress.place, strayed };
  return {
    progress: next,
    finger: { ...finger, holds: place !== undefined, beside, rests: from.rests && next.place === progress.place },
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
  if (away <= TREMBLE) return { hand, way: 0 };
  const way = away - TREMBLE;
  const part = way / away;
  return { hand: { x: hand.x + (finger.x - hand.x) * part, y: hand.y + (finger.y - hand.y) * part }, way };
}

/**
 * Whoever begins a line follows the shortest way there; whoever begins it again, what is written up to the ink's end.
 */
function followInk(line: Line, reached: number, from: Finger, hand: Point): { beside: number; amends: number } {
  if (reached === 0) return { beside: 0, amends: Math.max(0, measure(from.hand, line[0]) - measure(hand, line[0])) };
  const { place, distance } = findNearest(line, from.beside, Math.min(reached, from.beside + AHEAD / STEP), hand);
  if (distance <= CORRIDOR) return { beside: place, amends: (place - from.beside) * STEP * AMENDS };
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
