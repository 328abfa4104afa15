import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { usePresent } from '#/core/collections/usePresent';
import { BOX_STATE } from '#/core/content/boxState';
import type { Exercise } from '#/core/content/Exercise';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import { captureException } from '#/platform/crashReports';
import type { PresentBox } from './PresentBox';
import { ItemType, type TrackItem } from './trackItems';
import { usePresentBoxes } from './usePresentBoxes';

/** Opens the presents that the child reaches on the track, but never behind another screen. */
export function useTrackPresents(items: readonly TrackItem[], exercise: Exercise | undefined) {
  const present = usePresent();
  const isFocused = useIsFocused();
  const open = usePresentBoxes();
  /** A present that was reached while another screen was open. It opens when the child is back. */
  const pending = useRef<PresentBox>(undefined);

  const give = (box: PresentBox, reward?: Promise<void>, isLeft?: boolean) => {
    open(box, exercise?.id ?? '', reward, isLeft).catch(captureException);
  };
  const givePending = useEffectEvent(() => {
    const box = pending.current;
    pending.current = undefined;
    // The track may have been loaded anew meanwhile, without this present.
    if (box && items.some(({ item }) => item === box)) give(box);
  });
  useEffect(() => {
    if (isFocused) givePending();
  }, [isFocused]);

  const givePresent = (box: PresentBox) => {
    if (!isOnePuzzleInBlock()) give(box, present.forceComplete(box.claim));
    else if (isFocused) give(box);
    else pending.current = box;
  };
  /** Opens a present that the child had reached in an earlier visit, but left before it could open. */
  const giveLeftPresent = (box: PresentBox) => give(box, present.forceComplete(box.claim), true);
  return { givePresent, giveLeftPresent };
}

/** Calls `onDone` whenever a present on the track is done. */
export function useDonePresents(items: readonly TrackItem[], onDone: () => void): void {
  const goOn = useEffectEvent(onDone);
  useEffect(() => {
    const stops = items.flatMap(({ type, item }) =>
      type === ItemType.Present
        ? item.subscribe('state:change', state => {
            if (state === BOX_STATE.COMPLETED) goOn();
          })
        : [],
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, [items]);
}
