import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ActivityService } from '#/core/analytics/ActivityService';
import { queryClient } from '#/core/http/queryClient';
import { appStore } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { threadProgressQuery } from '#/core/training/loadCourseProgress';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import { dayOf, getNow } from './dates';
import { totalTimeQuery } from './programme/useProgramme';
import { fetchCalendarMonthStats } from './statistics/calendarThunks';

const REPORT_PATIENCE = 1000;
let lastVisit = '';

/**
 * Loads all numbers anew each time a parent comes to the tab, as the child may have played since, here or on another
 * device. The selected day stays selected until midnight. On a later day the first visit selects today.
 */
export function useFreshNumbers(): void {
  useFocusEffect(
    useCallback(() => {
      const getSelected = () => appStore.getState().parentZone.calendarInfo.date;
      const now = getNow();
      const isSameDay = lastVisit === dayOf(now);
      const before = getSelected();
      lastVisit = dayOf(now);
      queryClient.invalidateQueries({ predicate: ({ queryKey }) => queryKey[0] === threadProgressQuery().queryKey[0] });
      // What the child has done up to now is reported first, so that the server's times contain it. Meanwhile the
      // parent may have selected a day, which then stays.
      waitAtMost(REPORT_PATIENCE, ActivityService.sendActivity()).then(() => {
        queryClient.invalidateQueries({ queryKey: totalTimeQuery(getStoreUser()?.userId).queryKey });
        const selected = getSelected();
        const isWanted = isSameDay || selected !== before;
        appStore.dispatch(fetchCalendarMonthStats((isWanted && selected) || now));
      });
    }, []),
  );
}
