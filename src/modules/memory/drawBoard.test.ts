/*
 * Checks the size and the pictures of the boards drawn for several levels, one of them far beyond
 * the last.
 */
import { drawBoard } from './drawBoard';

it('lays out 4, 6, 8, 12, 18 and then always 18 cards, each picture on a pair', () => {
  const sizes = [1, 2, 3, 4, 5, 6, 40].map(level => {
    const { numberOfRows, sequence, folder, groups } = drawBoard(level).data;
    // A set drops repeats, so equal sizes mean that no two groups share a picture.
    expect(new Set(groups.map(({ image }) => image)).size).toBe(groups.length);
    expect([folder, ...groups.map(({ image }) => image)].every(text => text.startsWith('<svg'))).toBe(true);
    return [numberOfRows, groups.length * sequence];
  });
  expect(sizes).toEqual([
    [2, 4],
    [2, 6],
    [2, 8],
    [3, 12],
    [3, 18],
    [3, 18],
    [3, 18],
  ]);
});
