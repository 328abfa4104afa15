import type { UnsavedChanges } from '#/core/storage/UnsavedChanges';
import { createTimeId } from '#/core/utilities/timeId';

/** A toy in its place. */
export interface PlacedItem {
  id: string | number;
  /** The id of its `GladeItem`. */
  itemId: number;
  /** The picture's corner in the glade's own units; it may lie outside. */
  x: number;
  y: number;
  /** Higher ones lie in front. */
  zIndex: number;
  /** It's mirrored, and so looks the other way. */
  reverted: boolean;
}

export type PlacedItems = Record<string, PlacedItem>;

/**
 * Everything in one glade while it is open. Each change is added to `unsaved`, and `keep` saves all changes that are
 * there.
 */
export class GladeContent {
  private readonly items: PlacedItems;
  /** The `zIndex` of the next item. */
  private top: number;

  constructor(
    stored: PlacedItems,
    knownIds: ReadonlySet<number>,
    private readonly unsaved: UnsavedChanges<PlacedItem>,
    private readonly keep: () => void,
  ) {
    this.items = { ...stored };
    for (const [id, { itemId }] of Object.entries(stored)) if (!knownIds.has(itemId)) this.set(id, null);
    this.top = 1 + Math.max(0, ...this.list().map(({ zIndex }) => zIndex));
  }

  list(): PlacedItem[] {
    return Object.values(this.items);
  }

  place(itemId: number, x: number, y: number): PlacedItem {
    const item = { id: createTimeId(), itemId, x, y, zIndex: this.top, reverted: false };
    this.top += 1;
    this.change(item.id, item);
    return item;
  }

  /** Gives a `zIndex` in front of all others. */
  raise(): number {
    this.top += 1;
    return this.top;
  }

  /** Changes nothing if the item was removed, as a drag may still end after that. */
  update(item: PlacedItem): void {
    if (item.id in this.items) this.change(item.id, item);
  }

  remove(id: PlacedItem['id']): void {
    this.change(id, null);
  }

  clear(): void {
    this.top = 0;
    for (const id of Object.keys(this.items)) this.set(id, null);
    this.keep();
  }

  private change(id: PlacedItem['id'], item: PlacedItem | null): void {
    this.set(id, item);
    this.keep();
  }

  private set(id: PlacedItem['id'], item: PlacedItem | null): void {
    if (item) this.items[id] = item;
    else delete this.items[id];
    this.unsaved.set(String(id), item);
  }
}
