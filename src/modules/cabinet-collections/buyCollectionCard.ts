import { compare } from '#/core/collections/Collection';
import { CollectionCard } from '#/core/collections/CollectionCard';
import { CollectionsService } from '#/core/collections/CollectionsService';
import { copyWith } from '#/core/content/copyWith';
import { appStore } from '#/core/store/appStore';
import { setCollections } from '#/core/store/globalActions';
import { updateUser } from '#/core/store/updateUser';
import type { ShopRecord } from '#contract/collection';
import { StarsCartApi } from './StarsCartApi';

/** Pays for a card with the child's stars and opens it; the device shows both before the server has answered. */
export async function buyCollectionCard(card: CollectionCard, known?: Partial<ShopRecord>): Promise<ShopRecord> {
  showAsBought(card);
  const shop = known ?? (await StarsCartApi.loadShopForCollections());
  if (!card.purchase) throw new Error(`Card ${card.id} can't be bought`);
  const withCard = await StarsCartApi.addPurchase(card.purchase.id, shop);
  const paid = await StarsCartApi.waitPayment(withCard);
  await CollectionsService.openCard(card.id);
  return paid;
}

function showAsBought(card: CollectionCard): void {
  const { auth, global } = appStore.getState();
  CollectionsService.lastOpenedSituationalCollection = card;
  appStore.dispatch(updateUser({ starsOnBalance: Number(auth.user?.starsOnBalance) - card.price }));
  const open = (shown: CollectionCard) =>
    shown.id === card.id ? copyWith(shown, { state: CollectionCard.CARD_STATE.OPENED, opened: true }) : shown;
  const collections = global.collections.map(collection =>
    collection.id === card.collectionId
      ? copyWith(collection, { cards: collection.cards.map(open).sort(compare) })
      : collection,
  );
  appStore.dispatch(setCollections(collections));
}
