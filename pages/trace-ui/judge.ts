import type { Point } from '#contract/arrange';
import { type Line, measure, STEP } from '../line';

/** This far from the middle of the line a finger still follows it. */
const CORRIDOR = 46;
/** A finger that is this near takes up the end of the ink. */
const GRASP = 50;
/** How much of the line may be cut off in a corner, or jumped over at a crossing. */
const AHEAD = 64;
/**
 * The ink moves at most this many times as fast as the finger. It can catch up where a corner was cut off, but a tap
 * draws nothing.
 */
const FLOW = 3;
/** A line is finished when no more than this is left of it. */
const NEARLY = 40;

/** A hand may tremble this far to every side. Only movements beyond that count as its way. */
const TREMBLE = 32;
/** A hand that strays further than this is scribbling. */
const PATIENCE = 150;
/** Each unit that the hand follows the line makes up for this many units of straying. */
const AMENDS = 1.5;
/** How much a stroke counts as straying if it begins neither at the end of the ink nor at the beginning of the line. */
const MISS = 60;
/** A finger that writes a line again takes up the ink only when no more than this is left to the end of the ink. */
const BEHIND = 144;

/** How far a figure is written: the number of whole lines, and of places on the next one. */
export interface Progress {
  line: number;
  place: number;
  /** How far the hand has strayed since this line was begun. Following the line makes it less again. */
  strayed: number;
}

export const START: Progress = { line: 0, place: 0, strayed: 0 };

export interface Finger extends Point {
  /** Whether it carries the end of the ink. */
  holds: boolean;
  /** Where the hand is, without its trembling. */
  hand: Point;
  /** The place on the line beside which the hand is. */
  beside: number;
  /** It came down where nothing can be written, and hasn't moved yet. It may be a palm that rests there. */
  missed: boolean;
  /** Another finger has written meanwhile. This one may be a palm that slides along, so it can't stray. */
  rests: boolean;
}

export const isWritten = (lines: readonly Line[], { line }: Progress): boolean => line >= lines.length;

/** Whether the hand is scribbling. It writes nothing until it has rested (`calmDown`). */
export const isScribbled = ({ strayed }: Progress): boolean => strayed > PATIENCE;

export const calmDown = (progress: Progress): Progress => ({ ...progress, strayed: 0 });

const finishLine = ({ line }: Progress): Progress => ({ line: line + 1, place: 0, strayed: 0 });

/** Whether a finger comes down to write: at the end of the ink, or at the beginning of the line. */
export const isAimed = (lines: readonly Line[], { line, place }: Progress, point: Point): boolean =>
  [place, 0].some(start => measure(point, lines[line][start]) <= GRASP);

/** Moves a finger to a point, or puts it down there if `from` is null. Gives what is written then. */
export function moveFinger(
  lines: readonly Line[],
  progress: Progress,
  from: Finger | null,
  to: Point,
): { progress: Progress; finger: Finger } {
  if (!from) return putDown(lines, progress, to);
  let finger = from;
  let next = progress;
  // A quick finger reports few points. Its way between them is judged in small parts, like that of a slow one.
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
    // The finger doesn't carry the ink, or is still at the beginning of the line.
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

/** The place up to which the ink reaches if the finger carries it to this point. Undefined if it doesn't carry it. */
function findInk(line: Line, reached: number, from: Finger, point: Point): number | undefined {
  // Where a line crosses itself, a hand that writes it again passes the end of the ink too early.
  const isThere = reached - from.beside <= BEHIND / STEP;
  const holds = from.holds || (isThere && measure(point, line[reached]) <= GRASP);
  const { place, distance } = findNearest(line, reached, reached + AHEAD / STEP, point);
  if (!holds || distance > CORRIDOR) return undefined;
  return Math.min(place, reached + Math.ceil((FLOW * measure(from, point)) / STEP));
}

/** Pulls the hand behind the finger, as on a string of the length `TREMBLE`. `way` is how far it moves. */
function pullHand(hand: Point, finger: Point): { hand: Point; way: number } {
  const away = measure(hand, finger);
  if (away <= TREMBLE) return { hand, way: 0 };
  const way = away - TREMBLE;
  const part = way / away;
  return { hand: { x: hand.x + (finger.x - hand.x) * part, y: hand.y + (finger.y - hand.y) * part }, way };
}

/**
 * How far a hand that doesn't carry the ink has moved as it should. If the line isn't begun, it should go straight to
 * the beginning; otherwise along what is written, up to the end of the ink.
 */
function followInk(line: Line, reached: number, from: Finger, hand: Point): { beside: number; amends: number } {
  if (reached === 0) return { beside: 0, amends: Math.max(0, measure(from.hand, line[0]) - measure(hand, line[0])) };
  const { place, distance } = findNearest(line, from.beside, Math.min(reached, from.beside + AHEAD / STEP), hand);
  if (distance <= CORRIDOR) return { beside: place, amends: (place - from.beside) * STEP * AMENDS };
  return { beside: findNearest(line, 0, reached, hand).place, amends: 0 };
}

/**
 * Which of the places from `first` to `last` is nearest. The rest of the line doesn't count, so that nothing can be
 * left out where lines meet or cross.
 */
function findNearest(line: Line, first: number, last: number, point: Point): { place: number; distance: number } {
  let nearest = { place: first, distance: Number.POSITIVE_INFINITY };
  for (let place = first; place <= Math.min(line.length - 1, last); place++) {
    const distance = measure(line[place], point);
    if (distance < nearest.distance) nearest = { place, distance };
  }
  return nearest;
}
