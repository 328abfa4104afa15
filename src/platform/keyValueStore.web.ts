import type { KeyValueStore } from './keyValueStore';

/** A browser that is forbidden to store anything throws here. Values then last only as long as the page. */
function openStore(): Storage {
  try {
    return window.localStorage;
  } catch {
    const texts = new Map<string, string>();
    return {
      getItem: key => texts.get(key) ?? null,
      setItem: (key, text) => void texts.set(key, text),
      removeItem: key => void texts.delete(key),
      clear: () => texts.clear(),
      key: index => [...texts.keys()][index] ?? null,
      get length() {
        return texts.size;
      },
    };
  }
}

const store = openStore();

export const syncStore = {
  getItem: (key: string): string | null => store.getItem(key),
  setItem: (key: string, text: string): void => store.setItem(key, text),
  removeItem: (key: string): void => store.removeItem(key),
};

/** Browsers have only this one store, which serves as `protectedStore`, too. Only our pages can read it. */
export const keyValueStore: KeyValueStore & { getAllKeys(): Promise<readonly string[]> } = {
  getItem: async key => syncStore.getItem(key),
  setItem: async (key, text) => syncStore.setItem(key, text),
  removeItem: async key => syncStore.removeItem(key),
  getAllKeys: async () => Array.from({ length: store.length }, (_, index) => store.key(index)!),
};

export const protectedStore: KeyValueStore = keyValueStore;
