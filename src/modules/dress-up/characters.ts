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

/** What the device gives may be anything, and older characters may lack what came later. */
const toCharacters = (value: unknown): SavedCharacter[] =>
  Array.isArray(value)
    ? value.filter(entry => entry?.id && entry.skin).map(({ id, skin }) => ({ id, skin: { ...DEFAULT_SKIN, ...skin } }))
    : [];

/** Everybody whom the child has dressed, oldest first. Each change is on the device at once. */
export const characters = new (class characters extends EventEmitter<{ change: undefined; unsaved: undefined }> {
  /** Empty until it is read; afterwards somebody is always there. */
  list: readonly SavedCharacter[] = [];

  /** Rejects when the device can't be read: then nobody new stands in for those who may be there. */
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

  /** Room may have been made since the last try, and another tab may have dressed somebody. */
  saveAgain(): void {
    if (this.list.length > 0) this.save().catch(captureException);
  }

  private change(id: string, skin: DressUpSkin | null): void {
    getUnsaved().set(id, skin);
    this.save().catch(() => this.emit('unsaved', undefined));
  }

  /** Brings the changes to those who are on the device by now, and shows them all. */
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
      // A full disk: the game goes on.
      this.emit('unsaved', undefined);
    }
  }

  private show(list: readonly SavedCharacter[]): void {
    this.list = list;
    this.emit('change', undefined);
  }
})();

/**
 * Earlier versions kept one list for the whole device. It goes to the child who opens the game first, beside its own.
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
