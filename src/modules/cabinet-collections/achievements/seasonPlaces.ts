import type { CollectionCard } from '#/core/collections/CollectionCard';

/** A place on the shelves: a cup that the child has won or can win this season, or `null` for an empty place. */
export type Place = CollectionCard | null;

/** The shelves have at least this many places, both together. */
const LEAST_PLACES = 12;

export const isWon = ({ purchase }: CollectionCard) => Boolean(purchase?.bought);

/**
 * Lays out the cups, and empty places after them, on two shelves of equal length. `season` is undefined until the
 * season's settings are loaded: no cup is shown before, and online only four empty places.
 */
export function layOutSeasons(
  cups: readonly CollectionCard[],
  season: { cupId?: number } | undefined,
  isOnline: boolean,
): Place[] {
  if (cups.length === 0) return [];
  const shown = season ? cups.filter(cup => isWon(cup) || cup.id === season.cupId) : [];
  const cupsInOrder = [...shown.filter(isWon).sort((a, b) => b.weight - a.weight), ...shown.filter(cup => !isWon(cup))];
  // There are empty places as long as there are more cups to win. Their number makes both shelves equally long.
  const isComplete = shown.length === cups.length && shown.every(isWon);
  const odd = shown.length % 2;
  const leastEmpty = isComplete ? odd : 4 - odd;
  const isFull = Boolean(season) || !isOnline;
  const empty = isFull ? Math.max(LEAST_PLACES - shown.length, leastEmpty) : leastEmpty;
  return [...cupsInOrder, ...Array.from({ length: empty }, () => null)];
}
