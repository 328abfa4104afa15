import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

export interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

/** Everyday values, readable by whoever can read the app's data. */
export const keyValueStore: KeyValueStore & { getAllKeys(): Promise<readonly string[]> } = {
  getItem: key => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: key => AsyncStorage.removeItem(key),
  getAllKeys: () => AsyncStorage.getAllKeys(),
};

/** Secrets, encrypted by the device's key store. Its keys allow letters, digits, ".", "-" and "_". */
export const protectedStore: KeyValueStore = {
  getItem: key => SecureStore.getItemAsync(key),
  setItem: (key, text) => SecureStore.setItemAsync(key, text),
  removeItem: key => SecureStore.deleteItemAsync(key),
};

/** The few values that must be there before the first screen is drawn. */
export const syncStore = {
  getItem: (key: string): string | null => SecureStore.getItem(key),
  setItem: (key: string, text: string): void => SecureStore.setItem(key, text),
  removeItem: (key: string): void => {
    // If this fails, the next `setItem` overwrites the old value.
    SecureStore.deleteItemAsync(key).catch(() => {});
  },
};
