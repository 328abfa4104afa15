import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { captureException } from '#/platform/crashReports';
import { useStableCallback } from '../track/useStableCallback';

interface Track {
  /** Takes down what is shown. */
  clear: () => void;
  load: () => Promise<void>;
}

/** Loads the track of a level, and anew when the course has changed. Gives what to do with a failure later on. */
export function useTrackLoading(tl: number, complexity: number, { clear, load }: Track): (error: unknown) => void {
  const isFocused = useIsFocused();
  const isOutdated = useRef(false);

  /** The next visit tries again. */
  const fail = (error: unknown) => {
    isOutdated.current = true;
    captureException(error);
  };
  const refreshCourse = useStableCallback(() => {
    isOutdated.current = false;
    clear();
    // Loaded now, the track wouldn't know that the card which the child is playing gets solved.
    if (!isFocused && appStore.getState().course.activeExerciseItem) isOutdated.current = true;
    else load().catch(fail);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another level is another track
  useEffect(() => {
    refreshCourse();
    return deviceEvents.subscribe('refresh-course', refreshCourse);
  }, [tl, complexity, refreshCourse]);
  useFocusEffect(
    useCallback(() => {
      if (isOutdated.current) refreshCourse();
    }, [refreshCourse]),
  );
  return fail;
}
