import type { User } from '#/core/account/User';
import type { AppAction } from './AppAction';
import * as types from './actionTypes';
import type { AnalyticsPreferences } from './records';

interface AuthState {
  user: User | null;
  /** The device's user while the onboarding runs. */
  onboardingUser: User | null;
  analyticsPreferences: AnalyticsPreferences | null;
  deviceId: string;
  /** Opens the user's pages on the web site. */
  aToken: string;
}

const INITIAL_STATE: AuthState = {
  user: null,
  onboardingUser: null,
  analyticsPreferences: null,
  deviceId: '',
  aToken: '',
};

export function authReducer(state = INITIAL_STATE, action: AppAction): AuthState {
  switch (action.type) {
    case types.SET_USER:
      return { ...state, user: action.user, onboardingUser: action.user ? null : state.onboardingUser };
    case types.SET_ONBOARDING_USER:
      return { ...state, onboardingUser: action.onboardingUser };
    case types.SET_A_TOKEN:
      return { ...state, aToken: action.aToken };
    case types.SET_ANALYTICS_PREFERENCES:
      return { ...state, analyticsPreferences: action.analyticsPreferences };
    case types.SET_DEVICE_ID:
      return { ...state, deviceId: action.deviceId };
    case types.CLEAR_STORE:
      return INITIAL_STATE;
    default:
      return state;
  }
}
