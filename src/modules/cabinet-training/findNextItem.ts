/*
 * Picks the next card from a list by its state, leaving out those marked with shouldChangeState.
 */
import { BOX_STATE } from '#/core/content/boxState';
import type { ExerciseItem } from '#/core/content/ExerciseItem';

type Item = Pick<ExerciseItem, 'boxState' | 'shouldChangeState'>;

/** The card to play after card `blockNumber`, which counts from 1. */
export function findNextItem<Card extends Item>(
  items: readonly Card[],
  blockNumber: number,
  isOnePuzzleInBlock: boolean,
): Card | undefined {
  const waiting = items.filter(item => !item.shouldChangeState);
  if (isOnePuzzleInBlock) return waiting.find(item => item.boxState !== BOX_STATE.COMPLETED);
  const isOpen = (item: Card) => item.boxState === BOX_STATE.AVAILABLE;
  // Indexes count from 0, so after card 2 the search starts at index 2, the third card. If none is
  // open from there on, the first open one of the whole list is taken.
  return waiting.find(item => isOpen(item) && items.indexOf(item) >= blockNumber) ?? waiting.find(isOpen);
}
