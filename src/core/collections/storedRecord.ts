import { Storage } from '#/core/storage/Storage';
import { queryClient } from '../http/queryClient';

/** A child's record on the device that every view reads through the query cache under `queryKey`. */
export function storedRecord<Value extends object>(storageKey: string, queryKey: readonly string[], initial: Value) {
  const read = async (): Promise<Value> => ({ ...initial, ...(await Storage.getItem<Value>(storageKey)) });
  let lastChange: Promise<void> = Promise.resolve();

  return {
    queryKey,
    read,
    /**
     * Changes run one after another, each from what the last one has stored, so that none of them is lost. Without a
     * new value nothing is written.
     */
    change(next: (stored: Value) => Value | undefined): Promise<void> {
      const owner = Storage.userId;
      const change = lastChange.then(async () => {
        const stored = await read();
        // Another child may have come while this one waited.
        const value = Storage.userId === owner && next(stored);
        if (!value) return;
        await Storage.setItem(storageKey, value);
        await queryClient.invalidateQueries({ queryKey });
      });
      lastChange = change.catch(() => {
        // Its caller hears of it; the next change starts from what is stored.
      });
      return change;
    },
    remove: async (): Promise<void> => {
      await lastChange;
      await Storage.removeItem(storageKey);
      await queryClient.resetQueries({ queryKey });
    },
  };
}
