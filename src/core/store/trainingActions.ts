import type { Block } from '#/core/content/Block';
import type { BlockProgress } from '#/core/content/BlockProgress';
import type { Passing } from '#/core/content/Passing';
import type { Problem } from '#/core/content/Problem';
import type { Theory } from '#/core/content/Theory';
import type { Thread } from '#/core/content/Thread';
import { shuffle } from '#/core/utilities/shuffle';
import * as types from './actionTypes';

export const setBlock = (block: Block | null) => ({ type: types.SET_BLOCK, block }) as const;

export const setBlockProgress = (blockProgress: BlockProgress | null) =>
  ({ type: types.SET_BLOCK_PROGRESS, blockProgress }) as const;

/** Each time a problem is shown its answers stand in a new order. */
export const setProblem = (problem: Problem) => {
  if (problem.variants) problem.variants = shuffle(problem.variants);
  return { type: types.SET_PROBLEM, problem } as const;
};

export const setPassing = (passing: Passing | null) => ({ type: types.SET_PASSING, passing }) as const;

export const setTheory = (theory: Theory | null) => ({ type: types.SET_THEORY, theory }) as const;

export const setThread = (thread: Thread | null) => ({ type: types.SET_THREAD, thread }) as const;

export const setIsTrainingLoading = (isLoading: boolean) => ({ type: types.SET_TRAINING_LOADING, isLoading }) as const;

export const setNarrationIdLoading = (narrationIdLoading: number | null) =>
  ({ type: types.SET_NARRATION_ID_LOADING, narrationIdLoading }) as const;

export const setNarrationIdPlaying = (narrationIdPlaying: number | null) =>
  ({ type: types.SET_NARRATION_ID_PLAYING, narrationIdPlaying }) as const;

export const clearTraining = () => ({ type: types.CLEAR_TRAINING }) as const;
