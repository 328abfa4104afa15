/*
 * Walks through the laid-out items, adding up their advances, and checks the result against the
 * panels' widths and `getPanelStarts`.
 */
import { Collection } from '#/core/collections/Collection';
import { getAdvance, getPanelStarts, getWidth, layOutHeroes } from './stripItems';

// The amounts are the edge cases: 18 just fits the normal panel, 19 needs the wider one, 0 gives
// no columns, and 5 leaves one sticker alone.
test('each hero’s stickers stand on its own panel, and the panels side by side', () => {
  const heroes = [18, 19, 0, 5].map((amount, id) =>
    Object.assign(new Collection({ id }), { cards: Array.from({ length: amount }, (_, card) => ({ id: card })) }),
  );
  let x = 0;
  let end = 0;
  const starts: number[] = [];
  for (const item of layOutHeroes(heroes)) {
    if (item.kind === 'panel') {
      expect(x).toBeCloseTo(end);
      starts.push(x);
      end = x + getWidth(item);
    }
    expect(x + getWidth(item)).toBeLessThanOrEqual(end + 0.001);
    x += getAdvance(item);
  }
  expect(x).toBeCloseTo(end);
  expect(getPanelStarts(heroes).map(Math.round)).toEqual(starts.map(Math.round));
  expect(starts[2] - starts[1]).toBeGreaterThan(starts[1]);
});
