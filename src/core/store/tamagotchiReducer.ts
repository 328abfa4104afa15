import type { AppAction } from './AppAction';
import { CLEAR_STORE, SET_TAMAGOTCHI_STATS } from './actionTypes';
import type { PetKey, TamagotchiStats } from './records';

/** The game writes `animal` and `timeout` in place, without an action. */
interface TamagotchiState {
  stats: TamagotchiStats | null;
  animal: PetKey | null;
  timeout: ReturnType<typeof setInterval> | null;
}

const getInitialState = (): TamagotchiState => ({ stats: null, animal: null, timeout: null });

export function tamagotchiReducer(state = getInitialState(), action: AppAction): TamagotchiState {
  switch (action.type) {
    case SET_TAMAGOTCHI_STATS:
      return action.stats ? { ...state, stats: action.stats } : getInitialState();
    case CLEAR_STORE:
      return getInitialState();
    default:
      return state;
  }
}
