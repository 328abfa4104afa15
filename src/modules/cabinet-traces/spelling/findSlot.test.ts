import { CELL, findSlot, getWay } from './findSlot';

const none = [false, false, false, false, false];
/** A tile of the first column, dropped so many widths beside a slot of "Apple". */
const drop = (letter: string, slot: number, aside = 0, filled = none) => {
  const way = getWay(0, slot);
  return findSlot({ column: 0, letter, x: way.x + aside * CELL.width, y: way.y }, 'Apple', filled);
};

test.each([
  ['its own slot', drop('A', 0), 0],
  ['a small letter on a capital', drop('a', 0), -1],
  ['another letter', drop('l', 1), -1],
  ['touching only', drop('A', 0, 1), -1],
  ['between two, nearer to the second', drop('p', 1, 0.7), 2],
  ['between two, nearer to the first', drop('p', 1, 0.5), 1],
  ['on a filled one', drop('p', 1, 0, [false, true, false, false, false]), -1],
  ['between a filled and a free one', drop('p', 1, 0.4, [false, true, false, false, false]), 2],
  ['where it rests', findSlot({ column: 0, letter: 'A', x: 0, y: 0 }, 'Apple', none), -1],
])('a tile dropped on %s', (_, found, expected) => {
  expect(found).toBe(expected);
});
