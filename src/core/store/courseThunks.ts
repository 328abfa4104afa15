import { SETTING_TYPE, SettingsService } from '#/core/account/SettingsService';
import { appParts } from '#/core/appParts';
import { ApiClient } from '#/core/http/ApiClient';
import { bringOrKept } from '#/core/http/bringOrKept';
import { DashboardService } from '#/core/training/DashboardService';
import { ThreadService } from '#/core/training/ThreadService';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { keptLevel, type StoredTl, showLevel } from './ageLevel';
import type { AppThunk } from './appStore';
import { loadUser } from './authThunks';
import { setOneLineLevels, setThreads, setTopics } from './courseActions';
import { loadAppConfig } from './globalThunks';
import { getStoreUser } from './selectors';

/** The server describes its content and experiments by the age level it knows. */
function saveTl(level: StoredTl): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const settings = { settingType: SETTING_TYPE.SETTINGS, targetLessons: level.tl, courseTl: level.tl };
    const isSaved = await SettingsService.saveSettings(settings, { madeAt: level.chosenAt }).then(
      () => true,
      // The level still holds on this device, which saves it at the next start.
      () => false,
    );
    if (isSaved) await keptLevel.confirm(level);
    ApiClient.resetAccessToken();
    // A choice that was made later on another device has won.
    if (isSaved && getState().auth.user) await dispatch(loadUser()).catch(() => {});
    // The earlier content serves until the next start.
    await dispatch(loadAppConfig()).catch(() => {});
  };
}

function keepTl(level: StoredTl): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const kept = await keptLevel.read();
    // Another complexity or goal is no new choice of the age: that one keeps its time, if it still has to be saved.
    const isSameAge = (kept?.tl ?? getStoreUser(getState())?.targetLessons) === level.tl;
    const choice = { ...level, chosenAt: isSameAge ? kept?.chosenAt : Date.now() };
    await keptLevel.write(choice);
    if (choice.chosenAt) await dispatch(saveTl(choice));
  };
}

/** Chooses the age level, with its complexity and learning goal. */
export function setTl(tl: number, complexity?: number, goal?: number): AppThunk<Promise<void>> {
  return async dispatch => {
    dispatch(showLevel({ tl, complexity, goal }));
    dispatch(keepTl({ tl, complexity: complexity || 1, goal }));
  };
}

/** Shows the level that the device has kept. A choice that the server hasn't heard of goes out again. */
export function restoreTl(level: StoredTl): AppThunk {
  return dispatch => {
    dispatch(showLevel(level));
    if (level.chosenAt) dispatch(saveTl(level));
  };
}

export function loadTopics(): AppThunk<Promise<void>> {
  return (dispatch, getState) =>
    bringOrKept(
      source => DashboardService.loadTopics(source),
      topics => dispatch(setTopics(topics)),
      () => getState().course.topics.length === 0,
    );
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
