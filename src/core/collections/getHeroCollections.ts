import { appStore } from '#/core/store/appStore';
import { SEASONS_COLLECTION_ID } from '#contract/ids';
import type { Collection } from './Collection';

/** The stickers' collections in the order of the heroes screen; the seasons' cups have a page of their own. */
export function getHeroCollections(collections = appStore.getState().global.collections): Collection[] {
  return collections.filter(({ id }) => id !== SEASONS_COLLECTION_ID);
}
