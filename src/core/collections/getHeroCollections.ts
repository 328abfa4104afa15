import { appStore } from '#/core/store/appStore';
import { SEASONS_COLLECTION_ID } from '#contract/ids';
import type { Collection } from './Collection';

/** The collections of the heroes screen, in its order: all but the seasons' cups, which have a page of their own. */
export function getHeroCollections(collections = appStore.getState().global.collections): Collection[] {
  return collections.filter(({ id }) => id !== SEASONS_COLLECTION_ID);
}
