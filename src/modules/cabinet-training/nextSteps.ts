import type { Block } from '#/core/content/Block';
import type { BlockProgress } from '#/core/content/BlockProgress';
import { BOX_STATE } from '#/core/content/boxState';
import type { ExerciseItem } from '#/core/content/ExerciseItem';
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

type Card = Pick<ExerciseItem, 'boxState' | 'shouldChangeState'>;

/** The card of the track to play after card `blockNumber`, which counts from 1. */
export function findNextCard<Item extends Card>(
  cards: readonly Item[],
  blockNumber: number,
  isOnePuzzleInBlock: boolean,
): Item | undefined {
  const waiting = cards.filter(card => !card.shouldChangeState);
  if (isOnePuzzleInBlock) return waiting.find(card => card.boxState !== BOX_STATE.COMPLETED);
  const isOpen = (card: Item) => card.boxState === BOX_STATE.AVAILABLE;
  return waiting.find(card => isOpen(card) && cards.indexOf(card) >= blockNumber) ?? waiting.find(isOpen);
}
