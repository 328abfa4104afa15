import type { Point } from '../../contract/arrange';

/** From one point to another: straight, or bent by two handles. */
export interface Piece {
  from: Point;
  to: Point;
  bend?: [Point, Point];
  /** The line has a corner where this piece begins. */
  corner: boolean;
}

/** One line of a drawing, drawn without lifting the pen. */
export interface Stroke {
  pieces: Piece[];
  closed: boolean;
}

export type Drawing = Stroke[];

const along = (from: Point, to: Point, part: number): Point => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
});

/**
 * A line through points "x,y x,y ...". It has a corner at each, but runs smoothly through those with a wave:
 * "0,0 50,80~ 100,0".
 */
function line(text: string, closed: boolean): Drawing {
  const points = text
    .trim()
    .split(/\s+/)
    .map(word => {
      const [x, y] = word.replace('~', '').split(',').map(Number);
      return { x, y, smooth: word.endsWith('~') };
    });
  const at = (i: number) => points[(i + points.length) % points.length];
  const hasNeighbours = (i: number) => closed || (i > 0 && i < points.length - 1);
  /** The handle of a smooth point towards the next one. */
  const handle = (i: number, toward: number): Point => {
    const [here, next] = [at(i), at(i + toward)];
    if (!here.smooth || !hasNeighbours(i)) return along(here, next, 1 / 3);
    const [before, after] = [at(i - 1), at(i + 1)];
    const whole = Math.hypot(after.x - before.x, after.y - before.y) || 1;
    const reach = (Math.hypot(next.x - here.x, next.y - here.y) / whole) * 0.38 * toward;
    return { x: here.x + (after.x - before.x) * reach, y: here.y + (after.y - before.y) * reach };
  };
  const pieces = points.slice(0, closed ? undefined : -1).map((from, i): Piece => {
    const to = at(i + 1);
    const isBent = from.smooth || to.smooth;
    return { from, to, corner: !from.smooth, bend: isBent ? [handle(i, 1), handle(i + 1, -1)] : undefined };
  });
  return [{ pieces, closed }];
}

export const outline = (text: string): Drawing => line(text, true);
export const open = (text: string): Drawing => line(text, false);

/** Part of an oval: 0 is its right end, 90 its foot. A whole one has neither beginning nor end. */
export function arc(x: number, y: number, rx: number, ry = rx, from = 0, to = 360): Drawing {
  const count = Math.ceil(Math.abs(to - from) / 90);
  const step = (((to - from) / count) * Math.PI) / 180;
  const reach = (4 / 3) * Math.tan(step / 4);
  const pieces = Array.from({ length: count }, (_, i): Piece => {
    const [a, b] = [0, 1].map(end => (from * Math.PI) / 180 + (i + end) * step);
    const place = (angle: number, ahead: number): Point => ({
      x: x + rx * (Math.cos(angle) - ahead * Math.sin(angle)),
      y: y + ry * (Math.sin(angle) + ahead * Math.cos(angle)),
    });
    return { from: place(a, 0), to: place(b, 0), bend: [place(a, reach), place(b, -reach)], corner: false };
  });
  return [{ pieces, closed: Math.abs(to - from) >= 360 }];
}

/** A star: corners on a circle, the first at the top, each joined to the `step`th after it. */
export function star(corners: number, step = 1, radius = 100, turn = 0): Drawing {
  const place = (i: number) => {
    const angle = ((i * 360) / corners - 90 + turn) * (Math.PI / 180);
    return `${radius * Math.cos(angle)},${radius * Math.sin(angle)}`;
  };
  const drawn: Drawing = [];
  const left = new Set(Array.from({ length: corners }, (_, i) => i));
  for (const first of left) {
    const round: string[] = [];
    for (let i = first; left.delete(i); i = (i + step) % corners) round.push(place(i));
    drawn.push(...outline(round.join(' ')));
  }
  return drawn;
}

function map(drawing: Drawing, move: (point: Point) => Point): Drawing {
  return drawing.map(({ pieces, closed }) => ({
    closed,
    pieces: pieces.map(({ from, to, bend, corner }) => ({
      from: move(from),
      to: move(to),
      corner,
      bend: bend && [move(bend[0]), move(bend[1])],
    })),
  }));
}

/** Scaled, turned clockwise in degrees about 0,0, then moved. */
export function place(drawing: Drawing, x: number, y: number, scale = 1, turn = 0, scaleY = scale): Drawing {
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  return map(drawing, point => ({
    x: x + point.x * scale * cos - point.y * scaleY * sin,
    y: y + point.x * scale * sin + point.y * scaleY * cos,
  }));
}

/** The drawing and its mirror image, about the upright line at x. */
export const both = (drawing: Drawing, x = 0): Drawing => [
  ...drawing,
  ...map(drawing, point => ({ x: 2 * x - point.x, y: point.y })),
];

/** The drawing repeated around 0,0. */
export const around = (count: number, drawing: Drawing, turn = 0): Drawing =>
  Array.from({ length: count }, (_, i) => place(drawing, 0, 0, 1, turn + (i * 360) / count)).flat();

export const row = (count: number, gap: number, draw: (index: number) => Drawing): Drawing =>
  Array.from({ length: count }, (_, i) => place(draw(i), i * gap, 0)).flat();

/** As large as the paper allows, in its middle. */
export function fitTo(drawing: Drawing, width: number, height: number, margin: number): Drawing {
  const points = drawing.flatMap(({ pieces }) =>
    pieces.flatMap(piece => Array.from({ length: 9 }, (_, i) => pointAt(piece, i / 8))),
  );
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  const [left, top, right, bottom] = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  const scale = Math.min((width - 2 * margin) / (right - left), (height - 2 * margin) / (bottom - top));
  return place(drawing, width / 2 - ((left + right) / 2) * scale, height / 2 - ((top + bottom) / 2) * scale, scale);
}

export function pointAt({ from, to, bend }: Piece, part: number): Point {
  if (!bend) return along(from, to, part);
  const rest = 1 - part;
  const weights = [rest ** 3, 3 * rest ** 2 * part, 3 * rest * part ** 2, part ** 3];
  const points = [from, ...bend, to];
  const sum = (axis: 'x' | 'y') => points.reduce((total, point, i) => total + point[axis] * weights[i], 0);
  return { x: sum('x'), y: sum('y') };
}

/** The part of a piece between two places on it. */
export function cut(piece: Piece, start: number, end: number): Piece {
  if (!piece.bend) return { ...piece, from: pointAt(piece, start), to: pointAt(piece, end) };
  const split = ({ from, to, bend }: Piece, part: number): [Piece, Piece] => {
    const [a, b] = bend!;
    const [ab, bc, cd] = [along(from, a, part), along(a, b, part), along(b, to, part)];
    const [abc, bcd] = [along(ab, bc, part), along(bc, cd, part)];
    const middle = along(abc, bcd, part);
    return [
      { from, to: middle, bend: [ab, abc], corner: false },
      { from: middle, to, bend: [bcd, cd], corner: false },
    ];
  };
  const tail = start > 0 ? split(piece, start)[1] : piece;
  return end < 1 ? split(tail, (end - start) / (1 - start))[0] : tail;
}
