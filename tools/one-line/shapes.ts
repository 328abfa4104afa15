import { arc, around, type Drawing, outline, place, pointAt } from './strokes';

export const circle = (x: number, y: number, r: number): Drawing => arc(x, y, r);
export const rect = (x: number, y: number, w: number, h: number): Drawing =>
  outline(`${x},${y} ${x + w},${y} ${x + w},${y + h} ${x},${y + h}`);
export const triangle = (x: number, y: number, w: number, h: number): Drawing =>
  outline(`${x},${y} ${x + w / 2},${y - h} ${x + w},${y}`);
export const diamond = (x: number, y: number, rx: number, ry = rx): Drawing =>
  outline(`${x},${y - ry} ${x + rx},${y} ${x},${y + ry} ${x - rx},${y}`);
/** Pointed at both ends, from 0,0 upwards. */
export const leaf = (length: number, width: number): Drawing =>
  outline(`0,0 ${width / 2},${-length / 2}~ 0,${-length} ${-width / 2},${-length / 2}~`);
/** Pointed at 0,0 and round at the top. */
export const drop = (length: number, width: number): Drawing =>
  outline(`0,0 ${width / 2},${-length * 0.62}~ 0,${-length}~ ${-width / 2},${-length * 0.62}~`);
export const heart = (x: number, y: number, size: number): Drawing =>
  place(outline('0,30 -28,-2~ -50,30~ -34,66~ 0,100 34,66~ 50,30~ 28,-2~'), x, y, size / 100);
/** A star's outline. */
export const spikes = (count: number, radius: number, inner: number, turn = 0): Drawing =>
  outline(
    Array.from({ length: 2 * count }, (_, i) => {
      const angle = ((i * 180) / count - 90 + turn) * (Math.PI / 180);
      const r = i % 2 ? inner : radius;
      return `${r * Math.cos(angle)},${r * Math.sin(angle)}`;
    }).join(' '),
  );
/** The drawing repeated in a circle around 0,0. */
export const ring = (count: number, radius: number, draw: Drawing): Drawing => around(count, place(draw, 0, -radius));

/** The upper half of an oval. */
export const dome = (x: number, y: number, rx: number, ry = rx): Drawing => arc(x, y, rx, ry, 180, 360);

/** The two edges of a rope that follows a line. */
export function rope([{ pieces }]: Drawing, width: number): Drawing {
  const side = (reach: number) =>
    pieces.flatMap(piece =>
      [0.25, 0.75].map(part => {
        const [a, b] = [pointAt(piece, part - 0.01), pointAt(piece, part + 0.01)];
        const away = reach / Math.hypot(b.x - a.x, b.y - a.y);
        return `${(a.x + b.x) / 2 + (a.y - b.y) * away},${(a.y + b.y) / 2 + (b.x - a.x) * away}~`;
      }),
    );
  return outline([...side(width / 2), ...side(-width / 2).reverse()].join(' '));
}
