import dayjs, { type Dayjs } from 'dayjs';
import { isCanceled } from '#/core/http/canceled';
import type { AppThunk } from '#/core/store/appStore';
import { setCalendarState } from '#/core/store/parentZoneActions';
import { DailyActivityApi } from '#/core/training/DailyActivityApi';
import { captureException } from '#/platform/crashReports';
import { dayOf, getRange } from '../dates';
import { DailyGoalApi } from './DailyGoalApi';

let lastLoad = 0;

/**
 * Loads the date's month and selects its day. The month before stays until then, and if the load fails. Of loads that
 * overlap only the newest counts.
 */
export function fetchCalendarMonthStats(date: Dayjs): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    lastLoad += 1;
    const load = lastLoad;
    const getSelected = () => getState().parentZone.calendarInfo.date;
    const before = getSelected();

    dispatch(setCalendarState({ isLoading: true, failedDate: null }));
    try {
      const range = getRange(date, 'month');
      const [activities, goals] = await Promise.all([
        DailyActivityApi.list(range),
        DailyGoalApi.loadGoalStates({ ...range, types: ['energy', 'mergedEnergy', 'time'] }),
      ]);
      const dailyActivities = activities.map(withDay);
      const dailyGoalStates = goals.data.map(withDay);
      if (load !== lastLoad) return;
      // Meanwhile the parent may have selected another day of this month, which then stays.
      const selected = getSelected();
      const shown = selected && selected !== before && selected.isSame(date, 'month') ? selected : date;
      const selectedDayState = dailyActivities.find(activity => activity.date === dayOf(shown));
      dispatch(setCalendarState({ date: shown, dailyActivities, dailyGoalStates, selectedDayState, isLoading: false }));
    } catch (error) {
      captureException(error);
      if (load === lastLoad && !isCanceled(error)) dispatch(setCalendarState({ isLoading: false, failedDate: date }));
    }
  };
}

/** The server sends moments. The calendar needs the day of each in the child's time zone. */
const withDay = <Item extends { date: string }>(item: Item): Item => ({ ...item, date: dayOf(dayjs(item.date).tz()) });

/** Selects a day of the loaded month. */
export function onCalendarDaySelect(date: Dayjs): AppThunk {
  return (dispatch, getState) => {
    const day = dayOf(date);
    const { dailyActivities } = getState().parentZone.calendarInfo;
    const selectedDayState = dailyActivities.find(activity => activity.date === day);
    dispatch(
      setCalendarState({ date, selectedDayState: selectedDayState ?? { date: day, duration: 0, durationStats: null } }),
    );
  };
}
