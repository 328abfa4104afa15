export interface Point {
  x: number;
  y: number;
}

export interface Box extends Point {
  width: number;
  height: number;
}

export const middleOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

/** Middles and size of pieces that lie together in a box: as large as fits, never larger than they are. */
export function arrange(box: Box, count: number, size: number): { scale: number; places: Point[] } {
  let columns = 1;
  let scale = 0;
  // From one long row downwards: side by side looks tidier than piled up.
  for (let tried = count; tried > 0; tried--) {
    const fitting = Math.min(1, box.width / (tried * size), box.height / (Math.ceil(count / tried) * size));
    if (fitting > scale + 0.001) [columns, scale] = [tried, fitting];
  }
  const rows = Math.ceil(count / columns);
  const step = size * scale;
  const middle = middleOf(box);
  const places = Array.from({ length: count }, (_, at) => {
    const row = Math.floor(at / columns);
    const inRow = row === rows - 1 ? count - row * columns : columns;
    return { x: middle.x + ((at % columns) - (inRow - 1) / 2) * step, y: middle.y + (row - (rows - 1) / 2) * step };
  });
  return { scale, places };
}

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
