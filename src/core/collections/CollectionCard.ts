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
  /** Revealed during this visit of the heroes screen, which marks the card until the child leaves. */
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
    if (this.opened) this.state = CollectionCard.CARD_STATE.OPENED;
    else if (this.purchase?.boughtTime) this.state = CollectionCard.CARD_STATE.BOUGHT;
    this.state = this.getState();
  }

  /** The state at this moment: a bought card may have become ready to open since it was loaded. */
  getState(): CardState {
    const { BOUGHT, READY_TO_OPEN } = CollectionCard.CARD_STATE;
    return this.state === BOUGHT && this.getTimeLeft() < 0 ? READY_TO_OPEN : this.state;
  }

  /** Milliseconds until a bought card may be opened, by the server's clock. */
  getTimeLeft(): number {
    const serverNow = Date.now() - ServerTimeService.getTimeDiff();
    return (this.purchase?.boughtTime ?? 0) + this.openingDuration * 1000 - serverNow;
  }

  /** Called when the child has seen the card open. This doesn't tell the server: `openSticker` does. */
  markRevealed(): void {
    this.state = CollectionCard.CARD_STATE.OPENED;
    this.opened = true;
    this.isNew = true;
  }
}

export type CardState = (typeof CollectionCard.CARD_STATE)[keyof typeof CollectionCard.CARD_STATE];
