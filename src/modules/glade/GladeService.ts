import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { Storage } from '#/core/storage/Storage';
import { getUnsavedChanges, type UnsavedChanges } from '#/core/storage/UnsavedChanges';
import { captureException, isCanceled } from '#/platform/crashReports';
import { GladeApi } from './GladeApi';
import type { PlacedItem, PlacedItems } from './GladeContent';

/**
 * How far the server's old copy has moved to the device. "missed": it couldn't be asked, and the child has played on;
 * "copied": the device has everything, the server must still drop its own; "dropped": it has.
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
 * With what a full device has refused. Rejects when the device can't be read: that is no empty glade, and nothing may
 * be written over it.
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
    // The glade that opens is another child's by now.
    if (isCanceled(error)) throw error;
    return undefined;
  }
}

/** What fails here is done at the next visit. */
async function dropServerCopy(gladeId: number): Promise<void> {
  if (NetInfoWatcher.isOffline) return;
  try {
    await GladeApi.clear(gladeId);
    await Storage.setItem(moveKey(gladeId), 'dropped' satisfies Move);
  } catch {
    // See above.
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

    // The server's copy takes the place of the device's, but for what was placed while it couldn't be asked.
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
