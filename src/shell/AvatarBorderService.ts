import { webSocketClient } from '#/core/http/webSocketClient';
import { Storage } from '#/core/storage/Storage';
import { captureException } from '#/platform/crashReports';

const STORAGE_KEY = 'newAvatarBorderIsAvailable';

/** Remembers which borders of the child's picture are new. */
export const AvatarBorderService = new (class AvatarBorderService {
  watch(): void {
    webSocketClient.listen('zendry-profiles.newAvatarBorderIsAvailable', ({ avatar_border_id: id }) => {
      if (id) Storage.changeItem<number[]>(STORAGE_KEY, ids => [...(ids ?? []), id]).catch(captureException);
    });
  }
})();

/** Ids in the order of their arrival. */
export function loadNewAvatarsBorder(): Promise<number[] | null> {
  return Storage.getItem(STORAGE_KEY);
}

export function resetNewAvatarsBorder(): Promise<void> {
  return Storage.removeItem(STORAGE_KEY);
}
