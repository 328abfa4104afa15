import { useEffect, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import type { TrackListHandle } from '#/shared/TrackList';
import { useStableCallback } from '../track/useStableCallback';
import { useTrackPointer } from '../track/useTrackPointer';
import { findPlaceToShow } from './nextStep';
import { ItemType, type TrackItem } from './trackItems';

/** Milliseconds until the list has drawn its new items and can scroll to them. */
const SCROLL_DELAY = 100;

/** The track's scroll position, and the card that it points at. */
export function useTrackView(items: readonly TrackItem[]) {
  const pointer = useTrackPointer();
  const scrollX = useSharedValue(0);
  const list = useRef<TrackListHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const showNextStep = useStableCallback((withHand: boolean): void => {
    const { index, isSolved } = findPlaceToShow(items);
    if (index < 0) return;
    // The first card of a lesson is shown together with the lesson's heading. Otherwise half of the heading would lie
    // under the column of `PresentProgress`.
    const isFirst = items[index - 1]?.type === ItemType.Separator;
    list.current?.scrollToIndex(index, { from: isFirst ? index - 1 : index });
    if (!isSolved) pointer.pointAt(index, withHand);
  });
  const scrollToAvailableItem = useStableCallback((withHand?: boolean): void => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => showNextStep(Boolean(withHand)), SCROLL_DELAY);
  });
  const backToStart = () => {
    clearTimeout(timer.current);
    pointer.pointAt(-1);
    scrollX.set(0);
  };
  return { pointer, scrollX, list, scrollToAvailableItem, backToStart };
}
