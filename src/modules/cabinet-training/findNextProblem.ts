import type { Block } from '#/core/content/Block';
import type { BlockProgress } from '#/core/content/BlockProgress';
import type { Problem } from '#/core/content/Problem';

/** The first problem still to solve. A block that was finished before is played again from its first to its last. */
export function findNextProblem(
  { problems }: Pick<Block, 'problems'>,
  progress: Pick<BlockProgress, 'finished' | 'problems'>,
  current: Pick<Problem, 'id'> | null,
): Problem | undefined {
  const open = problems.find(({ id }) => !progress.problems[id]?.isFinal);
  if (open || !progress.finished) return open;
  return problems[problems.findIndex(({ id }) => id === current?.id) + 1];
}
