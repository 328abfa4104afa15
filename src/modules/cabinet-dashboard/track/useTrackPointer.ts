import { useState } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

/** Shows the child which card of a track comes next. Both values are places in the track, -1 is none. */
export class TrackPointer {
  /** This card bounces. */
  readonly animatedIndex: SharedValue<number> = makeMutable(-1);
  /** A hand taps on this card. */
  readonly handIndex: SharedValue<number> = makeMutable(-1);

  /** Points at a card. A hand that already taps on this card stays, whatever `withHand` says. */
  pointAt(index: number, withHand = false): void {
    this.animatedIndex.set(index);
    if (this.handIndex.get() !== index) this.handIndex.set(withHand ? index : -1);
  }

  /** Stops pointing at the card with this index. */
  leave(index: number): void {
    if (this.animatedIndex.get() === index) this.pointAt(-1);
  }
}

export function useTrackPointer(): TrackPointer {
  const [pointer] = useState(() => new TrackPointer());
  return pointer;
}
