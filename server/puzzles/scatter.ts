import type { Random } from './Random';

/** Places for things that lie about without touching: middles within a box. */
export function scatter(
  random: Random,
  count: number,
  { width, height, size }: { width: number; height: number; size: number },
): { x: number; y: number }[] {
  const columns = Math.max(1, Math.floor(width / (size * 1.12)));
  const rows = Math.max(1, Math.floor(height / (size * 1.12)));
  if (columns * rows < count) throw new Error(`${count} things of ${size} don't fit into ${width} by ${height}`);
  const [cellWidth, cellHeight] = [width / columns, height / rows];
  const cells = Array.from({ length: columns * rows }, (_, at) => at);
  return random.sample(cells, count).map(cell => ({
    x: cellWidth * ((cell % columns) + 0.5) + (random.next() - 0.5) * (cellWidth - size),
    y: cellHeight * (Math.floor(cell / columns) + 0.5) + (random.next() - 0.5) * (cellHeight - size),
  }));
}
