import { type RefObject, useEffectEvent, useLayoutEffect } from 'react';
import type { TrainingRouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { setActiveExerciseItem, setActiveSideProblem } from '#/core/store/courseActions';
import { clearTraining } from '#/core/store/trainingActions';
import { BlockService } from './BlockService';
import { reportContent } from './trainingReports';
import { closeTrainingSounds, openTrainingSounds } from './trainingSounds';

/** Clears the training's state when the screen opens and when it closes. In between, `isOpenRef` is true. */
export function useTrainingVisit(
  isOpenRef: RefObject<boolean>,
  latestRef: RefObject<TrainingRouteParams>,
  openContent: () => void,
): void {
  const open = useEffectEvent(() => {
    isOpenRef.current = true;
    BlockService.startVisit();
    appStore.dispatch(clearTraining());
    // First, so that the server works while the rest gets ready.
    openContent();
    openTrainingSounds();
  });

  const close = useEffectEvent(() => {
    isOpenRef.current = false;
    reportContent('closed', latestRef.current);
    closeTrainingSounds();
    BlockService.startVisit();
    appStore.dispatch(clearTraining());
    appStore.dispatch(setActiveExerciseItem(null));
    appStore.dispatch(setActiveSideProblem(null));
  });

  useLayoutEffect(() => {
    open();
    return () => close();
  }, []);
}
