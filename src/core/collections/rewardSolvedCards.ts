import { appStore } from '#/core/store/appStore';
import { markComplete as countForSticker } from './present';
import { markComplete as countForPage } from './useColoringReward';

/**
 * Counts solved cards towards the child's next sticker and colouring page. The server lists with every answer and every
 * exercise when cards were solved on this device (`solvedHere`), so that a card counts even if the app was closed
 * before the answer to its last puzzle came. A card that the child plays again isn't in that list: then this is called
 * without `solvedHere`.
 */
export function rewardSolvedCards(solvedHere?: number[]): void {
  // Without the configuration it isn't known what this child can win. `startSession` has the track load when it comes.
  const isConfigured = appStore.getState().global.appConfig !== null;
  for (const count of [countForSticker, countForPage]) {
    count(solvedHere, isConfigured).catch(() => {
      // Cards that couldn't be counted are in the next list, and stickers that couldn't be fetched are asked for again.
    });
  }
}
