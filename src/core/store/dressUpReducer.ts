import type { AppAction } from './AppAction';
import { SET_SKIN } from './actionTypes';
import { DEFAULT_SKIN } from './dressUpActions';
import type { DressUpSkin } from './records';

interface DressUpState {
  skin: DressUpSkin;
}

export function dressUpReducer(state: DressUpState = { skin: DEFAULT_SKIN }, action: AppAction): DressUpState {
  return action.type === SET_SKIN ? { ...state, skin: { ...state.skin, ...action.skin } } : state;
}
