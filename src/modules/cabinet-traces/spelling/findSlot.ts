import { scale } from '#/shared/scaling';

/** Slots and tiles are of one size and stand in two rows of equal columns, so that only the places count. */
export const CELL = { width: scale(60), height: scale(54), gap: scale(10) };
/** From a slot down to the tile that rests below it. */
export const ROW_DISTANCE = CELL.height + scale(30);

const COLUMN = CELL.width + CELL.gap;

/** How far the tile that rests in a column has to go to lie in a slot. */
export function getWay(column: number, slot: number): { x: number; y: number } {
  'worklet';
  return { x: (slot - column) * COLUMN, y: -ROW_DISTANCE };
}

/** The free slot of its letter that a tile covers most; -1 when it touches none. */
export function findSlot(
  { column, letter, x, y }: { column: number; letter: string; x: number; y: number },
  word: string,
  filled: readonly boolean[],
): number {
  'worklet';
  let found = -1;
  let largest = 0;
  for (let slot = 0; slot < word.length; slot++) {
    const way = getWay(column, slot);
    const width = CELL.width - Math.abs(x - way.x);
    const height = CELL.height - Math.abs(y - way.y);
    if (filled[slot] || word[slot] !== letter || width <= 0 || height <= 0 || width * height <= largest) continue;
    found = slot;
    largest = width * height;
  }
  return found;
}
