import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BOX_STATE } from '#/core/content/boxState';
import { SOLVED_TIME } from '../../logic/SolvedBadge';
import { useStableCallback } from '../../track/useStableCallback';
import { isProblem, type SideTrackItem } from './buildTrack';

interface Listeners {
  /** Called when the child is back from a problem that it has solved. */
  onStart: () => void;
  /** Called when the problem's card has its tick. */
  onEnd: () => void;
}

/** Lets the ticks of freshly solved problems grow in before the child's eyes, and not behind the training screen. */
export function useSolvedProblems(items: readonly SideTrackItem[] | undefined, listeners: Listeners): void {
  const start = useStableCallback(listeners.onStart);
  const end = useStableCallback(listeners.onEnd);

  useFocusEffect(
    useCallback(() => {
      const solved = (items ?? []).filter(isProblem).filter(({ boxState }) => boxState === BOX_STATE.CHANGE_STATE);
      if (solved.length === 0) return;
      const finish = () => {
        for (const problem of solved) problem.changeState(BOX_STATE.COMPLETED);
      };
      start();
      const timer = setTimeout(() => {
        finish();
        end();
      }, SOLVED_TIME);
      return () => {
        clearTimeout(timer);
        finish();
      };
    }, [items, start, end]),
  );
}
