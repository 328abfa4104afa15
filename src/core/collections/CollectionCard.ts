import { File } from '#/core/content/File';
import { fill } from '#/core/content/fill';
import { ServerTimeService } from '#/core/storage/ServerTimeService';
import type { CollectionCardRecord } from '#contract/collection';
import { getCardArtwork } from './cardArtwork';

/** A sticker card of a collection. */
export class CollectionCard {
  static readonly CARD_STATE = { CLOSED: -1, BOUGHT: 0, READY_TO_OPEN: 1, OPENED: 2 } as const;

  id = 0;
  collectionId = 0;
  name = '';
  description = '';
  /** In stars. */
  price = 0;
  /** Rank among the opened cards, higher first. */
  weight = 0;
  opened = false;
  /** Just won: the heroes screen reveals it. */
  isNew = false;
  favorite = false;
  /** The small picture: one of the app's, else the server's address. */
  preview: number | string = 0;
  previewSrc = '';
  purchase: CollectionCardRecord['purchase'] = null;
  /** Seconds from buying until the card may be opened. */
  openingDuration = 0;
  state: CardState = CollectionCard.CARD_STATE.CLOSED;
  previewFile?: File;
  image?: string;
  imageFile?: File;
  /** The large picture of the app. */
  background?: number;

  constructor(record: Partial<CollectionCardRecord>) {
    fill(this, record);
    this.previewSrc = record.preview ?? '';
    Object.assign(this, getCardArtwork(this.id));
    if (this.previewSrc) this.previewFile = new File({ url: this.previewSrc });
    if (this.image) this.imageFile = new File({ url: this.image });
    this.state = this.deriveState();
  }

  private deriveState(): CardState {
    const { CLOSED, BOUGHT, READY_TO_OPEN, OPENED } = CollectionCard.CARD_STATE;
    if (this.opened) return OPENED;
    if (!this.purchase?.boughtTime) return CLOSED;
    const serverNow = Date.now() - ServerTimeService.getTimeDiff();
    return this.purchase.boughtTime + this.openingDuration * 1000 < serverNow ? READY_TO_OPEN : BOUGHT;
  }
}

export type CardState = (typeof CollectionCard.CARD_STATE)[keyof typeof CollectionCard.CARD_STATE];
