import type { AppAction } from './AppAction';
import { CLEAR_STORE, SET_TAMAGOTCHI_STATS } from './actionTypes';
import type { PetKey, TamagotchiStats } from './records';

interface TamagotchiState {
  stats: TamagotchiStats | null;
  animal: PetKey | null;
}

const NO_PET: TamagotchiState = { stats: null, animal: null };

export function tamagotchiReducer(state = NO_PET, action: AppAction): TamagotchiState {
  switch (action.type) {
    case SET_TAMAGOTCHI_STATS:
      return action.stats ? { stats: action.stats, animal: action.animal ?? state.animal } : NO_PET;
    case CLEAR_STORE:
      return NO_PET;
    default:
      return state;
  }
}
