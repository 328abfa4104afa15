/*
 * Drives `characters` through its public methods and compares its list with what lies in the
 * key-value store. Each test starts with an emptied store and user 7, but `characters` itself is
 * one object for all of them, so they call `open` before they look at its list. `add`, `dress` and
 * `remove` return before their saving has ended; the tests therefore open the list again or wait a
 * tick before they read the store.
 */
import { Storage } from '#/core/storage/Storage';
import { DEFAULT_SKIN } from '#/core/store/dressUpActions';
import { keyValueStore } from '#/platform/keyValueStore';
import { characters } from './characters';

/**
 * Spells out the whole skin, because reading a list fills every character up with the defaults.
 */
const entry = (id: string, changes = {}) => ({ id, skin: { ...DEFAULT_SKIN, ...changes } });
const readStored = async () => JSON.parse((await keyValueStore.getItem('7:skins'))!);

beforeEach(async () => {
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
  await Storage.setUser({ userId: 7 });
});

const mine = JSON.stringify([entry('mine', { hat: 3 })]);
const shared = JSON.stringify([entry('shared')]);

// The columns are the description, the text under the child's own key, the text under the key of
// the whole device, and the ids expected in order. In the second row `shared` comes first, since
// the older list is put before the child's own.
test.each([
  ['their own', mine, null, ['mine']],
  ['an older list of the whole device, once, before their own', mine, shared, ['shared', 'mine']],
  ['their own when the older list can’t be read', mine, '[{"id":', ['mine']],
  ['their own when the older list is empty', mine, '[]', ['mine']],
  ['one new character in place of an empty list', '[]', null, [expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-1/)]],
  ['one new character when nothing can be read', 'oops', 'oops', [expect.any(String)]],
])('a child finds %s', async (_what, own, plain, ids) => {
  if (own) await keyValueStore.setItem('7:skins', own);
  if (plain) await keyValueStore.setItem('skins', plain);
  await characters.open();
  expect(characters.list.map(({ id }) => id)).toEqual(ids);
  // The older list is gone in every case, even when it couldn't be read. That is why it is taken
  // over only once.
  expect(await keyValueStore.getItem('skins')).toBeNull();
  // A second opening must neither add the older characters again nor put another new one beside
  // the first.
  await characters.open();
  expect(characters.list.map(({ id }) => id)).toEqual(ids);
});

test('every change lies on the device at once, in its place', async () => {
  await keyValueStore.setItem('7:skins', JSON.stringify([entry('a'), entry('b')]));
  await characters.open();
  const { id } = characters.add();
  characters.dress('a', { ...DEFAULT_SKIN, hat: 33 });
  characters.remove('b');
  // None of the three changes was awaited. Each was noted as unsaved before its call returned, so
  // this opening applies whatever has not been written yet.
  await characters.open();
  expect(await readStored()).toEqual([entry('a', { hat: 33 }), entry(id)]);
  expect(characters.list).toEqual(await readStored());
});

test('only the changes made here are saved: another tab may have changed the list, too', async () => {
  const store = (list: object[]) => keyValueStore.setItem('7:skins', JSON.stringify(list));
  await store([entry('a'), entry('b')]);
  await characters.open();
  // Writes past `characters`, as another tab would: `a` is deleted, `b` has got a hat and `new`
  // has been added.
  await store([entry('b', { hat: 3 }), entry('new')]);
  characters.dress('a', { ...DEFAULT_SKIN, hat: 33 });
  await new Promise(process.nextTick);
  // The other tab's changes survive. `a` is no longer in the stored list, so the change to it
  // appends it at the end.
  expect(await readStored()).toEqual([entry('b', { hat: 3 }), entry('new'), entry('a', { hat: 33 })]);
  expect(characters.list).toEqual(await readStored());

  // The last character stays, even if another tab has deleted the others.
  await store([entry('b')]);
  // Without `b` the stored list would be empty, so saving puts a new character in its place.
  characters.remove('b');
  await new Promise(process.nextTick);
  expect(characters.list).toHaveLength(1);
});

test('a list that cannot be read is not begun anew', async () => {
  await keyValueStore.setItem('7:skins', mine);
  // The very first read fails, so `open` rejects before anything is written, and the stored list
  // is still whole afterwards.
  const read = jest.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('Locked'));
  await expect(characters.open()).rejects.toThrow('Locked');
  read.mockRestore();
  await characters.open();
  expect(await readStored()).toEqual([entry('mine', { hat: 3 })]);
});

test('what a full disk refused is tried again, and stays with the child meanwhile', async () => {
  await characters.open();
  // Reading still works from here on; only writing fails. `characters` then emits `unsaved` and
  // goes on with the list in memory.
  const write = jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('full'));
  const warn = jest.fn();
  characters.subscribe('unsaved', warn);
  const { id } = characters.add();
  await new Promise(process.nextTick);
  expect(warn).toHaveBeenCalled();
  await Storage.setUser({ userId: 8 });
  await characters.open();
  // User 8 sees one new character and nothing of what user 7 couldn't save.
  expect(characters.list).toHaveLength(1);
  await Storage.setUser({ userId: 7 });
  await characters.open();
  // Index 0 is the character that the first opening made and stored before the disk was full.
  expect(characters.list[1]).toEqual(entry(id));

  write.mockRestore();
  characters.saveAgain();
  await new Promise(process.nextTick);
  expect((await readStored())[1]).toEqual(entry(id));
});
