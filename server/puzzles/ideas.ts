import type { Demand } from './Puzzle';
import type { Random } from './Random';

/** For each age the turns that an idea takes, each with the step at which it comes in. */
export type Ideas<Idea> = Record<4 | 6 | 7 | 9, readonly (readonly [from: number, idea: Idea])[]>;

/** One of the last three that came in, mostly the newest. The harder puzzle is always one of those. */
export function pickIdea<Idea>(random: Random, ideas: Ideas<Idea>, { age, step, isHarder }: Demand): Idea {
  const known = ideas[age === 18 ? 9 : age].filter(([from]) => from <= step).map(([, idea]) => idea);
  const newest = known[known.length - 1];
  return isHarder ? newest : random.pick([...known.slice(-3), newest]);
}

/**
 * The right one among others that are mixed from it and a second one. Each shares as much with the rest as any other,
 * so that looking for the most common card finds nothing. Two or three features of them differ.
 */
export function mixLookalikes<Item extends object>(right: Item, other: Item): Item[] {
  const features = (Object.keys(right) as (keyof Item)[]).filter(key => right[key] !== other[key]);
  const swap = (...keys: (keyof Item)[]) => ({ ...right, ...Object.fromEntries(keys.map(key => [key, other[key]])) });
  const [a, b, c] = features;
  return c ? [right, swap(a, b), swap(b, c), swap(a, c)] : [right, swap(a), swap(b), swap(a, b)];
}
