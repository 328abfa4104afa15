import { getContourPreview } from '#/core/launchers/getContourPreview';
import { BLANK_PAD_ID } from '#/core/launchers/ThemeService';
import { getStoreUser } from '#/core/store/selectors';
import { GAMES_CONFIG } from '#/shared/catalogue/gamesConfig';
import { getCardPicture } from '#/shared/catalogue/getCardPicture';
import { getAssetAddress } from '#/shared/getAssetAddress';
import type { CategoryActivityItem } from './useCategoryActivities';

/** The server's own picture of a tile. */
export function getPreview({ threadProblemData, fullInfo }: CategoryActivityItem): string {
  return getCardPicture(threadProblemData?.preview?.url || fullInfo.preview?.url || '');
}

export function getActivityPicture(item: CategoryActivityItem): string {
  const { id, type, gameData } = item;
  // The blank sheet of the colouring book has no lines to show. Its tile shows pencils instead.
  if (Number(gameData?.id) === BLANK_PAD_ID) return getAssetAddress(require('#/shared/images/pencils@opt.png'));
  if (id === 'game:art' && gameData?.id) return getContourPreview(gameData.id);
  if (gameData?.image) return getAssetAddress(gameData.image);
  const preview = getPreview(item);
  if (preview || type !== 'game') return preview;
  return GAMES_CONFIG[id]?.(getStoreUser()).view.dashboardImage.url ?? '';
}
