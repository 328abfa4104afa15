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

  /** Called once at the start. These services import this file, so that it can't import them. */
  registerPerUserServices(services: PerUserService[]): void {
    this.perUserServices = services;
  }

  async setUser(user: { userId: number }): Promise<void> {
    this.userId = user.userId;
    await Promise.all(this.perUserServices.map(service => service.configure?.()));
  }

  /**
   * Signs the child out of this device. With `authToken`, the stored token is removed only if it is the same: another
   * tab may have signed in to another account since.
   */
  async reset(authToken?: string): Promise<void> {
    this.userId = null;
    for (const service of this.perUserServices) service.reset?.();
    // A token that can't be read is removed, too.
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
   * Reads the stored value and writes what `next` makes of it, or nothing if that is `undefined`. Unlike `setItem`,
   * this keeps what another screen or tab has changed since the caller read the value: changes run one after another,
   * and in browsers no other tab can write in between, as reading and writing don't wait there.
   */
  changeItem<Value>(key: string, next: (stored: Value | null) => Value | undefined): Promise<void> {
    const storedKey = this.getKey(key);
    const change = this.lastChange.then(async () => {
      const value = next(await readValue<Value>(keyValueStore, storedKey));
      if (value !== undefined) await keyValueStore.setItem(storedKey, JSON.stringify(value));
    });
    this.lastChange = change.catch(() => {
      // The caller of this change gets the error. The next change runs all the same.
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
    // The caller goes on without a value and will overwrite the damaged text, which somebody may still be able to
    // repair.
    await store.setItem(`${storedKey}.damaged`, text).catch(() => {
      // A full device has no room for the copy. To fail here could keep the child from starting, which is worse.
    });
    return null;
  }
}
