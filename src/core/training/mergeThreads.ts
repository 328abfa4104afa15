import type { SideProblem } from '#/core/content/SideProblem';

const COMPLEXITIES = [0, 1, 2, 3, 4, 5];

/**
 * Makes one track of the courses of a category: the easy boxes of all courses first, taken from the courses in turn.
 * Connected boxes stay together.
 */
export function mergeThreads(tracks: SideProblem[][]): SideProblem[] {
  const merged: SideProblem[] = [];
  for (const complexity of COMPLEXITIES) {
    const queues = tracks.map(track => track.filter(box => box.complexity === complexity));
    for (let turn = 0; queues.some(queue => queue.length > 0); turn += 1) {
      const queue = queues[turn % queues.length];
      let box = queue.shift();
      while (box) {
        merged.push(box);
        box = box.connected ? queue.shift() : undefined;
      }
    }
  }
  return merged;
}
