import { Storage } from './Storage';

/**
 * Changes to a child's things that aren't stored on the device yet, by the ids of the things; null stands for a removed
 * one. `save` writes these changes and no more, so that it keeps what another tab has done to other things.
 */
export class UnsavedChanges<Thing> {
  private readonly changes = new Map<string, Thing | null>();

  get isEmpty(): boolean {
    return this.changes.size === 0;
  }

  set(id: string, thing: Thing | null): void {
    this.changes.set(id, thing);
  }

  /** The things as they are after the changes; new ones come last. */
  applyTo(things: Iterable<[string, Thing]>): [string, Thing][] {
    const all = new Map<string, Thing | null>([...things, ...this.changes]);
    return [...all].filter((entry): entry is [string, Thing] => entry[1] !== null);
  }

  /** The same for things that are stored in a record by their ids. */
  applyToRecord = (things: Record<string, Thing> | null): Record<string, Thing> =>
    Object.fromEntries(this.applyTo(Object.entries(things ?? {})));

  /** `merge` gets the stored value and gives the new one, or `undefined` to write nothing. */
  async save<Stored>(key: string, merge: (stored: Stored | null) => Stored | undefined): Promise<void> {
    let saved: [string, Thing | null][] = [];
    await Storage.changeItem<Stored>(key, stored => {
      const value = merge(stored);
      saved = [...this.changes];
      return value;
    });
    // Things that have changed again meanwhile stay unsaved.
    for (const [id, thing] of saved) if (this.changes.get(id) === thing) this.changes.delete(id);
  }
}

const unsaved = new Map<string, UnsavedChanges<unknown>>();

/**
 * The unsaved changes to what the signed-in child has stored under this key. They outlive the screen that made them, so
 * that changes which a full device refused are written together with the next one.
 */
export function getUnsavedChanges<Thing>(key: string): UnsavedChanges<Thing> {
  const storedKey = Storage.getKey(key);
  const changes = unsaved.get(storedKey) ?? new UnsavedChanges();
  unsaved.set(storedKey, changes);
  return changes as UnsavedChanges<Thing>;
}
