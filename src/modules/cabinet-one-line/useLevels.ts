import { useEffect } from 'react';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { setOneLineLevels } from '#/core/store/courseActions';
import type { Level } from '#/core/store/records';
import { captureException } from '#/platform/crashReports';
import { OneLineService } from './OneLineService';

/** Builds the levels anew, with the ticks of those that the child has passed since. */
export function loadOneLineLevels(): void {
  OneLineService.list().then(levels => appStore.dispatch(setOneLineLevels(levels)), captureException);
}

/** The levels, which are empty for a moment when the game opens. */
export function useLevels(): readonly Level[] {
  const levels = useAppSelector(state => state.course.levels);
  const hasLevels = levels.length > 0;
  useEffect(() => {
    if (!hasLevels) loadOneLineLevels();
  }, [hasLevels]);
  return levels;
}
