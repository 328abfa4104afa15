import { fill } from '#/core/content/fill';
import type { CollectionRecord } from '#contract/collection';
import { CollectionCard } from './CollectionCard';
import { getCardArtwork } from './cardArtwork';

/** Stickers of one hero or season. Only cards whose pictures the app has are kept. */
export class Collection {
  id = 0;
  name = '';
  weight = 0;
  cards: CollectionCard[] = [];

  constructor(record: Partial<CollectionRecord>) {
    fill(this, record);
    this.cards = (record.cards ?? [])
      // The id must be a number, as it becomes part of an address when the card is opened.
      .filter(({ id, collectionId }) => Number.isInteger(id) && (getCardArtwork(id) || getCardArtwork(collectionId)))
      .map(card => new CollectionCard(card))
      .sort(compare);
  }
}

/** Opened cards first, by weight; then the others, the cheapest first. */
export function compare(a: CollectionCard, b: CollectionCard): number {
  if (a.opened !== b.opened) return a.opened ? -1 : 1;
  return a.opened ? b.weight - a.weight : a.price - b.price;
}
