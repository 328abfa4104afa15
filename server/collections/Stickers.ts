import type { CollectionCardRecord, CollectionRecord } from '../../contract/collection';
import { FIRST_CUP_CARD_ID, LAST_CUP_CARD_ID, SEASONS_COLLECTION_ID } from '../../contract/ids';
import { STICKER_ALBUMS } from '../../contract/stickers';
import type { Accounts } from '../accounts/Accounts';
import type { Clock } from '../Clock';
import { dayIn } from '../dates';
import type { Database } from '../storage/openDatabase';
import { getWonCups } from './cups';

interface Owned {
  cardId: number;
  boughtAt: number;
  price: number;
  isOpened: number;
  claim: string | null;
}

/** Later stickers of an album cost more. */
const priceOf = (place: number) => 50 + Math.floor(place / 3) * 10;
const DAILY_OFFERS = 2;

/** "iceCream" reads "Ice cream". */
const toName = (motif: string) =>
  motif.charAt(0).toUpperCase() + motif.slice(1).replace(/[A-Z]/g, letter => ` ${letter.toLowerCase()}`);

const CATALOGUE: readonly CollectionRecord[] = [
  ...STICKER_ALBUMS.map(({ collectionId, name, firstCardId, stickers }, index) => ({
    id: collectionId,
    name,
    weight: 100 - index,
    cards: stickers.map((motif, place) => toCard(firstCardId + place, collectionId, toName(motif), place)),
  })),
  {
    id: SEASONS_COLLECTION_ID,
    name: 'Cups',
    weight: 0,
    cards: Array.from({ length: LAST_CUP_CARD_ID - FIRST_CUP_CARD_ID + 1 }, (_, place) => ({
      ...toCard(FIRST_CUP_CARD_ID + place, SEASONS_COLLECTION_ID, `Cup of season ${place + 1}`, place),
      price: 0,
    })),
  },
];

function toCard(id: number, collectionId: number, name: string, place: number): CollectionCardRecord {
  return {
    id,
    collectionId,
    name,
    description: '',
    price: priceOf(place),
    weight: place,
    opened: false,
    preview: `/media/cards/${id}.svg`,
    image: `/media/cards/${id}.svg`,
    openingDuration: 0,
    purchase: null,
  };
}

const HERO_CARDS = CATALOGUE.filter(({ id }) => id !== SEASONS_COLLECTION_ID).flatMap(({ cards }) => cards);

/** Which stickers a child has: won in presents, bought with stars, opened. */
export class Stickers {
  constructor(
    private readonly database: Database,
    private readonly clock: Clock,
    private readonly accounts: Accounts,
  ) {
    accounts.onProgressReset.push(userId => {
      for (const table of ['stickers', 'carts', 'seen_achievements']) {
        database.prepare(`DELETE FROM ${table} WHERE user_id = ?`).run(userId);
      }
    });
  }

  getCollections(userId: number): CollectionRecord[] {
    const owned = this.getOwned(userId);
    for (const [cardId, boughtAt] of getWonCups(this.database, userId)) {
      owned.set(cardId, { cardId, boughtAt, price: 0, isOpened: 1, claim: null });
    }
    return CATALOGUE.map(collection => ({
      ...collection,
      cards: collection.cards.map(card => withPurchase(card, owned.get(card.id))),
    }));
  }

  countOpened(userId: number): number {
    return [...this.getOwned(userId).values()].filter(({ isOpened }) => isOpened).length;
  }

  /**
   * Gives the sticker in a full present: a random one of those that the child doesn't have yet. `claim` names the
   * present. Any device that asks for the same present again, even weeks later, gets the same sticker.
   */
  grantFree(userId: number, claim: string | null): CollectionCardRecord | null {
    const grant = this.database.transaction(() => {
      const owned = this.getOwned(userId);
      const closed = HERO_CARDS.filter(card => !owned.has(card.id));
      const card =
        HERO_CARDS.find(({ id }) => claim !== null && owned.get(id)?.claim === claim) ??
        closed[Math.floor(Math.random() * closed.length)];
      if (!card) return null;
      if (!owned.has(card.id)) this.buy(userId, card.id, 0, claim);
      return withPurchase(card, this.getOwned(userId).get(card.id));
    });
    return grant.immediate();
  }

  /** The sticker that the child could buy now: the cheapest closed one, twice a day at most. */
  findOffer(userId: number): CollectionCardRecord | null {
    const { profile, starsOnBalance } = this.accounts.getUser(userId);
    const owned = this.getOwned(userId);
    const today = dayIn(profile.timezone, this.clock.now());
    const boughtToday = [...owned.values()].filter(
      ({ price, boughtAt }) => price > 0 && dayIn(profile.timezone, boughtAt) === today,
    );
    if (boughtToday.length >= DAILY_OFFERS) return null;
    const [card] = HERO_CARDS.filter(({ id, price }) => !owned.has(id) && price <= starsOnBalance).sort(
      (a, b) => a.price - b.price,
    );
    return card ? { ...card, purchase: { id: card.id, bought: false, boughtTime: 0 } } : null;
  }

  /** Puts a sticker into the cart if the child can buy it. Tells whether it can. */
  putIntoCart(userId: number, cardId: number): boolean {
    const card = HERO_CARDS.find(({ id }) => id === cardId);
    const canBuy =
      card && !this.getOwned(userId).has(cardId) && card.price <= this.accounts.getUser(userId).starsOnBalance;
    if (canBuy) this.database.prepare('INSERT OR REPLACE INTO carts VALUES (?, ?)').run(userId, cardId);
    return Boolean(canBuy);
  }

  hasCart(userId: number): boolean {
    return this.database.prepare('SELECT 1 FROM carts WHERE user_id = ?').get(userId) !== undefined;
  }

  payCart(userId: number): void {
    const cart = this.database
      .prepare<[number], { cardId: number }>('DELETE FROM carts WHERE user_id = ? RETURNING card_id AS cardId')
      .get(userId);
    const card = HERO_CARDS.find(({ id }) => id === cart?.cardId);
    if (!card || this.getOwned(userId).has(card.id)) return;
    this.buy(userId, card.id, card.price);
    this.accounts.add(userId, { starsOnBalance: -card.price });
  }

  open(userId: number, cardId: number): void {
    this.database.prepare('UPDATE stickers SET is_opened = 1 WHERE user_id = ? AND card_id = ?').run(userId, cardId);
  }

  private buy(userId: number, cardId: number, price: number, claim: string | null = null): void {
    // Counts as bought a second ago, so that the app lets the child open the sticker at once.
    this.database
      .prepare('INSERT INTO stickers (user_id, card_id, bought_at, price, claim) VALUES (?, ?, ?, ?, ?)')
      .run(userId, cardId, this.clock.now() - 1000, price, claim);
  }

  private getOwned(userId: number): Map<number, Owned> {
    const rows = this.database
      .prepare<[number], Owned>(
        `SELECT card_id AS cardId, bought_at AS boughtAt, price, is_opened AS isOpened, claim
         FROM stickers WHERE user_id = ?`,
      )
      .all(userId);
    return new Map(rows.map(row => [row.cardId, row]));
  }
}

const withPurchase = (card: CollectionCardRecord, owned: Owned | undefined): CollectionCardRecord =>
  owned
    ? { ...card, opened: owned.isOpened === 1, purchase: { id: card.id, bought: true, boughtTime: owned.boughtAt } }
    : card;
