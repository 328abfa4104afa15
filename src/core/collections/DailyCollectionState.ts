import { fill } from '#/core/content/fill';

/** How many presents the child has opened today. */
export class DailyCollectionState {
  static readonly MAX_DAILY_PRESENTS = 2;

  openedCollections = 0;

  constructor(record?: { openedCollections?: number } | null) {
    fill(this, record);
  }

  isAvailableToOpenMore(): boolean {
    return this.openedCollections < DailyCollectionState.MAX_DAILY_PRESENTS;
  }

  incrementOpenedCollections(): void {
    this.openedCollections += 1;
  }
}
