import type { Collection } from '#/core/collections/Collection';
import type { CollectionCard } from '#/core/collections/CollectionCard';
import { roomScale } from '#/shared/scaling';

/** The part of the strip that belongs to a hero. The hero's stickers lie on it as `ColumnItem`s. */
interface PanelItem {
  kind: 'panel';
  collection: Collection;
  previous?: Collection;
}

/** Two stickers, one above the other. */
interface ColumnItem {
  kind: 'column';
  cards: CollectionCard[];
  /** The distance to the beginning of the next item. For a hero's last column this is the rest of the panel. */
  advance: number;
  /** The sticker that is being revealed. */
  revealedId?: number;
}

export type StripItem = PanelItem | ColumnItem;

const COLLECTION_WIDTH = roomScale(1460);
const COLLECTION_EXTRA_SPACE = roomScale(250);
/** A hero with more cards gets a panel that is wider by `COLLECTION_EXTRA_SPACE`. */
const MAX_CARDS_IN_COLLECTION = 18;
const FIRST_COLUMN = roomScale(260);
const COLUMN = roomScale(132);

const getPanelWidth = ({ cards }: Collection) =>
  COLLECTION_WIDTH + (cards.length > MAX_CARDS_IN_COLLECTION ? COLLECTION_EXTRA_SPACE : 0);

export const getType = ({ kind }: StripItem) => kind;
export const getWidth = (item: StripItem) => (item.kind === 'panel' ? getPanelWidth(item.collection) : COLUMN);
export const getLayer = (item: StripItem) => (item.kind === 'column' && item.revealedId ? 1 : 0);
export const getAdvance = (item: StripItem) => {
  if (item.kind === 'column') return item.advance;
  return item.collection.cards.length ? FIRST_COLUMN : getPanelWidth(item.collection);
};

/** The items of all heroes: for each a panel, then the columns of stickers that lie on it. */
export function layOutHeroes(heroes: readonly Collection[]): StripItem[] {
  return heroes.flatMap((collection, index): StripItem[] => {
    const { cards } = collection;
    const columns = Math.ceil(cards.length / 2);
    const rest = getPanelWidth(collection) - FIRST_COLUMN - (columns - 1) * COLUMN;
    return [
      { kind: 'panel', collection, previous: heroes[index - 1] },
      ...Array.from({ length: columns }, (_, column) => ({
        kind: 'column' as const,
        cards: cards.slice(column * 2, column * 2 + 2),
        advance: column === columns - 1 ? rest : COLUMN,
      })),
    ];
  });
}

/** The horizontal position at which each hero's panel begins. */
export function getPanelStarts(heroes: readonly Collection[]): number[] {
  let end = 0;
  return heroes.map(collection => {
    const start = end;
    end += getPanelWidth(collection);
    return start;
  });
}
