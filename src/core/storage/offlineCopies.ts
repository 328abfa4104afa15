import { keyValueStore } from '#/platform/keyValueStore';

const PREFIX = '@req:';

/** The same for everybody, so they outlive a change of account. */
const DEVICE_WIDE_KEYS = ['@req:GlobalApiLanguages', '@req:GlobalApiServerTome', '@req:GlobalApiConfig'];

/**
 * Last good answers of the server, read back when it can't be reached. They can't be filed by user, because the first
 * of them tells who the user is; so the next child's app starts by forgetting those of the one before.
 */
export const offlineCopies = new (class offlineCopies {
  /** Changes with the account and with its child: what was asked for before is no answer for the next one. */
  session = 0;

  async read(key: string): Promise<{ data: unknown } | null> {
    try {
      const text = await keyValueStore.getItem(key);
      return text ? { data: JSON.parse(text) } : null;
    } catch {
      // An unreadable copy is none: the caller then learns what really went wrong with its request.
      return null;
    }
  }

  write(key: string, data: unknown): void {
    // A full device only loses the use of this copy.
    keyValueStore.setItem(key, JSON.stringify(data)).catch(() => {});
  }

  async forgetPersonal(): Promise<void> {
    this.session += 1;
    const keys = await keyValueStore.getAllKeys();
    const personal = keys.filter(key => key.startsWith(PREFIX) && !DEVICE_WIDE_KEYS.includes(key));
    await Promise.all(personal.map(key => keyValueStore.removeItem(key)));
  }
})();
