import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { InfoTabsNames } from '#/core/enums';

export const ParentZoneScreens = {
  STATISTICS: 'Statistics',
  COURSE_FULL_INFO: 'CourseFullInfo',
  COURSE_TASKS: 'CourseTasks',
  PROGRAM: 'Program',
  CERTIFICATES: 'Certificates',
  RATING: 'Rating',
  ACCOUNT_SETTINGS: 'AccountSettings',
  PROGRAM_DETAILS: 'ProgramDetails',
  PROGRAM_LOGIC_DETAILS: 'ProgramLogicDetails',
  TRANSFER_ACCESS: 'TransferAccess',
  LOG_IN: 'LogIn',
  CHANGE_LANGUAGE: 'ChangeLanguageVerticalScreen',
  CONTENT_FILTER: 'ContentFilterVerticalScreen',
  TIME_LIMIT_VERTICAL_SCREEN: 'TimeLimitVerticalScreen',
} as const;

/** `trigger` tells analytics what opened the tab. `routeName` is given only by a press on the tab bar. */
export type TabParams = { trigger?: string; routeName?: string } | undefined;

export type ParentZoneRoutes = {
  Statistics: TabParams;
  CourseFullInfo: { type: InfoTabsNames };
  CourseTasks: {
    threadId?: number;
    topicId?: number;
    screenTitle?: string;
    type: InfoTabsNames;
    /** Seconds that the selected day gave to this side course. */
    duration?: number;
    typeEvent?: string;
  };
  Program: TabParams;
  Certificates: TabParams;
  Rating: TabParams;
  AccountSettings: TabParams;
  ProgramDetails: { topicId: number };
  ProgramLogicDetails: undefined;
  TransferAccess: { trigger?: string } | undefined;
  LogIn: undefined;
  ChangeLanguageVerticalScreen: undefined;
  ContentFilterVerticalScreen: undefined;
  TimeLimitVerticalScreen: undefined;
};

export const useZoneNavigation = () => useNavigation<NavigationProp<ParentZoneRoutes>>();
