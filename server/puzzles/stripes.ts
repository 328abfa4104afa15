import type { Shape } from './shapes';

type Point = readonly [x: number, y: number];

/** Edges of the shapes in their box of 100, just inside the line round them. */
const EDGES: Record<Shape, readonly Point[]> = {
  circle: Array.from({ length: 24 }, (_, at) => {
    const angle = (at / 24) * 2 * Math.PI;
    return [50 + 38 * Math.cos(angle), 50 + 38 * Math.sin(angle)] as const;
  }),
  square: rectangle(16, 16, 68, 68),
  triangle: [
    [50, 16],
    [87, 84],
    [13, 84],
  ],
  star: [
    [50, 12],
    [61, 37],
    [88, 41],
    [68, 60],
    [73, 86],
    [50, 73],
    [27, 86],
    [32, 60],
    [12, 41],
    [39, 37],
  ],
  pentagon: [
    [50, 14],
    [86, 42],
    [73, 85],
    [27, 85],
    [14, 42],
  ],
  heart: [
    [50, 33],
    [40, 20],
    [27, 17],
    [15, 27],
    [14, 43],
    [22, 58],
    [50, 85],
    [78, 58],
    [86, 43],
    [85, 27],
    [73, 17],
    [60, 20],
  ],
};

function rectangle(x: number, y: number, width: number, height: number): Point[] {
  return [
    [x, y],
    [x + width, y],
    [x + width, y + height],
    [x, y + height],
  ];
}

/** Lines that rise to the right. They are computed to end at the edge, so that pictures need no mask. */
function hatch(edge: readonly Point[], gap: number, width: number, color: string): string {
  const sums = edge.map(([x, y]) => x + y);
  const round = (value: number) => Math.round(value * 10) / 10;
  const lines: string[] = [];
  for (let sum = Math.min(...sums) + gap / 2; sum < Math.max(...sums); sum += gap) {
    const cuts = edge
      .flatMap(([x, y], at) => {
        const [nextX, nextY] = edge[(at + 1) % edge.length];
        const [here, there] = [x + y - sum, nextX + nextY - sum];
        return here < 0 === there < 0 ? [] : [x + ((nextX - x) * here) / (here - there)];
      })
      .sort((a, b) => a - b);
    for (let at = 0; at + 1 < cuts.length; at += 2) {
      const [from, to] = [cuts[at] + width / 2, cuts[at + 1] - width / 2];
      if (to - from > width / 2) lines.push(`M${round(from)} ${round(sum - from)}L${round(to)} ${round(sum - to)}`);
    }
  }
  return `<path d="${lines.join('')}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;
}

export const hatchShape = (shape: Shape, color: string) => hatch(EDGES[shape], 21, 5.5, color);

export const hatchBox = (x: number, y: number, width: number, height: number, gap: number, color: string) =>
  hatch(rectangle(x, y, width, height), gap, gap * 0.26, color);
