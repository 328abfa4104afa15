import type { KeyValueStore } from './keyValueStore';

export const syncStore = {
  getItem: (key: string): string | null => localStorage.getItem(key),
  setItem: (key: string, text: string): void => localStorage.setItem(key, text),
  removeItem: (key: string): void => localStorage.removeItem(key),
};

/** Browsers have one store for all: it belongs to this origin alone, and nothing in it is encrypted. */
export const keyValueStore: KeyValueStore & { getAllKeys(): Promise<readonly string[]> } = {
  getItem: async key => syncStore.getItem(key),
  setItem: async (key, text) => syncStore.setItem(key, text),
  removeItem: async key => syncStore.removeItem(key),
  getAllKeys: async () => Object.keys(localStorage),
};

export const protectedStore: KeyValueStore = keyValueStore;
