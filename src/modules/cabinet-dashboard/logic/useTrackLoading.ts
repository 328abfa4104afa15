import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore } from '#/core/store/appStore';
import { followLoad } from '../followLoad';
import { useStableCallback } from '../track/useStableCallback';

interface Track {
  /** Removes the track that is shown. */
  clear: () => void;
  load: () => Promise<void>;
}

/**
 * Loads the track of an age level and complexity, and loads it again after the event "refresh-course". `follow` watches
 * later loads in the same way.
 */
export function useTrackLoading(tl: number, complexity: number, { clear, load }: Track) {
  const isFocused = useIsFocused();
  const [hasFailed, setHasFailed] = useState(false);
  const isOutdated = useRef(false);
  /** Changes each time the track is loaded anew, so that the outcome of earlier loads is ignored. */
  const track = useRef(0);

  /** Watches a load. If it fails or takes long, the next visit loads the track again. */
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
    // The child is playing a card. A track that is loaded now would still show that card as open when the child is
    // back, so it is loaded then.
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
