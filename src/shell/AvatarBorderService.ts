import { LevelService } from '#/core/config/LevelService';
import { Storage } from '#/core/storage/Storage';
import { getStoreUser } from '#/core/store/selectors';

const STORAGE_KEY = 'newAvatarBorderIsAvailable';
const getStars = () => getStoreUser()?.stars ?? 0;

/**
 * Each level may bring a border for the child's picture. New are those of the levels that it has reached since it last
 * looked at them on this device.
 */
export const AvatarBorderService = new (class AvatarBorderService {
  /** What a child brings along to a device isn't new there. Who begins anew wins everything anew. */
  welcomeChild(): Promise<void> {
    const stars = getStars();
    return Storage.changeItem<number | number[]>(STORAGE_KEY, seen => {
      // It was a list of new borders once.
      const known = Array.isArray(seen) ? 0 : (seen ?? stars);
      return Math.min(known, stars);
    });
  }

  async getSeenLevel(): Promise<number> {
    const stars = (await Storage.getItem<number>(STORAGE_KEY)) ?? 0;
    return LevelService.getCurrentUserLevelNumber({ stars });
  }

  noteSeen(): Promise<void> {
    return Storage.setItem(STORAGE_KEY, getStars());
  }
})();
