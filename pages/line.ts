import { svgPathProperties } from 'svg-path-properties';
import type { Point } from '#contract/arrange';

/** The distance between two neighbouring places of a line, in units of the drawing. */
export const STEP = 4;

/** Places on a line, from its beginning to its end. A dot is a line of a single place. */
export type Line = readonly Point[];

export function measureLine(path: string): Line {
  const line = new svgPathProperties(path);
  const length = line.getTotalLength();
  if (length < STEP) return [line.getPointAtLength(0)];
  const steps = Math.round(length / STEP);
  return Array.from({ length: steps + 1 }, (_, i) => line.getPointAtLength((i / steps) * length));
}

export const measure = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);
