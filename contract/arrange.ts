export interface Point {
  x: number;
  y: number;
}

export interface Box extends Point {
  width: number;
  height: number;
}

export const middleOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

/**
 * Lays square pieces of one size in rows in the middle of a box. They shrink by `scale` where they don't fit otherwise,
 * and never grow. `places` are their middles.
 */
export function arrange(box: Box, count: number, size: number): { scale: number; places: Point[] } {
  let columns = 1;
  let scale = 0;
  // Tries one long row first. More rows are taken only if the pieces are larger in them.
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

/**
 * Lays pieces in a zone of a puzzle's drawing. The page and the backend's picture of the solution share it, so that
 * both look alike. `isSingle`: the zone takes one piece only, which gets an edge round it.
 */
export function arrangeInZone(zone: Box, isSingle: boolean, count: number, size: number): ReturnType<typeof arrange> {
  const room = isSingle ? 0.82 : 1;
  const [width, height] = [zone.width * room, zone.height * room];
  const { x, y } = middleOf(zone);
  return arrange({ x: x - width / 2, y: y - height / 2, width, height }, count, size);
}
