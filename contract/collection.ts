import type { FileRecord } from './file';
import type { AnimationRecord } from './problem';

export interface CardPurchaseRecord {
  id: number;
  bought: boolean;
  /** Milliseconds since 1970; 0 while not bought. */
  boughtTime: number;
}

/** A sticker: closed, bought and waiting to open, or opened. */
export interface CollectionCardRecord {
  id: number;
  collectionId: number;
  name: string;
  description: string;
  /** In stars. */
  price: number;
  weight: number;
  opened: boolean;
  preview: string;
  image: string;
  /** Seconds between buying and opening. */
  openingDuration: number;
  purchase: CardPurchaseRecord | null;
}

export interface CollectionRecord {
  id: number;
  name: string;
  weight: number;
  cards: CollectionCardRecord[];
}

export interface ShopRecord {
  loadedParts: number;
  categoryType: number | null;
  additionalCardIds: number[] | null;
  cart: { currency: { alfa: string } } | null;
}

/** Clips of one subject in the collections. */
export interface AnimationSectionRecord {
  id: number;
  name: string;
  appImage: FileRecord;
  animations: AnimationRecord[];
}

export interface AchievementRecord {
  id: number;
  title: string;
  description: string;
  image: string;
  completed: boolean;
  currentAmount?: number;
  totalAmount?: number;
  /** Achievements of one chain follow each other by `chainWeight`. */
  chainName: string;
  chainWeight: number;
  weight: number;
}
