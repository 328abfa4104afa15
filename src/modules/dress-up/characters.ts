import { EventEmitter } from '#/core/EventEmitter';
import { Storage } from '#/core/storage/Storage';
import { DEFAULT_SKIN } from '#/core/store/dressUpActions';
import type { DressUpSkin } from '#/core/store/records';
import { keyValueStore } from '#/platform/keyValueStore';
import { createTimeId } from './timeId';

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
class CharacterService extends EventEmitter<{ change: undefined; unsaved: undefined }> {
  /** Empty until it is read; afterwards somebody is always there. */
  list: readonly SavedCharacter[] = [];
  /** Writes follow each other, and reading follows them. */
  private saving: Promise<void> = Promise.resolve();

  async open(): Promise<void> {
    this.show([]);
    await this.saving;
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

  private change(list: readonly SavedCharacter[]): void {
    this.show(list);
    this.saving = this.saving
      .then(() => Storage.setItem(STORAGE_KEY, list))
      // A full disk: the game goes on, and the next change is another try.
      .catch(() => this.emit('unsaved', undefined));
  }

  private show(list: readonly SavedCharacter[]): void {
    this.list = list;
    this.emit('change', undefined);
  }
}

export const characters = new CharacterService();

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
