import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { ModalService } from '#/core/modals/ModalService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { type ScreenOptions, STACK_OPTIONS } from '#/core/navigation/screenOptions';
import { CabinetService } from '#/core/storage/CabinetService';
import { Storage } from '#/core/storage/Storage';
import { appStore } from '#/core/store/appStore';
import { loadThreads } from '#/core/store/courseThunks';
import { captureException } from '#/platform/crashReports';
import { UprightView } from '#/shared/UprightView';
import { PARENTS_ACTIVITY } from '#contract/activeTime';
import { CertificatesScreen } from './programme/CertificatesScreen';
import { ProgramDetailsScreen } from './programme/ProgramDetailsScreen';
import { ProgramLogicDetailsScreen } from './programme/ProgramLogicDetailsScreen';
import { ProgramScreen } from './programme/ProgramScreen';
import { RatingScreen } from './programme/RatingScreen';
import { LogInScreen } from './settings/access/LogInScreen';
import { TransferAccessVerticalScreen } from './settings/access/TransferAccessVerticalScreen';
import { ContentFilterVerticalScreen } from './settings/content/ContentFilterVerticalScreen';
import { ChangeLanguageVerticalScreen } from './settings/language/ChangeLanguageVerticalScreen';
import { SettingsScreen } from './settings/SettingsScreen';
import { TimeLimitVerticalScreen } from './settings/TimeLimitVerticalScreen';
import { CourseFullInfoScreen } from './statistics/CourseFullInfoScreen';
import { CourseTasksScreen } from './statistics/CourseTasksScreen';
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
