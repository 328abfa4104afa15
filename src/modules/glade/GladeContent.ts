import type { UnsavedChanges } from '#/core/storage/UnsavedChanges';
import { createTimeId } from '#/core/utilities/timeId';

/** A toy in its place. */
export interface PlacedItem {
  id: string | number;
  /** Of the `GladeItem`. */
  itemId: number;
  /** The picture's corner in the glade's own units; it may lie outside. */
  x: number;
  y: number;
  /** Higher ones lie in front. */
  zIndex: number;
  /** Looks the other way. */
  reverted: boolean;
}

export type PlacedItems = Record<string, PlacedItem>;

/**
 * Everything in one glade while it is open. Each change joins those that aren't on the device yet, and all are to be
 * kept.
 */
export class GladeContent {
  private readonly items: PlacedItems;
  /** Where the next item goes in the pile. */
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

  /** The place in front of all others. */
  raise(): number {
    this.top += 1;
    return this.top;
  }

  /** A drag may end after its item has gone: that doesn't bring it back. */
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
