import { useEffect, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import type { TrackListHandle } from '#/shared/TrackList';
import { useStableCallback } from '../track/useStableCallback';
import { useTrackPointer } from '../track/useTrackPointer';
import { findPlaceToShow } from './nextStep';
import { ItemType, type TrackItem } from './trackItems';

/** The list has drawn what it was just given. */
const SCROLL_DELAY = 100;

/** Where the track stands, and which card it points at. */
export function useTrackView(items: readonly TrackItem[]) {
  const pointer = useTrackPointer();
  const scrollX = useSharedValue(0);
  const list = useRef<TrackListHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const showNextStep = useStableCallback((withHand: boolean): void => {
    const { index, isSolved } = findPlaceToShow(items);
    if (index < 0) return;
    // The heading of a lesson that begins is read with its first card, and would lie half under the present's column.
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
