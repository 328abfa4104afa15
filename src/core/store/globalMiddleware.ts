import type { Middleware } from 'redux';
import type { User } from '#/core/account/User';
import { PARENTS_ACTIVITY } from '#contract/activeTime';
import { NavigationService } from '../navigation/NavigationService';
import { SET_ACTIVITY_STATE, SET_ONBOARDING_USER, SET_USER } from './actionTypes';

interface UserListener {
  /** A user has been set, signed in or in the onboarding. */
  onUser(): void;
  /** The signed-in child was loaded again or changed; these are the stars before and now. */
  onStars(before: number, now: number): void;
}

interface WatchedState {
  auth: { user: User | null; onboardingUser: User | null };
  global: { activityState: string };
}

let listener: UserListener | undefined;

/**
 * Called once at the start. The services that follow the user import the store, so that this file can't import them.
 */
export function setUserListener(next: UserListener): void {
  listener = next;
}

/** Opens the screen of the time limit and tells the listener of users, wherever the action comes from. */
export const globalMiddleware: Middleware<object, WatchedState> = store => next => action => {
  const before = store.getState();
  const result = next(action);
  const { auth, global } = store.getState();
  switch ((action as { type: string }).type) {
    case SET_ACTIVITY_STATE: {
      const { activityState } = before.global;
      // Until the server's first answer the child is at home, or has opened something already.
      const wasPlaying = activityState === '' ? NavigationService.canGoBack() : activityState !== 'cooldown';
      // Parents may go on in the parent zone. Whatever the child opens afterwards is stopped by `stopAtDailyLimit`.
      const isForParents = NavigationService.getCurrentOptions()?.idleType === PARENTS_ACTIVITY;
      if (wasPlaying && !isForParents && global.activityState === 'cooldown') {
        NavigationService.navigate('TimeLimitBlockScreen');
      }
      break;
    }
    case SET_USER:
      if (!auth.user) break;
      listener?.onUser();
      if (before.auth.user?.userId === auth.user.userId) listener?.onStars(before.auth.user.stars, auth.user.stars);
      break;
    case SET_ONBOARDING_USER:
      if (auth.onboardingUser) listener?.onUser();
      break;
  }
  return result;
};
