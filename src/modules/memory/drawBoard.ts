import { shuffle } from '#/core/utilities/shuffle';
import type { MemoryPageInput } from '#contract/pageMessages';
import CARDS from './cards.json';

/** Each picture lies on so many cards. */
const SEQUENCE = 2;

/** Rows of cards and different pictures, level by level; the last board stays. */
const BOARDS = [
  { numberOfRows: 2, pictures: 2 },
  { numberOfRows: 2, pictures: 3 },
  { numberOfRows: 2, pictures: 4 },
  { numberOfRows: 3, pictures: 6 },
  { numberOfRows: 3, pictures: 9 },
] as const;

/** The cards of a level, counted from 1: other pictures and another back each time. */
export function drawBoard(level: number): MemoryPageInput {
  const { numberOfRows, pictures } = BOARDS[Math.min(level, BOARDS.length) - 1];
  const [folder] = shuffle(CARDS.backs);
  const groups = shuffle(CARDS.faces)
    .slice(0, pictures)
    .map((image, name) => ({ name, image }));
  return { type: 'config', data: { numberOfRows, sequence: SEQUENCE, folder, groups } };
}
