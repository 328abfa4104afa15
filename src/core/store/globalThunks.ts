import { AchievementService } from '#/core/collections/AchievementService';
import { CollectionsService } from '#/core/collections/CollectionsService';
import { AppConfigService } from '#/core/config/AppConfigService';
import { ConfigService } from '#/core/config/ConfigService';
import { RattingApi } from '#/core/config/RattingApi';
import { bringOrKept } from '#/core/http/bringOrKept';
import type { AppThunk } from './appStore';
import {
  setAchievements,
  setAppConfig,
  setCollections,
  setConfig,
  setIsParentGatePassed,
  setRatingSettings,
} from './globalActions';

/** Grown-ups who passed the gate aren't asked again for this long. */
export const DURATION_AFTER_PASSING_PARENT_GATE = 15_000;

export function loadAppConfig(params?: object): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setAppConfig(await AppConfigService.load(params)));
  };
}

export function loadConfig(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setConfig(await ConfigService.loadConfig()));
  };
}

export function loadCollections(): AppThunk<Promise<void>> {
  return (dispatch, getState) =>
    bringOrKept(
      source => CollectionsService.loadCollections(source),
      collections => dispatch(setCollections(collections)),
      () => getState().global.collections.length === 0,
    );
}

export function loadUserAchievements(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setAchievements(await AchievementService.loadAchievements()));
  };
}

export function loadRatingSettings(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setRatingSettings(await RattingApi.getSettings()));
  };
}

export function startParentGatePassedCountdown(): AppThunk {
  return dispatch => {
    dispatch(setIsParentGatePassed(true));
    setTimeout(() => dispatch(setIsParentGatePassed(false)), DURATION_AFTER_PASSING_PARENT_GATE);
  };
}
