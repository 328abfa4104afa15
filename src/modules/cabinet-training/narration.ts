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

/** What the answer is explained with, once it is given: it would tell a child who tries again what to choose. */
export function getSolutionNarration(): Narration | undefined {
  const { problem, passing, thread } = getTraining();
  const isOver = passing?.id && (passing.isCorrect || thread?.isQuiz);
  return isOver ? problem?.solutionNarration : undefined;
}

/** What is read aloud now: the problem, or after the answer its solution when there is one to hear. */
export const getNarration = (): Narration | null => getSolutionNarration() ?? getTraining().problem?.narration ?? null;

/** Something is said about the problem, or will be in a moment. */
export const isExplaining = ({ narrationIdLoading, narrationIdPlaying }: AppState['training']): boolean =>
  Boolean(narrationIdLoading || narrationIdPlaying);

/** Calls overlap (autoplay, presses, a verdict in between): the marks in the store tell a late one to stop. */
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

/** Lets all voices of a problem go. What is still loading for it won't play. */
export function releaseProblemNarrations(): AppThunk {
  return dispatch => {
    SoundService.stopSoundGroupAndRelease(PROBLEM_SOUNDS);
    if (getTraining().narrationIdLoading) dispatch(setNarrationIdLoading(null));
    if (getTraining().narrationIdPlaying) dispatch(setNarrationIdPlaying(null));
  };
}

/** Takes the copy on the device, which may still be on its way, or without a sound one the address. */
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

/** Makes something that is spoken ready to play; false when it can't be had, or is already on its way. */
export function loadProblemSound(name: string, sound: string | undefined): Promise<boolean> {
  return new Promise(resolve => {
    const options = { groupName: PROBLEM_SOUNDS, sound, volume: 1, onFailed: () => resolve(false) };
    if (!SoundService.registerSound(name, options, () => resolve(true))) resolve(false);
  });
}
