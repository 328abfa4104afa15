/*
 * Runs `GladeService` and `GladeContent` against the key-value store, with only the two server
 * calls replaced. The cases follow one concern: nothing a child has placed may be lost when the
 * server, the reading or the writing fails. Single failures are injected with the `Once` mocks, so
 * that the next call shows the recovery.
 */
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { Storage } from '#/core/storage/Storage';
import { keyValueStore } from '#/platform/keyValueStore';
import { GladeApi } from './GladeApi';
import { GladeContent, type PlacedItems } from './GladeContent';
import { GladeService } from './GladeService';

const WOOD = 1;
const thing = (id: string, fields = {}) => ({
  ...{ id, itemId: 1, x: 0, y: 0, zIndex: 0, reverted: false },
  ...fields,
});
const pile = (...ids: string[]): PlacedItems => Object.fromEntries(ids.map(id => [id, thing(id)]));
const load = async () => Object.keys(await GladeService.loadUserItems(WOOD)).sort();

const list = jest.spyOn(GladeApi, 'listItems');
const clear = jest.spyOn(GladeApi, 'clear');

beforeEach(async () => {
  // This forgets the recorded calls but not the answers set by an earlier test, so the default
  // answers are given again below.
  jest.clearAllMocks();
  NetInfoWatcher.isInternetReachable = true;
  list.mockResolvedValue([]);
  clear.mockResolvedValue();
  for (const key of await keyValueStore.getAllKeys()) await keyValueStore.removeItem(key);
});

it('opens what the device has, without the server when there is none', async () => {
  // The stored entry lacks an id and several fields. Loading has to take the id from the key and
  // fill in the rest, such as a `zIndex` of 0.
  await Storage.setItem('glades:1:items', { a: { itemId: 4, x: 7 } });
  const stored = { a: thing('a', { itemId: 4, x: 7 }) };
  expect(await GladeService.loadUserItems(WOOD)).toEqual(stored);
  NetInfoWatcher.isInternetReachable = false;
  // Only the calls of `list` are forgotten here. The last check therefore also shows that the
  // online load, which got an empty list, cleared nothing on the server.
  list.mockClear();
  expect(await GladeService.loadUserItems(WOOD)).toEqual(stored);
  expect(await GladeService.loadUserItems(2)).toEqual({});
  expect([list.mock.calls, clear.mock.calls]).toEqual([[], []]);
});

it("takes the server's copy over once, though the server goes on sending it", async () => {
  await GladeService.saveItems(WOOD, pile('1', '2', '3', '4', '5'));
  list.mockResolvedValue([thing('x'), thing('y')]);
  clear.mockRejectedValueOnce(new Error('Server error'));
  expect(await load()).toEqual(['x', 'y']);

  // The child has removed `y` and added `own`. The server still sends `y`, and the next loads must
  // not bring it back.
  await GladeService.saveItems(WOOD, pile('x', 'own'));
  expect(await load()).toEqual(['own', 'x']);
  expect(await load()).toEqual(['own', 'x']);
  // The call that failed, and the one that repeated it.
  expect(clear).toHaveBeenCalledTimes(2);
});

it("doesn't drop the server's copy before the device has it", async () => {
  list.mockResolvedValue([thing('x')]);
  // The device refuses one write. Clearing the server at that moment would destroy the only copy,
  // so the load must fail before it gets there.
  const write = jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('Full'));
  await expect(load()).rejects.toThrow('Full');
  expect(clear).not.toHaveBeenCalled();
  write.mockRestore();
  expect(await load()).toEqual(['x']);
});

it('keeps what was placed while the server could not be asked', async () => {
  // Unlike a failed read of the device, a failed answer from the server doesn't reject the load.
  // The server's things join the child's own at a later load.
  list.mockRejectedValueOnce(new Error('Server error'));
  expect(await load()).toEqual([]);
  await GladeService.saveItems(WOOD, pile('own'));
  list.mockResolvedValue([thing('x')]);
  expect(await load()).toEqual(['own', 'x']);
});

it('never takes a device that cannot be read for an empty glade', async () => {
  await GladeService.saveItems(WOOD, pile('own'));
  const read = jest.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('Locked'));
  await expect(load()).rejects.toThrow('Locked');
  read.mockRestore();
  expect(await load()).toEqual(['own']);
});

it('piles things up and keeps every change, beside those of another tab', async () => {
  // `old` has an `itemId` outside the known ids 1 and 2. `other` is on the device but is not
  // handed to the content, as if another tab had placed it.
  const stored = { a: thing('a', { zIndex: 3 }), b: thing('b', { zIndex: 7 }), old: thing('old', { itemId: 99 }) };
  await GladeService.saveItems(WOOD, { ...stored, other: thing('other') });
  let saving: Promise<void> | undefined;
  const content = new GladeContent(stored, new Set([1, 2]), GladeService.getUnsaved(WOOD), () => {
    // The promise is held so that `readKept` can wait for the latest save before it reads.
    saving = GladeService.saveChanges(WOOD);
  });
  const readKept = async () => {
    await saving;
    return Storage.getItem('glades:1:items');
  };
  expect(content.list().map(({ id }) => id)).toEqual(['a', 'b']);

  const placed = content.place(2, 10, 20);
  // The highest stored `zIndex` is 7, so the new item gets 8 and the counter moves to 9. `raise`
  // counts up first and returns 10.
  expect([placed.zIndex, content.raise()]).toEqual([8, 10]);
  content.update({ ...placed, x: 50, reverted: true });
  content.remove('a');
  const moved = { ...placed, x: 50, reverted: true };
  // `old` is gone as well: the constructor noted its removal, and the first save carried that out.
  // `other` survives because only changes are written, not the whole glade.
  expect(await readKept()).toEqual({ b: stored.b, other: thing('other'), [placed.id]: moved });

  content.clear();
  // A drag that ends after the clearing.
  content.update(placed);
  // The late update finds no such id in the content and is ignored, so the cleared toy doesn't
  // come back.
  expect(await readKept()).toEqual({ other: thing('other') });
  expect(content.place(1, 0, 0).zIndex).toBe(0);
});

it('still has what a full device has refused when the glade is opened again, and keeps it with the next change', async () => {
  // The callback does nothing, so the test itself decides when to save.
  const content = new GladeContent({}, new Set([1]), GladeService.getUnsaved(WOOD), () => {});
  const first = content.place(1, 0, 0);
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('Full'));
  await expect(GladeService.saveChanges(WOOD)).rejects.toThrow('Full');
  // The store refused the toy, so it can only come from the unsaved changes, which loading lays
  // over what is stored.
  expect(await load()).toEqual([first.id]);
  const second = content.place(1, 0, 0);
  await GladeService.saveChanges(WOOD);
  // One successful save writes both the refused toy and the new one.
  expect(Object.keys((await Storage.getItem('glades:1:items')) ?? {})).toEqual([first.id, second.id]);
});
