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

/** Everything in one glade while it is open. Each change is handed on whole, to be kept. */
export class GladeContent {
  private items: PlacedItems;
  /** Where the next item goes in the pile. */
  private top: number;

  constructor(
    stored: PlacedItems,
    knownIds: ReadonlySet<number>,
    private readonly keep: (items: PlacedItems) => void,
  ) {
    this.items = Object.fromEntries(Object.entries(stored).filter(([, { itemId }]) => knownIds.has(itemId)));
    this.top = 1 + Math.max(0, ...this.list().map(({ zIndex }) => zIndex));
  }

  list(): PlacedItem[] {
    return Object.values(this.items);
  }

  place(itemId: number, x: number, y: number): PlacedItem {
    const item = { id: createTimeId(), itemId, x, y, zIndex: this.top, reverted: false };
    this.top += 1;
    this.change({ ...this.items, [item.id]: item });
    return item;
  }

  /** The place in front of all others. */
  raise(): number {
    this.top += 1;
    return this.top;
  }

  /** A drag may end after its item has gone: that doesn't bring it back. */
  update(item: PlacedItem): void {
    if (item.id in this.items) this.change({ ...this.items, [item.id]: item });
  }

  remove(id: PlacedItem['id']): void {
    const { [id]: _gone, ...rest } = this.items;
    this.change(rest);
  }

  clear(): void {
    this.top = 0;
    this.change({});
  }

  private change(items: PlacedItems): void {
    this.items = items;
    this.keep(items);
  }
}
