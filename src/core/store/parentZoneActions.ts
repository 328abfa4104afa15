import type { MultiSettingsRecord } from '#contract/profile';
import { SET_CALENDAR_INFO, SET_MULTI_SETTINGS } from './actionTypes';
import type { CalendarInfo } from './records';

export const setCalendarState = (calendarStateInfo: Partial<CalendarInfo>) =>
  ({ type: SET_CALENDAR_INFO, calendarStateInfo }) as const;

export const setMultiSettings = (multiSettings: Partial<MultiSettingsRecord>) =>
  ({ type: SET_MULTI_SETTINGS, multiSettings }) as const;
