import { shuffle } from '#/core/utilities/shuffle';

const BALL_COUNTS = [2, 4, 3, 5, 3, 4, 2, 5, 6, 2, 7, 4, 8, 3, 6, 9, 2, 7, 5, 9];
const MOST = 9;
const CARDS = 3;

export const getBallCount = (turn: number): number => BALL_COUNTS[turn % BALL_COUNTS.length];

export const pickNumber = (): number => 1 + Math.floor(Math.random() * MOST);

/** The right number among others, in any order. */
export function generateVariants(ballCount: number): number[] {
  const variants = new Set([ballCount]);
  while (variants.size < CARDS) variants.add(pickNumber());
  return shuffle([...variants]);
}
