import type { User } from '#/core/account/User';
import * as types from './actionTypes';
import type { AnalyticsPreferences } from './records';

export const setUser = (user: User | null) => ({ type: types.SET_USER, user }) as const;

export const setOnboardingUser = (onboardingUser: User | null) =>
  ({ type: types.SET_ONBOARDING_USER, onboardingUser }) as const;

export const setAToken = (aToken: string) => ({ type: types.SET_A_TOKEN, aToken }) as const;

export const setAnalyticsPreferences = (analyticsPreferences: AnalyticsPreferences | null) =>
  ({ type: types.SET_ANALYTICS_PREFERENCES, analyticsPreferences }) as const;

export const setDeviceId = (deviceId: string) => ({ type: types.SET_DEVICE_ID, deviceId }) as const;
