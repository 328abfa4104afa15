import { keepSession } from '#/platform/keptSession';
import { type KeyValueStore, keyValueStore, protectedStore } from '#/platform/keyValueStore';
import { offlineCopies } from './offlineCopies';

export const AUTH_TOKEN_STORAGE_KEY = 'authToken';
export const LAID_ASIDE_STORAGE_KEY = 'laidAsideSessions';

/** Keys that all children of the device share. */
export const GLOBAL_STORAGE_KEYS: ReadonlySet<string> = new Set([
  AUTH_TOKEN_STORAGE_KEY,
  LAID_ASIDE_STORAGE_KEY,
  'deviceId',
  'rateAppHasPrompted',
  'androidBadRateWasSet',
  'rateAppWasCancelled',
  'viewedMessagesStorageKey',
  'appConfigV2',
]);

/** A service that keeps something of the signed-in child in memory. */
export interface PerUserService {
  /** Reads what the new child has stored. */
  configure?(): Promise<void>;
  /** Forgets the child that signed out. */
  reset?(): void;
}

const SECRET_KEYS = [AUTH_TOKEN_STORAGE_KEY, LAID_ASIDE_STORAGE_KEY];
const getStore = (key: string) => (SECRET_KEYS.includes(key) ? protectedStore : keyValueStore);

/** JSON values on the device, each child's under the child's own id. */
export const Storage = new (class Storage {
  userId: number | null = null;
  private lastChange: Promise<void> = Promise.resolve();
  private perUserServices: PerUserService[] = [];

  /** The services that follow the signed-in child lie above this one, which is why they are handed over at start. */
  registerPerUserServices(services: PerUserService[]): void {
    this.perUserServices = services;
  }

  async setUser(user: { userId: number }): Promise<void> {
    this.userId = user.userId;
    await Promise.all(this.perUserServices.map(service => service.configure?.()));
  }

  /** Turns the device away from its child. If another tab has signed in to another account since, that one stays. */
  async reset(authToken?: string): Promise<void> {
    this.userId = null;
    for (const service of this.perUserServices) service.reset?.();
    // One that can't be read goes, too.
    const stored = await this.getItem<string>(AUTH_TOKEN_STORAGE_KEY).catch(() => null);
    if (authToken !== undefined && stored && stored !== authToken) await offlineCopies.forgetPersonal();
    else await this.removeItem(AUTH_TOKEN_STORAGE_KEY);
  }

  getKey(key: string): string {
    return this.userId !== null && !GLOBAL_STORAGE_KEYS.has(key) ? `${this.userId}:${key}` : key;
  }

  async getItem<Value>(key: string): Promise<Value | null> {
    return readValue(getStore(key), this.getKey(key));
  }

  async setItem(key: string, value: unknown): Promise<void> {
    const storedKey = this.getKey(key);
    const text = JSON.stringify(value);
    if (key === AUTH_TOKEN_STORAGE_KEY) {
      keepSession(value as string);
      if ((await protectedStore.getItem(key)) !== text) await offlineCopies.forgetPersonal();
    }
    await getStore(key).setItem(storedKey, text);
  }

  /**
   * Changes what lies on the device by now, whatever another screen or tab has made of it since this one read it.
   * Changes follow each other; in browsers no other tab comes between reading and writing, as neither waits for
   * anything. Without a new value nothing is written.
   */
  changeItem<Value>(key: string, next: (stored: Value | null) => Value | undefined): Promise<void> {
    const storedKey = this.getKey(key);
    const change = this.lastChange.then(async () => {
      const value = next(await readValue<Value>(keyValueStore, storedKey));
      if (value !== undefined) await keyValueStore.setItem(storedKey, JSON.stringify(value));
    });
    this.lastChange = change.catch(() => {
      // Its caller hears of it.
    });
    return change;
  }

  async removeItem(key: string): Promise<void> {
    const storedKey = this.getKey(key);
    if (key === AUTH_TOKEN_STORAGE_KEY) await offlineCopies.forgetPersonal();
    await getStore(key).removeItem(storedKey);
  }
})();

async function readValue<Value>(store: KeyValueStore, storedKey: string): Promise<Value | null> {
  const text = await store.getItem(storedKey);
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    const isWord = !/^[[{]/.test(text);
    if (isWord) return text as Value;
    // Its reader begins anew, and would write over what may still be mended.
    await store.setItem(`${storedKey}.damaged`, text).catch(() => {
      // A full device takes nothing in its place either, and a child that can't start loses more.
    });
    return null;
  }
}
