/** A line of a figure, between two of its points. */
export interface Edge {
  from: number;
  to: number;
}

/** The way along a line: from its beginning to its end or, if `turned`, the other way round. */
export interface Step {
  edge: number;
  turned: boolean;
}

/** How many ends of lines meet at a point. A line that begins and ends there counts twice. */
export const countEnds = (edges: readonly Edge[], point: number): number =>
  edges.reduce((sum, { from, to }) => sum + Number(from === point) + Number(to === point), 0);

/** A way from `start` that leads once along each line that isn't `done`. Undefined if there is none. */
export function findWay(
  edges: readonly Edge[],
  start: number,
  done: ReadonlySet<number> = new Set(),
): Step[] | undefined {
  const used = new Set(done);
  const open: { point: number; step?: Step }[] = [{ point: start }];
  const way: Step[] = [];
  // Goes on as far as possible. Then returns to the last point with an unused line, and adds a round trip from there.
  while (open.length > 0) {
    const { point, step } = open[open.length - 1];
    const next = edges.findIndex(({ from, to }, edge) => !used.has(edge) && (from === point || to === point));
    if (next < 0) {
      open.pop();
      if (step) way.unshift(step);
    } else {
      used.add(next);
      const turned = edges[next].from !== point;
      open.push({ point: turned ? edges[next].from : edges[next].to, step: { edge: next, turned } });
    }
  }
  let at = start;
  const isWhole = way.every(({ edge, turned }) => {
    const { from, to } = edges[edge];
    const leaves = (turned ? to : from) === at;
    at = turned ? from : to;
    return leaves;
  });
  return isWhole && way.length === edges.length - done.size ? way : undefined;
}
