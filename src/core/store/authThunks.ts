import { Choices } from '#/core/account/Choices';
import { UserService } from '#/core/account/UserService';
import { ZDAnalyticsApi } from '../analytics/ZDAnalyticsApi';
import type { AppThunk } from './appStore';
import { setAnalyticsPreferences, setAToken, setUser } from './authActions';

export function loadUser(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setUser(await UserService.loadUser()));
  };
}

export function loadAToken(): AppThunk<Promise<void>> {
  return async dispatch => {
    const { token } = await UserService.getUserToken();
    dispatch(setAToken(token));
  };
}

export function loadAnalyticsPreferences(userId: number): AppThunk<Promise<void>> {
  return async dispatch => {
    const preferences = await Choices.layOver('limit', ZDAnalyticsApi.loadUserPreferences(userId));
    dispatch(setAnalyticsPreferences(preferences));
  };
}
