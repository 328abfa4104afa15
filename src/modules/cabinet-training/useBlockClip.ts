/*
 * Waits for the event that a block is complete, remembers the problem on screen at that moment and
 * fetches a clip for it. The clip is given out only while that same problem is shown.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Animation } from '#/core/content/Animation';
import type { Problem } from '#/core/content/Problem';
import { deviceEvents } from '#/core/deviceEvents';
import { GifsService } from '#/core/training/GifsService';

/** The clip that rewards a finished block. It shows over the block's last problem. */
export function useBlockClip(problem: Problem | null, onDue: () => void) {
  const [reward, setReward] = useState<{ problem: Problem | null; gif: Animation | null }>();
  const rewarded = useRef<Problem | null>(null);

  const bring = useEffectEvent(async () => {
    // Set before the clip is fetched, so `isDueAfter` already answers rightly while it loads.
    rewarded.current = problem;
    onDue();
    setReward({ problem, gif: await GifsService.getCurrentGif() });
  });
  useEffect(() => deviceEvents.subscribe('completeBlock', () => bring()), []);

  return {
    gif: reward?.problem === problem ? reward.gif : null,
    isDueAfter: (solved: Problem | null) => rewarded.current === solved,
  };
}
