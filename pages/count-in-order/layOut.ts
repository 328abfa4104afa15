import type { Point } from '#contract/arrange';
import type { CountInOrderPageInput } from '#contract/pageMessages';

type Scene = CountInOrderPageInput['data'];

/** The app gives the upper left corner of each target on a field of this size. */
const FIELD = { width: 560, height: 180 };
/** Width and height of a target on this field. */
const TARGET = 80;
const MOST_GROWTH = 1.4;
/**
 * At least this much of the field's units fits into the height of the screen. Otherwise the uppermost targets would lie
 * under the close button.
 */
const LEAST_HEIGHT = 320;

export interface Layout {
  size: number;
  /** The middles of the targets, in the scene's order. */
  places: Point[];
  /** The place with the most room, where the friend waits until the child begins. */
  rest: Point;
}

/** Fits a scene into a screen of any shape. Targets grow with the screen and never touch each other. */
export function layOut(
  { offset, sequence }: Pick<Scene, 'offset' | 'sequence'>,
  width: number,
  height: number,
): Layout {
  const stretch = width / (FIELD.width + TARGET);
  const scale = Math.min(stretch, height / LEAST_HEIGHT);
  const size = TARGET * scale;
  const reach = Math.max(...sequence.map(({ y }) => y));
  const spare = height - size - reach * scale;
  const top = (spare * offset.top) / Math.max(1, offset.top + offset.bottom);
  const places = sequence.map(({ x, y }) => ({
    x: (offset.left + x + TARGET / 2) * stretch,
    y: top + y * scale + size / 2,
  }));
  const grown = grow(size, places, width, height);
  return { size: grown, places, rest: findRoom(places, grown, width, height) };
}

/** Makes the targets up to `MOST_GROWTH` times as large, as long as there is room between them. */
function grow(size: number, places: readonly Point[], width: number, height: number): number {
  const rooms = places.flatMap(({ x, y }, i) => [
    2 * Math.min(x, y, width - x, height - y),
    2 * (Math.hypot(x, y) - size),
    ...places.slice(i + 1).map(other => Math.hypot(other.x - x, other.y - y)),
  ]);
  return Math.max(size, Math.min(size * MOST_GROWTH, ...rooms.map(room => room * 0.94)));
}

function findRoom(places: readonly Point[], size: number, width: number, height: number): Point {
  const columns = 24;
  const rows = 10;
  let best = { x: width / 2, y: height / 2, room: 0 };
  for (let i = 0; i < columns * rows; i++) {
    const x = size * 0.6 + ((width - size * 1.2) * (i % columns)) / (columns - 1);
    const y = size * 0.6 + ((height - size * 1.2) * Math.floor(i / columns)) / (rows - 1);
    // The close button is in the upper left corner, and the background has pictures at the top.
    const free = Math.min(...places.map(place => Math.hypot(place.x - x, place.y - y)), Math.hypot(x, y) - size);
    const room = y < height / 2 ? free * 0.6 : free;
    if (room > best.room) best = { x, y, room };
  }
  return { x: best.x, y: best.y };
}
