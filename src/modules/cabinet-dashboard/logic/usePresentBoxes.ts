import { useEffect, useRef } from 'react';
import { hasFullPresent } from '#/core/collections/present';
import { useStickersCount } from '#/core/collections/usePresent';
import { BOX_STATE } from '#/core/content/boxState';
import { LogicRewardService } from '#/core/training/LogicRewardService';
import { timeout } from '#/core/utilities/timeout';
import { useStableCallback } from '../track/useStableCallback';
import { OPENING_TIME } from './Present';
import type { PresentBox } from './PresentBox';

/** Milliseconds from the sticker's arrival in its tab to the tick on the present. */
const TICK_DELAY = 1500;

/** Opens the presents that the child reaches. Each is done once its sticker is taken, or when none will come. */
export function usePresentBoxes() {
  const stickersCount = useStickersCount();
  const lastCount = useRef(stickersCount);
  /** The present that has opened, and whose sticker the child hasn't taken yet. */
  const opened = useRef<PresentBox>(undefined);

  const finish = useStableCallback((box: PresentBox) => {
    opened.current = undefined;
    box.changeState(BOX_STATE.COMPLETED);
  });

  useEffect(() => {
    const box = opened.current;
    const isTaken = stickersCount > lastCount.current;
    lastCount.current = stickersCount;
    if (!box || !isTaken) return;
    const timer = setTimeout(finish, TICK_DELAY, box);
    return () => clearTimeout(timer);
  }, [stickersCount, finish]);

  /**
   * `reward` settles when the server has answered which sticker is in the present. `isLeft` marks a present that the
   * child reached in an earlier visit. If it has been opened on another device since, it is only shown as done.
   */
  return async (box: PresentBox, exerciseId: string, reward?: Promise<void>, isLeft = false): Promise<void> => {
    LogicRewardService.onRewardReceive(exerciseId);
    if (isLeft) {
      await Promise.allSettled([reward]);
      if (!(await hasFullPresent())) {
        finish(box);
        return;
      }
    }
    box.changeState(BOX_STATE.AVAILABLE, true);
    await Promise.allSettled([reward, timeout(OPENING_TIME)]);
    box.changeState(BOX_STATE.CHANGE_STATE);
    if (await hasFullPresent()) opened.current = box;
    else finish(box);
  };
}
