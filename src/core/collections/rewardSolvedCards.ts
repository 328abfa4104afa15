import { appStore } from '#/core/store/appStore';
import { markComplete as countForSticker } from './present';
import { markComplete as countForPage } from './useColoringReward';

/**
 * Brings the child nearer to its next sticker and colouring page. The server tells with every answer and every exercise
 * which cards were solved on this device (`solvedHere`), so that each counts, even if the app was closed over its last
 * answer. Without `solvedHere` the child has played a solved card once more, of which the server doesn't tell.
 */
export function rewardSolvedCards(solvedHere?: number[]): void {
  // What this child can win isn't known yet. The server will tell of the same cards again.
  if (!appStore.getState().global.appConfig) return;
  for (const count of [countForSticker, countForPage]) {
    count(solvedHere).catch(() => {
      // What couldn't be stored or fetched now comes with the next answer.
    });
  }
}
