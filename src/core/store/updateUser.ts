import { User } from '#/core/account/User';
import type { AppThunk } from './appStore';
import { setOnboardingUser, setUser } from './authActions';

/** Replaces the user by one with these fields changed. */
export function updateUser(patch: Partial<User>): AppThunk {
  return (dispatch, getState) => {
    const { user, onboardingUser } = getState().auth;
    const next = new User({ ...(user ?? onboardingUser), ...patch });
    dispatch(onboardingUser ? setOnboardingUser(next) : setUser(next));
  };
}
