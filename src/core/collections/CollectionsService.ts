import type { Source } from '../http/bringOrKept';
import { Collection } from './Collection';
import { CollectionApi } from './CollectionApi';
import { CollectionCard } from './CollectionCard';
import { loadCardArtwork } from './cardArtwork';
import { DailyCollectionState } from './DailyCollectionState';

export const CollectionsService = new (class CollectionsService {
  /** The card that was just bought. The heroes screen opens at its collection. */
  lastOpenedSituationalCollection: CollectionCard | null = null;

  async loadCollections(source?: Source): Promise<Collection[]> {
    const [{ collections = [] }] = await Promise.all([CollectionApi.list(source), loadCardArtwork()]);
    return collections.map(record => new Collection(record)).filter(({ cards }) => cards.length > 0);
  }

  openCard(cardId: number, params: object = {}): Promise<unknown> {
    return CollectionApi.openCard(cardId, params);
  }

  /**
   * Asks the server for a card that the child doesn't have yet. The same `claim` always gets the same card, so that a
   * request can be repeated.
   */
  async getSituationalCard(
    params?: object,
    claim?: string,
  ): Promise<{ card: CollectionCard; currentDayState: DailyCollectionState } | { card: null; currentDayState: null }> {
    const [{ card, currentDayState }] = await Promise.all([
      CollectionApi.getSituationalCard(params, claim),
      loadCardArtwork(),
    ]);
    if (!card) return { card: null, currentDayState: null };
    return { card: new CollectionCard(card), currentDayState: new DailyCollectionState(currentDayState) };
  }
})();
