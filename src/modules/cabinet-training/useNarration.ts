import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { Analytics } from '#/core/analytics/Analytics';
import { appStore, useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { setNarrationIdPlaying } from '#/core/store/trainingActions';
import { isJustWoken } from '#/platform/audioEngine';
import { SoundService } from '#/shared/SoundService';
import {
  getSolutionNarration,
  PROBLEM_SOUNDS,
  playProblemNarration,
  releaseProblemNarrations,
  stopProblemNarration,
} from './narration';
import { useTrainingParams } from './useTrainingParams';

/** Milliseconds for which the chime of a right answer would drown what is said. */
const CHIME = 600;

/** Reads the problem aloud by itself once, and after the answer its solution. */
export function useNarration() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { problem, passing, narrationIdPlaying } = useAppSelector(state => state.training);
  const { topicId, threadId, tenant } = useTrainingParams();
  const isAutoplayDisabled = useRef(false);
  const isSoundPlaying = Boolean(narrationIdPlaying);

  // This effect must stay before the others, which read `isAutoplayDisabled`: whether the new problem is read aloud by
  // itself.
  useEffect(() => {
    void problem;
    isAutoplayDisabled.current = !appStore.getState().auth.user?.audio.autoplay;
    dispatch(releaseProblemNarrations());
  }, [problem, dispatch]);

  useEffect(() => {
    if (isSoundPlaying) isAutoplayDisabled.current = true;
  }, [isSoundPlaying]);

  const followPassing = useEffectEvent(() => {
    if (!passing?.id) {
      SoundService.stopSoundGroup(PROBLEM_SOUNDS);
      if (isAutoplayDisabled.current) return undefined;
      const timer = setTimeout(() => dispatch(playProblemNarration()), 0);
      return () => clearTimeout(timer);
    }
    if (isSoundPlaying) {
      SoundService.stopSoundGroup(PROBLEM_SOUNDS);
      dispatch(setNarrationIdPlaying(null));
    }
    if (!getSolutionNarration()) return undefined;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) dispatch(playProblemNarration());
    }, CHIME);
    return () => clearTimeout(timer);
  });
  useEffect(() => {
    void passing;
    return followPassing();
  }, [passing]);

  // The screen stays for a while after the child has left it. Without this its voice would go on over the next screen.
  useFocusEffect(
    useCallback(
      () => () => {
        SoundService.playBackground();
        dispatch(releaseProblemNarrations());
      },
      [dispatch],
    ),
  );

  const toggleSound = (isReported = false) => {
    // A browser is silent until the first touch. With that touch the voice begins, so it must not be stopped here.
    if (isSoundPlaying && isJustWoken()) return;
    dispatch(isSoundPlaying ? stopProblemNarration() : playProblemNarration());
    if (!isReported) return;
    Analytics.reportEvent('content_sound_pressed', {
      theme_id: topicId,
      content_type: tenant ? 'side_course' : 'logic',
      id: problem?.id,
      action: isSoundPlaying ? 'pause' : 'play',
      ...(tenant && { thread_id: threadId }),
    });
  };

  return { isSoundPlaying, toggleSound, problem, passing };
}
