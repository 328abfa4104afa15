import type { MultiSettingsRecord } from '#contract/profile';
import type { AppAction } from './AppAction';
import { CLEAR_STORE, SET_CALENDAR_INFO, SET_MULTI_SETTINGS } from './actionTypes';
import type { CalendarInfo } from './records';

interface ParentZoneState {
  multiSettings: Partial<MultiSettingsRecord> | null;
  calendarInfo: CalendarInfo;
}

const INITIAL_STATE: ParentZoneState = {
  multiSettings: null,
  calendarInfo: {
    date: null,
    dailyActivities: [],
    dailyGoalStates: [],
    isLoading: false,
    failedDate: null,
    selectedDayState: null,
  },
};

export function parentZoneReducer(state = INITIAL_STATE, action: AppAction): ParentZoneState {
  switch (action.type) {
    case SET_CALENDAR_INFO:
      return { ...state, calendarInfo: { ...state.calendarInfo, ...action.calendarStateInfo } };
    case SET_MULTI_SETTINGS:
      return { ...state, multiSettings: { ...state.multiSettings, ...action.multiSettings } };
    case CLEAR_STORE:
      return INITIAL_STATE;
    default:
      return state;
  }
}
