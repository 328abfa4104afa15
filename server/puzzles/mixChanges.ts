import type { Random } from './Random';

/**
 * The right card and others that differ from it by some of the changes: four cards with two changes, six with three.
 * Each card is as similar to the others as any other card is, so that comparing them doesn't show which is right.
 */
export function mixChanges<Item>(random: Random, right: Item, changes: readonly ((item: Item) => Item)[]): Item[] {
  const all = 2 ** changes.length - 1;
  const left = changes.length > 2 ? random.int(1, all - 1) : -1;
  return Array.from({ length: all + 1 }, (_, mix) => mix)
    .filter(mix => mix !== left && mix !== all - left)
    .map(mix => changes.reduce((item, change, at) => ((mix >> at) & 1 ? change(item) : item), right));
}

/** The same for cards that differ in whole features: two or three of them are taken from another card. */
export const mixFeatures = <Item extends object>(random: Random, right: Item, other: Item): Item[] =>
  mixChanges(
    random,
    right,
    (Object.keys(right) as (keyof Item)[])
      .filter(key => right[key] !== other[key])
      .map(key => item => ({ ...item, [key]: other[key] })),
  );
