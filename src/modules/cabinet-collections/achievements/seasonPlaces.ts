import type { CollectionCard } from '#/core/collections/CollectionCard';

/** A place on the shelves: a cup that is won, the one to win now, or room for those to come. */
export type Place = CollectionCard | null;

const SHELVES = 12;

export const isWon = ({ purchase }: CollectionCard) => Boolean(purchase?.bought);

/** `currentCupId` is unknown until the season's settings have come. The places always fill two equal shelves. */
export function layOutSeasons(
  cups: readonly CollectionCard[],
  season: { cupId?: number } | undefined,
  isOnline: boolean,
): Place[] {
  if (cups.length === 0) return [];
  const shown = season ? cups.filter(cup => isWon(cup) || cup.id === season.cupId) : [];
  const cupsInOrder = [...shown.filter(isWon).sort((a, b) => b.weight - a.weight), ...shown.filter(cup => !isWon(cup))];
  // There is always room for more.
  const room = shown.length % 2 ? 3 : 4;
  const isFull = Boolean(season) || !isOnline;
  const empty = isFull ? Math.max(SHELVES - shown.length, room) : room;
  return [...cupsInOrder, ...Array.from({ length: empty }, () => null)];
}
