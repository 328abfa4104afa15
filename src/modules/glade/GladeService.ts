import { isCanceled } from '#/core/http/canceled';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { Storage } from '#/core/storage/Storage';
import { getUnsavedChanges, type UnsavedChanges } from '#/core/storage/UnsavedChanges';
import { captureException } from '#/platform/crashReports';
import { GladeApi } from './GladeApi';
import type { PlacedItem, PlacedItems } from './GladeContent';

/**
 * How far the things that the server has kept have moved to the device. "missed": the server couldn't be asked, and the
 * child has played without them; "copied": the device has everything, but the server must still delete its copy;
 * "dropped": the server has deleted it.
 */
type Move = 'missed' | 'copied' | 'dropped';

const itemsKey = (gladeId: number) => `glades:${gladeId}:items`;
const moveKey = (gladeId: number) => `glades:${gladeId}:move`;

const toPlacedItem = (record: Partial<PlacedItem>): PlacedItem => ({
  ...record,
  id: record.id ?? 0,
  itemId: record.itemId ?? 0,
  x: record.x ?? 0,
  y: record.y ?? 0,
  zIndex: record.zIndex ?? 0,
  reverted: Boolean(record.reverted),
});

/**
 * The things on the device, with the changes that a full device has refused. Rejects if the device can't be read, so
 * that nobody takes the glade for empty.
 */
async function readItems(gladeId: number): Promise<PlacedItems> {
  const stored = (await Storage.getItem<Record<string, Partial<PlacedItem>>>(itemsKey(gladeId))) ?? {};
  const items = Object.entries(stored).map(([id, record]) => [id, toPlacedItem({ ...record, id })]);
  return GladeService.getUnsaved(gladeId).applyToRecord(Object.fromEntries(items));
}

async function askServer(gladeId: number): Promise<PlacedItems | undefined> {
  if (NetInfoWatcher.isOffline) return undefined;
  try {
    const records = await GladeApi.listItems(gladeId);
    return Object.fromEntries(records.map(toPlacedItem).map(item => [item.id, item]));
  } catch (error) {
    // The device has turned to another child meanwhile, so that this glade must not open.
    if (isCanceled(error)) throw error;
    return undefined;
  }
}

/** Deletes the server's copy. If that fails, the next visit to the glade tries again. */
async function dropServerCopy(gladeId: number): Promise<void> {
  if (NetInfoWatcher.isOffline) return;
  try {
    await GladeApi.clear(gladeId);
    await Storage.setItem(moveKey(gladeId), 'dropped' satisfies Move);
  } catch {
    // The next visit tries again.
  }
}

/** What the signed-in child has placed in its glades, kept on the device. */
export const GladeService = new (class GladeService {
  async loadUserItems(gladeId: number): Promise<PlacedItems> {
    const move = await Storage.getItem<Move>(moveKey(gladeId));
    if (move === 'copied') void dropServerCopy(gladeId);
    if (move === 'copied' || move === 'dropped') return readItems(gladeId);

    const copy = await askServer(gladeId);
    if (!copy) await Storage.setItem(moveKey(gladeId), 'missed' satisfies Move).catch(captureException);
    if (!copy || Object.keys(copy).length === 0) return readItems(gladeId);

    // The server's copy replaces what the device has, except for things that were placed while the server couldn't be
    // asked.
    const items = move === 'missed' ? { ...(await readItems(gladeId)), ...copy } : copy;
    await this.saveItems(gladeId, items);
    await Storage.setItem(moveKey(gladeId), 'copied' satisfies Move);
    void dropServerCopy(gladeId);
    return items;
  }

  saveItems(gladeId: number, items: PlacedItems): Promise<void> {
    return Storage.setItem(itemsKey(gladeId), items);
  }

  getUnsaved(gladeId: number): UnsavedChanges<PlacedItem> {
    return getUnsavedChanges(itemsKey(gladeId));
  }

  saveChanges(gladeId: number): Promise<void> {
    const unsaved = this.getUnsaved(gladeId);
    return unsaved.save(itemsKey(gladeId), unsaved.applyToRecord);
  }
})();
