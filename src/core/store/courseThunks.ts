import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { appParts } from '#/core/appParts';
import { ApiClient } from '#/core/http/ApiClient';
import { Storage } from '#/core/storage/Storage';
import { DashboardService } from '#/core/training/DashboardService';
import { ThreadService } from '#/core/training/ThreadService';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import type { AppThunk } from './appStore';
import { setComplexity, setGoal, setOneLineLevels, setThreads, setTlAction, setTopics } from './courseActions';
import { loadAppConfig } from './globalThunks';
import { getStoreUser } from './selectors';

export const TL_STORAGE_KEY = 'tl';

/** What the child learns, kept on the device to be there at the next start. */
export interface StoredTl {
  tl: number;
  complexity: number;
  goal?: number;
}

/** The server describes its content and experiments by the age level it knows. */
function saveTl(tl: number): AppThunk<Promise<void>> {
  return async dispatch => {
    const settings = { settingType: SETTING_TYPE.SETTINGS, targetLessons: tl, courseTl: tl };
    // A level that couldn't be saved still holds on this device, and the next change saves again.
    await SettingsService.saveSettings(settings).catch(() => {});
    ApiClient.resetAccessToken();
    await dispatch(loadAppConfig()).catch(() => {});
  };
}

/** Chooses the age level, with its complexity and learning goal. */
export function setTl(tl: number, complexity?: number, goal?: number): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch(setTlAction(tl));
    dispatch(setGoal(goal));
    if (complexity) dispatch(setComplexity(complexity));
    if (getStoreUser(getState())?.targetLessons !== tl) dispatch(saveTl(tl));
    const stored: StoredTl = { tl, complexity: complexity || 1, goal };
    Storage.setItem(TL_STORAGE_KEY, stored).catch(() => {});
  };
}

export function loadTopics(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setTopics(await DashboardService.loadTopics()));
  };
}

export function loadThreads(): AppThunk<Promise<void>> {
  return async dispatch => {
    const params = { paginate: 0, withPreview: true };
    const [threads, sideCoursesThreads] = await Promise.all([
      ThreadService.loadThreads(params),
      ThreadService.loadThreads(params, SIDE_COURSES),
    ]);
    dispatch(setThreads({ threads, sideCoursesThreads }));
  };
}

export function loadOneLineLevels(): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(setOneLineLevels(await appParts.loadOneLineLevels()));
  };
}
