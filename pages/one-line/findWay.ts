/** A line of a figure, between two of its points. */
export interface Edge {
  from: number;
  to: number;
}

/** Along a line, from its end to its beginning when it is turned. */
export interface Step {
  edge: number;
  turned: boolean;
}

/** Where each line ends that meets at a point; one that comes back to its point counts twice. */
export const countEnds = (edges: readonly Edge[], point: number): number =>
  edges.reduce((sum, { from, to }) => sum + Number(from === point) + Number(to === point), 0);

/** One way along all lines that are left; nothing when none leads from here along them all. */
export function findWay(
  edges: readonly Edge[],
  start: number,
  done: ReadonlySet<number> = new Set(),
): Step[] | undefined {
  const used = new Set(done);
  const open: { point: number; step?: Step }[] = [{ point: start }];
  const way: Step[] = [];
  // As far as it goes; then back to the last point with a line left, and from there round once more.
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
