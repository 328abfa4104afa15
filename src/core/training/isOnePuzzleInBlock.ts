import type { AppState } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';

/** Whether the child plays the track in one go: each card holds one puzzle, and all cards are open. */
export const isOnePuzzleInBlock = (state?: AppState): boolean =>
  Boolean(getStoreUser(state)?.experiments.kOnePuzzleInBlock);
