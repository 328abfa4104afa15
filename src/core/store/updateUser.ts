import { User } from '#/core/account/User';
import type { AppThunk } from './appStore';
import { setOnboardingUser, setUser } from './authActions';
import { getStoreUser } from './selectors';

/** Replaces the user by one with these fields changed. */
export function updateUser(patch: Partial<User>): AppThunk {
  return (dispatch, getState) => {
    const state = getState();
    const next = new User({ ...getStoreUser(state), ...patch });
    dispatch(state.auth.onboardingUser ? setOnboardingUser(next) : setUser(next));
  };
}
