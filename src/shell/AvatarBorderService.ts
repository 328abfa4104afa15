import { webSocketClient } from '#/core/http/webSocketClient';
import { Storage } from '#/core/storage/Storage';
import { captureException } from '#/platform/crashReports';

const STORAGE_KEY = 'newAvatarBorderIsAvailable';

/** Remembers which borders of the child's picture are new. */
export const AvatarBorderService = new (class AvatarBorderService {
  watch(): void {
    webSocketClient.listen('zendry-profiles.newAvatarBorderIsAvailable', ({ avatar_border_id }) => {
      if (avatar_border_id) addBorder(avatar_border_id).catch(captureException);
    });
  }
})();

/** Two borders may come at once: the second waits until the first is written. */
let lastWrite = Promise.resolve();

function addBorder(id: number): Promise<void> {
  lastWrite = lastWrite
    // Whoever asked for it has reported the failure.
    .catch(() => {})
    .then(async () => saveNewAvatarsBorder([...((await loadNewAvatarsBorder()) ?? []), id]));
  return lastWrite;
}

/** Ids in the order of their arrival. */
export function loadNewAvatarsBorder(): Promise<number[] | null> {
  return Storage.getItem(STORAGE_KEY);
}

export function saveNewAvatarsBorder(ids: number[]): Promise<void> {
  return Storage.setItem(STORAGE_KEY, ids);
}

export function resetNewAvatarsBorder(): Promise<void> {
  return Storage.removeItem(STORAGE_KEY);
}
