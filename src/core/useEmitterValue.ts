import { useSyncExternalStore } from 'react';

interface Emitter {
  subscribe(event: string, listener: () => void): () => void;
}

/**
 * Reads a record that changes in place, such as a box of a track, and draws again when the event tells of a change.
 * `read` must return the same value until something changes, not an object that it makes anew at every call.
 */
export function useEmitterValue<
  Source extends { subscribe: (event: never, listener: () => void) => () => void },
  Value,
>(emitter: Source, event: Parameters<Source['subscribe']>[0], read: (emitter: Source) => Value): Value {
  return useSyncExternalStore(
    notify => (emitter as unknown as Emitter).subscribe(event as string, notify),
    () => read(emitter),
    () => read(emitter),
  );
}
