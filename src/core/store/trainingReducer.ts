import type { Block } from '#/core/content/Block';
import type { BlockProgress } from '#/core/content/BlockProgress';
import { Passing } from '#/core/content/Passing';
import type { Problem } from '#/core/content/Problem';
import type { Theory } from '#/core/content/Theory';
import type { Thread } from '#/core/content/Thread';
import type { AppAction } from './AppAction';
import * as types from './actionTypes';

interface TrainingState {
  block: Block | null;
  thread: Thread | null;
  blockProgress: BlockProgress | null;
  problem: Problem | null;
  /** The answer being composed, then the server's judgement of it. */
  passing: Passing | null;
  theory: Theory | null;
  isLoading: boolean;
  narrationIdLoading: number | null;
  narrationIdPlaying: number | null;
}

const INITIAL_STATE: TrainingState = {
  block: null,
  thread: null,
  blockProgress: null,
  problem: null,
  passing: null,
  theory: null,
  isLoading: true,
  narrationIdLoading: null,
  narrationIdPlaying: null,
};

export function trainingReducer(state = INITIAL_STATE, action: AppAction): TrainingState {
  switch (action.type) {
    case types.SET_BLOCK:
      return { ...state, block: action.block };
    case types.SET_BLOCK_PROGRESS:
      return { ...state, blockProgress: action.blockProgress };
    case types.SET_PROBLEM: {
      const { problem } = action;
      return { ...state, problem, theory: null, passing: new Passing(problem.id), isLoading: false };
    }
    case types.SET_PASSING:
      return { ...state, passing: action.passing };
    case types.SET_THEORY:
      return { ...state, theory: action.theory };
    case types.SET_THREAD:
      return { ...state, thread: action.thread };
    case types.SET_TRAINING_LOADING:
      return { ...state, isLoading: action.isLoading };
    case types.SET_NARRATION_ID_LOADING:
      return { ...state, narrationIdLoading: action.narrationIdLoading };
    case types.SET_NARRATION_ID_PLAYING:
      return { ...state, narrationIdPlaying: action.narrationIdPlaying };
    case types.CLEAR_TRAINING:
    case types.CLEAR_STORE:
      return INITIAL_STATE;
    default:
      return state;
  }
}
