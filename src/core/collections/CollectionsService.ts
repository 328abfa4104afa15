import type { Source } from '../http/bringOrKept';
import { Collection } from './Collection';
import { CollectionApi } from './CollectionApi';
import { CollectionCard } from './CollectionCard';
import { loadCardArtwork } from './cardArtwork';
import { DailyCollectionState } from './DailyCollectionState';

export const CollectionsService = new (class CollectionsService {
  /** Where the heroes screen opens next: at the collection of the card that was just bought. */
  lastOpenedSituationalCollection: CollectionCard | null = null;

  async loadCollections(source?: Source): Promise<Collection[]> {
    const [{ collections = [] }] = await Promise.all([CollectionApi.list(source), loadCardArtwork()]);
    return collections.map(record => new Collection(record)).filter(({ cards }) => cards.length > 0);
  }

  openCard(cardId: number, params: object = {}): Promise<unknown> {
    return CollectionApi.openCard(cardId, params);
  }

  /** A card that the server offers now, if it has one for the child. The same claim always gets the same card. */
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
