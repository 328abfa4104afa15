import type { Box, Point } from '#contract/arrange';

/** The box nearest to a point, when the point lies in it or no further outside than `reach`. */
export function findBox(boxes: ReadonlyMap<string, Box>, point: Point, reach: number): string | null {
  let found: string | null = null;
  let nearest = reach;
  for (const [id, { x, y, width, height }] of boxes) {
    const outside = Math.hypot(
      Math.max(x - point.x, 0, point.x - x - width),
      Math.max(y - point.y, 0, point.y - y - height),
    );
    if (outside < nearest || (outside === 0 && found === null)) [found, nearest] = [id, outside];
  }
  return found;
}
