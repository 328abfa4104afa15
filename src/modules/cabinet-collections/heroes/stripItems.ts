import type { Collection } from '#/core/collections/Collection';
import type { CollectionCard } from '#/core/collections/CollectionCard';
import { roomScale } from '#/shared/scaling';

/** A hero's ground with everything but the stickers. */
interface PanelItem {
  kind: 'panel';
  collection: Collection;
  previous?: Collection;
}

/** Two stickers, one above the other. */
interface ColumnItem {
  kind: 'column';
  cards: CollectionCard[];
  /** The last one reaches to the end of its panel. */
  advance: number;
  /** The sticker that is being revealed. */
  revealedId?: number;
}

export type StripItem = PanelItem | ColumnItem;

const COLLECTION_WIDTH = roomScale(1460);
const COLLECTION_EXTRA_SPACE = roomScale(250);
/** More of them take a wider panel. */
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

/** The heroes side by side: each a panel, and over it its stickers in columns. */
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

/** Where each hero's panel begins. */
export function getPanelStarts(heroes: readonly Collection[]): number[] {
  let end = 0;
  return heroes.map(collection => {
    const start = end;
    end += getPanelWidth(collection);
    return start;
  });
}
