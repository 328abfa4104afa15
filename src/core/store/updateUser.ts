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

/**
 * Shows the stars that the child has earned in all, as the server has told them with an award. Such an answer may be
 * late: if the profile was loaded meanwhile, it has these stars already, and perhaps more.
 */
export function followStars(inAll: number): AppThunk {
  return (dispatch, getState) => {
    const user = getStoreUser(getState());
    const added = user ? inAll - user.stars : 0;
    if (user && added > 0) dispatch(updateUser({ stars: inAll, starsOnBalance: user.starsOnBalance + added }));
  };
}
