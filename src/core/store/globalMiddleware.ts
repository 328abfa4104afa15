import type { Middleware } from 'redux';
import type { User } from '#/core/account/User';
import { NavigationService } from '../navigation/NavigationService';
import { SET_ACTIVITY_STATE, SET_ONBOARDING_USER, SET_USER } from './actionTypes';

interface UserListener {
  /** A user has been set, signed in or in the onboarding. */
  onUser(): void;
  /** The signed-in child's record was replaced by a newer one. */
  onStars(before: number, now: number): void;
}

interface WatchedState {
  auth: { user: User | null; onboardingUser: User | null };
  global: { activityState: string };
}

let listener: UserListener | undefined;

/** The services that follow the user read the store themselves, so they can't be known here. */
export function setUserListener(next: UserListener): void {
  listener = next;
}

/** What follows at once from an action, wherever it was dispatched. */
export const globalMiddleware: Middleware<object, WatchedState> = store => next => action => {
  const before = store.getState();
  const result = next(action);
  const { auth, global } = store.getState();
  switch ((action as { type: string }).type) {
    case SET_ACTIVITY_STATE: {
      const wasPlaying = before.global.activityState !== '' && before.global.activityState !== 'cooldown';
      // Parents look on; whatever the child opens afterwards is stopped.
      const isForParents = NavigationService.getCurrentOptions()?.idleType === 'parentZone';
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
