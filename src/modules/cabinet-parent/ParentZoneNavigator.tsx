import { useFocusEffect } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useCallback, useEffect } from 'react';
import { ActivityService } from '#/core/analytics/ActivityService';
import { queryClient } from '#/core/http/queryClient';
import { ModalService } from '#/core/modals/ModalService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { CabinetService } from '#/core/storage/CabinetService';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { loadThreads } from '#/core/store/courseThunks';
import { getStoreUser } from '#/core/store/selectors';
import { threadProgressQuery } from '#/core/training/loadCourseProgress';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import { captureException } from '#/platform/crashReports';
import { UprightView } from '#/shared/UprightView';
import { PARENTS_ACTIVITY } from '#contract/activeTime';
import { dayOf, getNow } from './dates';
import { CertificatesScreen } from './programme/CertificatesScreen';
import { ProgramDetailsScreen } from './programme/ProgramDetailsScreen';
import { ProgramLogicDetailsScreen } from './programme/ProgramLogicDetailsScreen';
import { ProgramScreen } from './programme/ProgramScreen';
import { RatingScreen } from './programme/RatingScreen';
import { totalTimeQuery } from './programme/useProgramme';
import { LogInScreen } from './settings/access/LogInScreen';
import { TransferAccessVerticalScreen } from './settings/access/TransferAccessVerticalScreen';
import { ContentFilterVerticalScreen } from './settings/content/ContentFilterVerticalScreen';
import { ChangeLanguageVerticalScreen } from './settings/language/ChangeLanguageVerticalScreen';
import { SettingsScreen } from './settings/SettingsScreen';
import { TimeLimitVerticalScreen } from './settings/TimeLimitVerticalScreen';
import { CourseFullInfoScreen } from './statistics/CourseFullInfoScreen';
import { CourseTasksScreen } from './statistics/CourseTasksScreen';
import { fetchCalendarMonthStats } from './statistics/calendarThunks';
import { StatisticsScreen } from './statistics/StatisticsScreen';
import type { ParentZoneRoutes } from './zoneRoutes';

const Stack = createStackNavigator<ParentZoneRoutes>();

const OPTIONS: ScreenOptions = {
  ...STACK_OPTIONS,
  orientationLock: 'portrait',
  idleType: PARENTS_ACTIVITY,
  animation: 'scale_from_center',
  cardStyle: { flex: 1, backgroundColor: 'white' },
};

/** Tabs fade into each other, so that the bar at the bottom seems to stand still. */
const TAB_OPTIONS: ScreenOptions = { animation: 'fade' };

const SURVEY_STORAGE_KEY = 'isParentSurveyModalShowed';
const SURVEY_DELAY = 300;

/** The parents' part of the app, behind the parental gate. All its screens are upright. */
export function ParentZoneNavigator({ route: { params } }: { route: { params?: RouteParams['Parent'] } }) {
  useFreshNumbers();
  useFirstVisitSurvey();
  useThreads();

  return (
    <UprightView hasLists>
      <Stack.Navigator screenOptions={OPTIONS}>
        <Stack.Group screenOptions={TAB_OPTIONS}>
          <Stack.Screen name="Statistics" component={StatisticsScreen} initialParams={{ trigger: params?.trigger }} />
          <Stack.Screen name="Program" component={ProgramScreen} />
          <Stack.Screen name="Certificates" component={CertificatesScreen} />
          <Stack.Screen name="Rating" component={RatingScreen} />
          <Stack.Screen name="AccountSettings" component={SettingsScreen} />
        </Stack.Group>
        <Stack.Screen name="CourseFullInfo" component={CourseFullInfoScreen} />
        <Stack.Screen name="CourseTasks" component={CourseTasksScreen} />
        <Stack.Screen name="ProgramDetails" component={ProgramDetailsScreen} />
        <Stack.Screen name="ProgramLogicDetails" component={ProgramLogicDetailsScreen} />
        <Stack.Screen name="TransferAccess" component={TransferAccessVerticalScreen} />
        <Stack.Screen name="LogIn" component={LogInScreen} />
        <Stack.Screen name="ChangeLanguageVerticalScreen" component={ChangeLanguageVerticalScreen} />
        <Stack.Screen name="ContentFilterVerticalScreen" component={ContentFilterVerticalScreen} />
        <Stack.Screen name="TimeLimitVerticalScreen" component={TimeLimitVerticalScreen} />
      </Stack.Navigator>
    </UprightView>
  );
}

const REPORT_PATIENCE = 1000;
let lastVisit = '';

/**
 * Loads all numbers anew each time a parent comes from the child's part of the app, as the child may have played since,
 * here or on another device. The selected day stays selected until midnight. On a later day the first visit selects
 * today.
 */
function useFreshNumbers(): void {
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

/** Asks what the parent came for, once for each child and only in the child's first session on this device. */
function useFirstVisitSurvey(): void {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isLeft = false;
    const ask = async () => {
      if (CabinetService.sessionsCount !== 1 || (await Storage.getItem(SURVEY_STORAGE_KEY)) || isLeft) return;
      await Storage.setItem(SURVEY_STORAGE_KEY, '1');
      if (isLeft) return;
      timer = setTimeout(() => ModalService.tryToActivateModal('VerticalParentZoneSurveyModal'), SURVEY_DELAY);
    };
    ask().catch(captureException);
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, []);
}

function useThreads(): void {
  useEffect(() => {
    const { threads, sideCoursesThreads } = appStore.getState().course;
    if (!threads.length || !sideCoursesThreads.length) appStore.dispatch(loadThreads()).catch(captureException);
  }, []);
}
