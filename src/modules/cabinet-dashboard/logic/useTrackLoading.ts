import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { followLoad } from '../followLoad';
import { useStableCallback } from '../track/useStableCallback';

interface Track {
  /** Takes down what is shown. */
  clear: () => void;
  load: () => Promise<void>;
}

/** Loads the track of a level, and anew when the course has changed. `follow` watches later loads in the same way. */
export function useTrackLoading(tl: number, complexity: number, { clear, load }: Track) {
  const isFocused = useIsFocused();
  const [hasFailed, setHasFailed] = useState(false);
  const isOutdated = useRef(false);
  /** Changes with every track that begins. */
  const track = useRef(0);

  /** After one that fails, or may never be answered, the next visit tries again. */
  const follow = async (loading: Promise<unknown>): Promise<void> => {
    const own = track.current;
    setHasFailed(false);
    const hasCome = await followLoad(loading, isMissing => {
      if (own === track.current) isOutdated.current = isMissing;
    });
    if (own === track.current) setHasFailed(!hasCome);
  };
  const refreshCourse = useStableCallback(() => {
    track.current += 1;
    isOutdated.current = false;
    clear();
    // Loaded now, the track wouldn't know that the card which the child is playing gets solved.
    if (!isFocused && appStore.getState().course.activeExerciseItem) isOutdated.current = true;
    else follow(load());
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
  return { hasFailed, follow };
}
