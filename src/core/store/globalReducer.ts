import type { Collection } from '#/core/collections/Collection';
import type { Config } from '#/core/config/Config';
import type { AppConfigRecord } from '#contract/appConfig';
import type { AchievementRecord } from '#contract/collection';
import type { RatingSettingsRecord } from '#contract/contentConfig';
import type { ActiveModal } from '../modals/modals';
import type { AppAction } from './AppAction';
import * as types from './actionTypes';
import type { ActiveSound, SessionAwards } from './records';

interface GlobalState {
  activeModal: ActiveModal | null;
  notificationsCount: number;
  collections: Collection[];
  achievements: AchievementRecord[];
  activityState: string;
  isParentGatePassed: boolean;
  appConfig: AppConfigRecord | null;
  config: Config | null;
  activeSounds: ActiveSound[];
  ratingSettings: RatingSettingsRecord | null;
  sessionAwards: SessionAwards;
}

const NO_AWARDS: SessionAwards = { stars: 0, cards: 0, achievements: 0, animations: 0 };

const INITIAL_STATE: GlobalState = {
  activeModal: null,
  notificationsCount: 0,
  collections: [],
  achievements: [],
  activityState: '',
  isParentGatePassed: false,
  appConfig: null,
  config: null,
  activeSounds: [],
  ratingSettings: null,
  sessionAwards: NO_AWARDS,
};

export function globalReducer(state = INITIAL_STATE, action: AppAction): GlobalState {
  switch (action.type) {
    case types.SET_ACTIVE_MODAL:
      return { ...state, activeModal: action.modal };
    case types.SET_NOTIFICATIONS_COUNT:
      return { ...state, notificationsCount: action.notificationsCount };
    case types.SET_COLLECTIONS:
      return { ...state, collections: action.collections };
    case types.SET_ACHIEVEMENTS:
      return { ...state, achievements: action.achievements };
    case types.SET_RATINGS_SETTINGS:
      return { ...state, ratingSettings: action.settings };
    case types.SET_ACTIVITY_STATE:
      return { ...state, activityState: action.activityState };
    case types.SET_IS_PARENT_GATE_PASSED:
      return { ...state, isParentGatePassed: action.isParentGatePassed };
    case types.SET_APP_CONFIG:
      return { ...state, appConfig: action.appConfig };
    case types.SET_CONFIG:
      return { ...state, config: action.config };
    case types.SET_SESSION_AWARD: {
      const { award, value } = action;
      return { ...state, sessionAwards: { ...state.sessionAwards, [award]: state.sessionAwards[award] + value } };
    }
    case types.RESET_SESSION_AWARD:
      return { ...state, sessionAwards: NO_AWARDS };
    case types.SET_ACTIVE_SOUND: {
      const { sound, status } = action;
      const activeSounds = status
        ? [...state.activeSounds, sound]
        : state.activeSounds.filter(({ name }) => name !== sound.name);
      return { ...state, activeSounds };
    }
    case types.CLEAR_STORE:
      return INITIAL_STATE;
    default:
      return state;
  }
}
