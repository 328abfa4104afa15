import { keyValueStore } from '#/platform/keyValueStore';

const PREFIX = '@req:';

/** The same for everybody, so they outlive a change of account. */
const DEVICE_WIDE_KEYS = ['@req:GlobalApiLanguages', '@req:GlobalApiServerTome', '@req:GlobalApiConfig'];

/**
 * Last good answers of the server, read back when it can't be reached. Their keys don't name the child, as the profile,
 * which tells who the child is, is one of them. `forgetPersonal` deletes them before another child or account is
 * loaded.
 */
export const offlineCopies = new (class offlineCopies {
  /** Goes up when another child or account takes over. `ApiClient` then drops answers to what was asked for before. */
  session = 0;

  async read(key: string): Promise<{ data: unknown } | null> {
    try {
      const text = await keyValueStore.getItem(key);
      return text ? { data: JSON.parse(text) } : null;
    } catch {
      // An unreadable copy counts as none, so that the caller gets the error of its request instead.
      return null;
    }
  }

  write(key: string, data: unknown): void {
    // On a full device there is no copy.
    keyValueStore.setItem(key, JSON.stringify(data)).catch(() => {});
  }

  async forgetPersonal(): Promise<void> {
    this.session += 1;
    const keys = await keyValueStore.getAllKeys();
    const personal = keys.filter(key => key.startsWith(PREFIX) && !DEVICE_WIDE_KEYS.includes(key));
    await Promise.all(personal.map(key => keyValueStore.removeItem(key)));
  }
})();
