import { Storage } from '#/core/storage/Storage';
import { queryClient } from '../http/queryClient';

/** A child's record on the device that every view reads through the query cache under `queryKey`. */
export function storedRecord<Value extends object>(storageKey: string, queryKey: readonly string[], initial: Value) {
  const complete = (stored: Partial<Value> | null): Value => ({ ...initial, ...stored });
  /** Without a new value nothing is written. */
  const change = async (next: (stored: Value) => Value | undefined): Promise<void> => {
    await Storage.changeItem<Value>(storageKey, stored => next(complete(stored)));
    await queryClient.invalidateQueries({ queryKey });
  };

  return {
    queryKey,
    read: async (): Promise<Value> => complete(await Storage.getItem<Value>(storageKey)),
    change,
    reset: (): Promise<void> => change(() => initial),
  };
}
