import type { Narration } from '#/core/content/Narration';
import { deviceEvents } from '#/core/deviceEvents';
import { type AppState, type AppThunk, appStore } from '#/core/store/appStore';
import { setNarrationIdLoading, setNarrationIdPlaying } from '#/core/store/trainingActions';
import { NarrationService } from '#/core/training/NarrationService';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import { exists, getFileAddress } from '#/platform/files';
import { SoundService } from '#/shared/SoundService';
import { MEDIA_PATIENCE } from './problemMedia';

/** Sound group of everything that is spoken about a problem. */
export const PROBLEM_SOUNDS = 'problem';

const getSoundName = (narrationId: number) => `problem-${narrationId}`;
const getTraining = () => appStore.getState().training;

/** The recording that explains the solution. There is none while the child can still try, as it tells the answer. */
export function getSolutionNarration(): Narration | undefined {
  const { problem, passing, thread } = getTraining();
  const isOver = passing?.id && (passing.isCorrect || thread?.isQuiz);
  return isOver ? problem?.solutionNarration : undefined;
}

/** The recording to play now: that of the problem, or after the answer that of its solution, if there is one. */
export const getNarration = (): Narration | null => getSolutionNarration() ?? getTraining().problem?.narration ?? null;

/** Something is said about the problem, or will be in a moment. */
export const isExplaining = ({ narrationIdLoading, narrationIdPlaying }: AppState['training']): boolean =>
  Boolean(narrationIdLoading || narrationIdPlaying);

/**
 * Reads the problem or its solution aloud. Calls may overlap, as of autoplay and a press. Each one marks the recording
 * in the store as loading or playing, and ends when the mark has changed meanwhile.
 */
export function playProblemNarration(): AppThunk<Promise<void>> {
  return async dispatch => {
    const narration = getNarration();
    if (!narration) return;
    const { id } = narration;
    const name = getSoundName(id);
    if (getTraining().narrationIdLoading === id || getTraining().narrationIdPlaying === id) return;

    if (!SoundService.getSound(PROBLEM_SOUNDS, name)) {
      dispatch(setNarrationIdLoading(id));
      const isReady = await registerNarration(narration);
      if (getTraining().narrationIdLoading !== id) return;
      dispatch(setNarrationIdLoading(null));
      if (!isReady) return;
    }
    if (getNarration()?.id !== id || getTraining().narrationIdPlaying === id) return;

    dispatch(setNarrationIdPlaying(id));
    const isHeard = await new Promise<boolean>(resolve => SoundService.playSound(PROBLEM_SOUNDS, name, resolve));
    if (getTraining().narrationIdPlaying !== id) return;
    dispatch(setNarrationIdPlaying(null));

    const { passing, problem } = getTraining();
    if (passing && !passing.id && isHeard) passing.voicoverEnd = true;
    if (passing?.id && problem?.solutionNarration?.id === id) {
      deviceEvents.emit('solution-narration:played', undefined);
    }
  };
}

export function stopProblemNarration(): AppThunk {
  return dispatch => {
    const narration = getNarration();
    if (narration) SoundService.stopSound(PROBLEM_SOUNDS, getSoundName(narration.id));
    dispatch(setNarrationIdPlaying(null));
  };
}

/** Stops and releases all recordings of a problem. Those that are still loading won't play. */
export function releaseProblemNarrations(): AppThunk {
  return dispatch => {
    SoundService.stopSoundGroupAndRelease(PROBLEM_SOUNDS);
    if (getTraining().narrationIdLoading) dispatch(setNarrationIdLoading(null));
    if (getTraining().narrationIdPlaying) dispatch(setNarrationIdPlaying(null));
  };
}

/**
 * Loads the recording from the device, after a short wait if it is still being fetched. If that fails, from the server.
 */
async function registerNarration(narration: Narration): Promise<boolean> {
  const { id, hash, audio } = narration;
  const name = getSoundName(id);
  const path = NarrationService.getNarrationFilePath({ id, hash });
  if (audio[0]) await waitAtMost(MEDIA_PATIENCE, NarrationService.preloadNarrations([{ id, hash, link: audio[0] }]));
  const file = await exists(path)
    .then(isKept => (isKept ? getFileAddress(path) : undefined))
    .catch(() => undefined);
  return (await loadProblemSound(name, file)) || loadProblemSound(name, audio[0]);
}

/** Makes a recording ready to play. Returns false if it can't be loaded, or is already loading. */
export function loadProblemSound(name: string, sound: string | undefined): Promise<boolean> {
  return new Promise(resolve => {
    const options = { groupName: PROBLEM_SOUNDS, sound, volume: 1, onFailed: () => resolve(false) };
    if (!SoundService.registerSound(name, options, () => resolve(true))) resolve(false);
  });
}
