import { Storage } from './Storage';

/**
 * What was done to things that a child keeps, by their ids, until it lies on the device: null took one away. Only this
 * is brought there, so that what another tab has done to the others stays.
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

  /** The same for a record of them. */
  applyToRecord = (things: Record<string, Thing> | null): Record<string, Thing> =>
    Object.fromEntries(this.applyTo(Object.entries(things ?? {})));

  /** `merge` makes the new value of what is stored by now; without one nothing is written. */
  async save<Stored>(key: string, merge: (stored: Stored | null) => Stored | undefined): Promise<void> {
    let saved: [string, Thing | null][] = [];
    await Storage.changeItem<Stored>(key, stored => {
      const value = merge(stored);
      saved = [...this.changes];
      return value;
    });
    // What has changed again meanwhile waits for the next time.
    for (const [id, thing] of saved) if (this.changes.get(id) === thing) this.changes.delete(id);
  }
}

const unsaved = new Map<string, UnsavedChanges<unknown>>();

/** Of a record of the signed-in child: what a full device refuses waits here, whichever screens come and go. */
export function getUnsavedChanges<Thing>(key: string): UnsavedChanges<Thing> {
  const storedKey = Storage.getKey(key);
  const changes = unsaved.get(storedKey) ?? new UnsavedChanges();
  unsaved.set(storedKey, changes);
  return changes as UnsavedChanges<Thing>;
}
