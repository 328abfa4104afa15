import { Storage } from '#/core/storage/Storage';
import { queryClient } from '../http/queryClient';

/**
 * A record that the device keeps for each child. Views read it by a query with `queryKey`, which follows each change.
 */
export function storedRecord<Value extends object>(storageKey: string, queryKey: readonly string[], initial: Value) {
  const complete = (stored: Partial<Value> | null): Value => ({ ...initial, ...stored });
  /** Replaces the record by what `next` returns. If that is `undefined`, the record stays as it is. */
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
