import type { Theory } from '#/core/content/Theory';
import { SoundService } from '#/shared/SoundService';
import { loadProblemSound, PROBLEM_SOUNDS } from './narration';

const getName = ({ id }: Theory) => `explanation-theory-${id}`;

const getAddress = ({ narration, audio }: Theory): string | undefined => narration?.audio[0] ?? audio?.url;

export const hasVoice = (theory: Theory): boolean => Boolean(getAddress(theory));

/** Makes a hint's voice ready to play; false when it can't be had. */
export const loadVoice = (theory: Theory): Promise<boolean> => loadProblemSound(getName(theory), getAddress(theory));

export const isVoiceLoaded = (theory: Theory): boolean =>
  Boolean(SoundService.getSound(PROBLEM_SOUNDS, getName(theory)));

/** Plays the hint's voice. `onEnd` is called when it ends, also because another voice begins. */
export function playVoice(theory: Theory, onEnd: () => void): void {
  SoundService.playSound(PROBLEM_SOUNDS, getName(theory), onEnd);
}

export function stopVoice(theory: Theory): void {
  SoundService.stopSound(PROBLEM_SOUNDS, getName(theory));
}
