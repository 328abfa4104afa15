import { Storage } from '#/core/storage/Storage';
import { queryClient } from '#/shell/queryClient';

/** A child's record on the device that every view reads through the query cache under `queryKey`. */
export function storedRecord<Value extends object>(storageKey: string, queryKey: readonly string[], initial: Value) {
  return {
    queryKey,
    /** As the views see it; nothing before the first of them has read it. */
    getShown: () => queryClient.getQueryData<Value | null>(queryKey) ?? undefined,
    read: async (): Promise<Value> => ({ ...initial, ...(await Storage.getItem<Value>(storageKey)) }),
    write: async (value: Value): Promise<void> => {
      await Storage.setItem(storageKey, value);
      await queryClient.invalidateQueries({ queryKey });
    },
    reset: () => queryClient.resetQueries({ queryKey }),
    remove: async (): Promise<void> => {
      await Storage.removeItem(storageKey);
      await queryClient.resetQueries({ queryKey });
    },
  };
}
