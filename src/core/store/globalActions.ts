import type { Collection } from '#/core/collections/Collection';
import type { Config } from '#/core/config/Config';
import type { AppConfigRecord } from '#contract/appConfig';
import type { AchievementRecord } from '#contract/collection';
import type { RatingSettingsRecord } from '#contract/contentConfig';
import type { ActiveModal } from '../modals/modals';
import * as types from './actionTypes';
import type { ActiveSound, SessionAwards } from './records';

export const setCollections = (collections: Collection[]) => ({ type: types.SET_COLLECTIONS, collections }) as const;

export const setAchievements = (achievements: AchievementRecord[]) =>
  ({ type: types.SET_ACHIEVEMENTS, achievements }) as const;

export const setRatingSettings = (settings: RatingSettingsRecord | null) =>
  ({ type: types.SET_RATINGS_SETTINGS, settings }) as const;

export const setActiveModal = (modal: ActiveModal | null) => ({ type: types.SET_ACTIVE_MODAL, modal }) as const;

export const setNotificationsCount = (notificationsCount: number) =>
  ({ type: types.SET_NOTIFICATIONS_COUNT, notificationsCount }) as const;

/** "active", "stale" or "cooldown": the last means that the parent's daily limit is used up. */
export const setActivityState = (activityState: string) => ({ type: types.SET_ACTIVITY_STATE, activityState }) as const;

export const setAppConfig = (appConfig: AppConfigRecord | null) => ({ type: types.SET_APP_CONFIG, appConfig }) as const;

export const setConfig = (config: Config | null) => ({ type: types.SET_CONFIG, config }) as const;

export const setActiveSound = (sound: ActiveSound, status: boolean) =>
  ({ type: types.SET_ACTIVE_SOUND, sound, status }) as const;

export const setSessionAward = (value: number, award: keyof SessionAwards) =>
  ({ type: types.SET_SESSION_AWARD, value, award }) as const;

export const resetSessionAward = () => ({ type: types.RESET_SESSION_AWARD }) as const;

export const setIsParentGatePassed = (isParentGatePassed: boolean) =>
  ({ type: types.SET_IS_PARENT_GATE_PASSED, isParentGatePassed }) as const;
