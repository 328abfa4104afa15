import type { Line } from '../line';

/** The view box is at least this high, so that low letters don't look as large as tall ones. */
const LEAST_HEIGHT = 330;
const MARGIN = 12;

/** The view box in which lines of this width stand in the middle. */
export function frame(lines: readonly Line[], width: number): string {
  const places = lines.flat();
  const [xs, ys] = [places.map(({ x }) => x), places.map(({ y }) => y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  const room = width + 2 * MARGIN;
  const wide = Math.max(...xs) - left + room;
  const tall = Math.max(...ys) - top + room;
  const spare = Math.max(0, LEAST_HEIGHT - tall);
  return [left - room / 2, top - (room + spare) / 2, wide, tall + spare].join(' ');
}

/** Which way the line goes on from this place, in degrees. */
export function turn(line: Line, place: number): number {
  const from = line[Math.max(0, Math.min(place, line.length - 5))];
  const to = line[Math.min(place + 4, line.length - 1)];
  return (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
}
