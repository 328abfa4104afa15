import { EventEmitter } from '#/core/EventEmitter';
import { Storage } from '#/core/storage/Storage';
import { DEFAULT_SKIN } from '#/core/store/dressUpActions';
import type { DressUpSkin } from '#/core/store/records';
import { createTimeId } from '#/core/utilities/timeId';
import { keyValueStore } from '#/platform/keyValueStore';

const STORAGE_KEY = 'skins';

export interface SavedCharacter {
  id: string;
  skin: DressUpSkin;
}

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
  /** Writes follow each other, and reading follows them. */
  private saving: Promise<void> = Promise.resolve();
  /** What isn't on the device yet, by child. When that is full, it is here alone. */
  private readonly unsaved = new Map<number | null, readonly SavedCharacter[]>();

  async open(): Promise<void> {
    this.show([]);
    this.saveAgain();
    await this.saving;
    const kept = this.unsaved.get(Storage.userId);
    if (kept) {
      this.show(kept);
      return;
    }
    const shared = await takeSharedList();
    const found = shared.length > 0 ? shared : toCharacters(await Storage.getItem(STORAGE_KEY));
    if (found.length > 0) this.show(found);
    else this.change([createCharacter()]);
  }

  add(): SavedCharacter {
    const character = createCharacter();
    this.change([...this.list, character]);
    return character;
  }

  dress(id: string, skin: DressUpSkin): void {
    this.change(this.list.map(character => (character.id === id ? { id, skin } : character)));
  }

  remove(id: string): void {
    this.change(this.list.filter(character => character.id !== id));
  }

  /** Room may have been made since the last try. */
  saveAgain(): void {
    const list = this.unsaved.get(Storage.userId);
    if (list) this.save(list);
  }

  private change(list: readonly SavedCharacter[]): void {
    this.show(list);
    this.save(list);
  }

  private save(list: readonly SavedCharacter[]): void {
    const { userId } = Storage;
    this.unsaved.set(userId, list);
    this.saving = this.saving
      .then(() => Storage.setItem(STORAGE_KEY, list))
      .then(() => {
        if (this.unsaved.get(userId) === list) this.unsaved.delete(userId);
      })
      // A full disk: the game goes on.
      .catch(() => this.emit('unsaved', undefined));
  }

  private show(list: readonly SavedCharacter[]): void {
    this.list = list;
    this.emit('change', undefined);
  }
})();

/** Earlier versions kept one list for the whole device. It goes to the child who opens the game first. */
async function takeSharedList(): Promise<SavedCharacter[]> {
  const text = await keyValueStore.getItem(STORAGE_KEY);
  if (!text) return [];
  const list = toCharacters(parse(text));
  if (list.length > 0) await Storage.setItem(STORAGE_KEY, list);
  await keyValueStore.removeItem(STORAGE_KEY);
  return list;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
