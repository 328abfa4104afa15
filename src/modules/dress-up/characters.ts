import { EventEmitter } from '#/core/EventEmitter';
import { Storage } from '#/core/storage/Storage';
import { getUnsavedChanges } from '#/core/storage/UnsavedChanges';
import { DEFAULT_SKIN } from '#/core/store/dressUpActions';
import type { DressUpSkin } from '#/core/store/records';
import { createTimeId } from '#/core/utilities/timeId';
import { captureException } from '#/platform/crashReports';
import { keyValueStore } from '#/platform/keyValueStore';

const STORAGE_KEY = 'skins';

export interface SavedCharacter {
  id: string;
  skin: DressUpSkin;
}

const getUnsaved = () => getUnsavedChanges<DressUpSkin>(STORAGE_KEY);

const createCharacter = (): SavedCharacter => ({ id: createTimeId(), skin: { ...DEFAULT_SKIN } });

/** Reads a stored list, which may be damaged. Characters of earlier versions get defaults for what was added since. */
const toCharacters = (value: unknown): SavedCharacter[] =>
  Array.isArray(value)
    ? value.filter(entry => entry?.id && entry.skin).map(({ id, skin }) => ({ id, skin: { ...DEFAULT_SKIN, ...skin } }))
    : [];

/** The characters that the child has dressed, oldest first. Each change is saved at once. */
export const characters = new (class characters extends EventEmitter<{ change: undefined; unsaved: undefined }> {
  /** Empty until it is read. Afterwards it always has a character. */
  list: readonly SavedCharacter[] = [];

  /**
   * Reads the list. Rejects if the device can't be read: a new character would then replace those that may be stored.
   */
  async open(): Promise<void> {
    this.show([]);
    await takeSharedList();
    await this.save();
  }

  add(): SavedCharacter {
    const character = createCharacter();
    this.change(character.id, character.skin);
    return character;
  }

  dress(id: string, skin: DressUpSkin): void {
    this.change(id, skin);
  }

  remove(id: string): void {
    this.change(id, null);
  }

  /** Tries again to save what a full device has refused, and takes over what another tab has changed. */
  saveAgain(): void {
    if (this.list.length > 0) this.save().catch(captureException);
  }

  private change(id: string, skin: DressUpSkin | null): void {
    getUnsaved().set(id, skin);
    this.save().catch(() => this.emit('unsaved', undefined));
  }

  /** Applies the unsaved changes to the list that the device has by now, and shows the result. */
  private async save(): Promise<void> {
    const unsaved = getUnsaved();
    let isRead = false;
    try {
      await unsaved.save<unknown>(STORAGE_KEY, stored => {
        isRead = true;
        const found = toCharacters(stored).map(({ id, skin }): [string, DressUpSkin] => [id, skin]);
        if (unsaved.applyTo(found).length === 0) {
          const { id, skin } = createCharacter();
          unsaved.set(id, skin);
        }
        const list = unsaved.applyTo(found).map(([id, skin]) => ({ id, skin }));
        if (unsaved === getUnsaved()) this.show(list);
        return unsaved.isEmpty ? undefined : list;
      });
    } catch (error) {
      if (!isRead) throw error;
      // The device is full. The game goes on, and the changes stay unsaved.
      this.emit('unsaved', undefined);
    }
  }

  private show(list: readonly SavedCharacter[]): void {
    this.list = list;
    this.emit('change', undefined);
  }
})();

/**
 * Earlier versions kept one list for the whole device. It's added to the list of the child who opens the game first.
 */
async function takeSharedList(): Promise<void> {
  const text = await keyValueStore.getItem(STORAGE_KEY);
  if (!text) return;
  const value = parse(text);
  const shared = toCharacters(value);
  if (shared.length > 0) {
    await Storage.changeItem<unknown>(STORAGE_KEY, stored => {
      const own = toCharacters(stored);
      return [...shared.filter(({ id }) => !own.some(other => other.id === id)), ...own];
    });
  }
  if (value === undefined) await keyValueStore.setItem(`${STORAGE_KEY}.damaged`, text);
  await keyValueStore.removeItem(STORAGE_KEY);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
