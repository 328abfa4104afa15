import type { Point } from '../../contract/arrange';
import { measure } from '../../pages/line';
import { countEnds, type Edge as Link } from '../../pages/one-line/findWay';
import { cut, type Drawing, type Piece, pointAt } from './strokes';

/** A line between two points where lines meet. */
export interface Edge extends Link {
  pieces: Piece[];
}

export interface Graph {
  points: Point[];
  edges: Edge[];
}

interface Mark extends Point {
  /** The index of the piece, plus the part of the piece that lies before the mark. */
  place: number;
  isCorner: boolean;
}

/** Ends nearer than this are one point. */
const JOINED = 9;
const FINE = 0.06;

/** The points where two pieces meet, as parts of either piece. Both are halved until they are as small as a dot. */
function meet(a: Piece, b: Piece): [number, number][] {
  const found: [number, number][] = [];
  const reach = ({ from, to, bend = [from, to] }: Piece) => {
    const [xs, ys] = [[from, to, ...bend].map(({ x }) => x), [from, to, ...bend].map(({ y }) => y)];
    return { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
  };
  const search = (a0: number, a1: number, b0: number, b1: number): void => {
    const [one, other] = [reach(cut(a, a0, a1)), reach(cut(b, b0, b1))];
    const gapX = Math.max(one.left, other.left) - Math.min(one.right, other.right);
    const gapY = Math.max(one.top, other.top) - Math.min(one.bottom, other.bottom);
    if (gapX > FINE || gapY > FINE) return;
    const size = (box: typeof one) => Math.max(box.right - box.left, box.bottom - box.top);
    const [middleA, middleB] = [(a0 + a1) / 2, (b0 + b1) / 2];
    if (size(one) < FINE && size(other) < FINE) {
      found.push([middleA, middleB]);
      if (found.length > 3000) throw new Error('two lines lie on each other');
    } else if (size(one) > size(other)) {
      search(a0, middleA, b0, b1);
      search(middleA, a1, b0, b1);
    } else {
      search(a0, a1, b0, middleB);
      search(a0, a1, middleB, b1);
    }
  };
  search(0, 1, 0, 1);
  // Lines that only touch are close for a while. The middle of that stretch counts as their point.
  const groups: [number, number][][] = [];
  for (const hit of found.sort(([one], [other]) => one - other)) {
    const last = groups.at(-1)?.at(-1);
    if (last && measure(pointAt(a, last[0]), pointAt(a, hit[0])) < 1.5) groups.at(-1)!.push(hit);
    else groups.push([hit]);
  }
  return groups.map(group => group[group.length >> 1]);
}

/** A drawing as points and the lines between them: every corner, end and crossing is a point. */
export function toGraph(drawing: Drawing): Graph {
  const marks = drawing.map(({ pieces, closed }): Mark[] => {
    const joints = pieces.flatMap((piece, place) =>
      piece.corner || (!closed && place === 0) ? [{ ...piece.from, place, isCorner: true }] : [],
    );
    return closed ? joints : [...joints, { ...pieces.at(-1)!.to, place: pieces.length, isCorner: true }];
  });
  const all = drawing.flatMap(({ pieces }, stroke) => pieces.map((piece, index) => ({ piece, index, stroke })));
  all.forEach((a, i) => {
    for (const b of all.slice(i + 1)) {
      const { pieces } = drawing[a.stroke];
      // Pieces of one line touch where it goes on.
      const joints = [
        ...(pieces[a.index + 1] === b.piece ? [a.piece.to] : []),
        ...(a.index === 0 && pieces.at(-1) === b.piece ? [a.piece.from] : []),
      ];
      for (const [partA, partB] of meet(a.piece, b.piece)) {
        const point = pointAt(a.piece, partA);
        if (joints.some(joint => measure(joint, point) < JOINED)) continue;
        marks[a.stroke].push({ ...point, place: a.index + partA, isCorner: false });
        marks[b.stroke].push({ ...point, place: b.index + partB, isCorner: false });
      }
    }
  });

  const points: Point[] = [];
  const corners = marks.flat().sort((a, b) => Number(b.isCorner) - Number(a.isCorner));
  for (const { x, y } of corners) {
    if (!points.some(point => measure(point, { x, y }) < JOINED)) points.push({ x: Math.round(x), y: Math.round(y) });
  }
  const nearest = (mark: Point) => {
    const distances = points.map(point => measure(point, mark));
    return distances.indexOf(Math.min(...distances));
  };

  const edges = drawing.flatMap(({ pieces, closed }, stroke) => {
    const stops = marks[stroke]
      .map(mark => ({ ...mark, point: nearest(mark) }))
      .sort((a, b) => a.place - b.place)
      // The same crossing may be found several times.
      .filter((mark, i, list) => {
        const before = list[i - 1];
        return !before || before.point !== mark.point || wayBetween(pieces, before.place, mark.place) > 3 * JOINED;
      });
    if (stops.length === 0) throw new Error('an outline touches nothing');
    if (closed) {
      const [first, last] = [stops[0], stops.at(-1)!];
      const isSame = first.point === last.point && stops.length > 1;
      if (isSame && wayBetween(pieces, last.place, first.place + pieces.length) <= 3 * JOINED) stops.pop();
      stops.push({ ...stops[0], place: stops[0].place + pieces.length });
    }
    return stops.slice(1).map((stop, i): Edge => {
      const parts = between(pieces, stops[i].place, stop.place);
      parts[0] = { ...parts[0], from: points[stops[i].point] };
      parts[parts.length - 1] = { ...parts.at(-1)!, to: points[stop.point] };
      return { from: stops[i].point, to: stop.point, pieces: parts };
    });
  });
  return { points, edges };
}

/** The pieces from one place on a line to a later one; a closed line goes on behind its end. */
function between(pieces: readonly Piece[], from: number, to: number): Piece[] {
  const parts: Piece[] = [];
  for (let index = Math.floor(from); index < to; index++) {
    const [start, end] = [Math.max(0, from - index), Math.min(1, to - index)];
    const part = cut(pieces[index % pieces.length], start, end);
    // Leaves out tiny pieces that come from rounding.
    if (measure(part.from, part.to) > 1.5 || end - start > 0.3) parts.push(part);
  }
  return parts;
}

const lengthOf = (pieces: readonly Piece[]): number =>
  trace(pieces).reduce((sum, point, i, all) => sum + (i ? measure(all[i - 1], point) : 0), 0);

const wayBetween = (pieces: readonly Piece[], from: number, to: number): number => lengthOf(between(pieces, from, to));

/** Points along a line, close together. */
export function trace(pieces: readonly Piece[]): Point[] {
  return pieces.flatMap(piece => {
    const steps = Math.max(2, Math.ceil(measure(piece.from, piece.to) / 6), piece.bend ? 12 : 2);
    return Array.from({ length: steps + 1 }, (_, i) => pointAt(piece, i / steps));
  });
}

/** Points at which an odd number of lines end. One line draws everything when there are none or two. */
export const findOddPoints = ({ points, edges }: Graph): number[] =>
  points.flatMap((_, point) => (countEnds(edges, point) % 2 ? [point] : []));

/** Why a drawing is no good level, or undefined if it is one. */
export function findFault(graph: Graph): string | undefined {
  const { points, edges } = graph;
  if (points.length < 4 || points.length > 33) return `${points.length} points`;
  if (edges.length < 7 || edges.length > 40) return `${edges.length} lines`;
  const odd = findOddPoints(graph);
  if (odd.length > 2) return `${odd.length} odd points: ${odd.map(i => `${points[i].x},${points[i].y}`).join(' ')}`;
  if (!isConnected(graph)) return 'in several parts';
  for (const [i, a] of points.entries()) {
    const near = points.slice(i + 1).find(b => measure(a, b) < CLOSEST);
    if (near) return `points too close: ${a.x},${a.y} ${near.x},${near.y}`;
  }
  return findCrowd(graph);
}

const CLOSEST = 40;
/** At this distance from a point, its lines must lie `APART`, or a finger couldn't choose between them. */
const FORK = 34;
const APART = 10;

function findCrowd({ points, edges }: Graph): string | undefined {
  const ways = points.map((): Point[] => []);
  for (const { from, to, pieces } of edges) {
    const line = trace(pieces);
    const leave = (way: Point[]) => way.find(point => measure(point, way[0]) > FORK) ?? way[way.length >> 1];
    ways[from].push(leave(line));
    ways[to].push(leave([...line].reverse()));
  }
  const crowded = ways.findIndex(way => way.some((a, i) => way.slice(i + 1).some(b => measure(a, b) < APART)));
  return crowded < 0 ? undefined : `lines too close at ${points[crowded].x},${points[crowded].y}`;
}

function isConnected({ points, edges }: Graph): boolean {
  const seen = new Set([0]);
  for (const point of seen) {
    for (const { from, to } of edges) {
      if (from === point) seen.add(to);
      if (to === point) seen.add(from);
    }
  }
  return seen.size === points.length;
}
