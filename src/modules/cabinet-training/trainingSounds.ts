import { areSoundsWanted } from '#/core/store/selectors';
import { isOnePuzzleInBlock } from '#/core/training/isOnePuzzleInBlock';
import type { OpenSource } from '#/shared/AssetsService';
import { SoundService } from '#/shared/SoundService';
import { PROBLEM_SOUNDS } from './narration';

const VERDICT_SOUNDS = 'trainingSounds';

const rightAnswer: OpenSource = require('./assets/sounds/true_answer@opt.mp3');
const wrongAnswer: OpenSource = require('./assets/sounds/incorrect_answer@opt.mp3');

export function openTrainingSounds(): void {
  for (const group of [VERDICT_SOUNDS, PROBLEM_SOUNDS]) SoundService.addSoundGroup(group, { volume: 1, status: 1 });
  SoundService.registerSound('success', { groupName: VERDICT_SOUNDS, sound: rightAnswer });
  SoundService.registerSound('failure', { groupName: VERDICT_SOUNDS, sound: wrongAnswer });
}

export function closeTrainingSounds(): void {
  for (const group of [VERDICT_SOUNDS, PROBLEM_SOUNDS]) SoundService.stopSoundGroupAndRelease(group);
}

/** The chime that comes with the verdict itself. */
export function playVerdict(isCorrect: boolean): void {
  if (areSoundsWanted()) SoundService.playChime(VERDICT_SOUNDS, isCorrect ? 'success' : 'failure');
}

export function stopVerdict(): void {
  for (const name of ['success', 'failure']) SoundService.stopSound(VERDICT_SOUNDS, name);
}

/** Encourages the child after a wrong answer, but not in a quiz. */
export function consoleAfterMistake(isQuiz: boolean): void {
  if (!isQuiz) SoundService.playEncouragement();
}

/** Praises the child for every second right answer to a single problem. */
export function praiseSolved(solvedCount: number): void {
  const isPraised = solvedCount % 2 === 0 && !isOnePuzzleInBlock();
  if (isPraised) SoundService.playCompliment();
}
