import { syncStore } from '#/platform/keyValueStore';

/** Holds "userLocale", the one value that must be known before the first text is drawn. */
export const syncStorage = syncStore;
