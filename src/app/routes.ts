import type { ComponentType } from 'react';
import type { RouteName, RouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import type { Orientation } from '#/platform/orientation';
import { PARENTS_ACTIVITY } from '#contract/activeTime';
import { lazyScreen } from './lazyScreen';

export interface AppRoute<Name extends RouteName> {
  // biome-ignore lint/suspicious/noExplicitAny: each screen names the props it reads
  component: ComponentType<any>;
  /** Absent: the stack's own. */
  orientationLock?: Orientation;
  /** The activity that the time on the screen is booked to. */
  idleType?: string | ((params: NonNullable<RouteParams[Name]>) => string | undefined);
  initialParams?: RouteParams[Name];
  /** When the key changes, the route is mounted anew and forgets which screens were open in it. */
  key?: string;
  /** The card appears in place instead of sliding in. */
  fades?: boolean;
}

export type AppRoutes = { [Name in RouteName]?: AppRoute<Name> };

const traceIdleType = ({ type, locale }: { type: string; locale?: string }) =>
  locale ? `game:trace:${type}:${locale}` : `game:trace:${type}`;

function trainingIdleType({ tenant, threadId, exerciseBlockNumber, fromPersonal }: RouteParams['Training']): string {
  if (fromPersonal) return PARENTS_ACTIVITY;
  if (tenant) return `course:${threadId}`;
  if (!exerciseBlockNumber) return `course:logic:threads:${threadId}`;
  const { tl } = appStore.getState().course;
  return tl ? `course:logic:exercises:${tl}` : 'course:logic:exercises';
}

export const TrainingScreen = lazyScreen(() => import('./training').then(m => m.TrainingScreen));

export const DashboardScreen = lazyScreen(() =>
  import('#/modules/cabinet-dashboard/DashboardScreen').then(m => m.DashboardScreen),
);

/** The child's screens. */
export const MAIN_ROUTES: AppRoutes = {
  Dashboard: {
    component: DashboardScreen,
    initialParams: { activeTopicId: 0 },
    idleType: ({ activeTopicId }) => (activeTopicId ? `theme:${activeTopicId}` : undefined),
  },
  Printables: {
    component: lazyScreen(() => import('#/modules/cabinet-printables/PrintablesScreen').then(m => m.PrintablesScreen)),
  },
  Categories: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-categories/CategoriesStackScreen').then(m => m.CategoriesStackScreen),
    ),
  },
  Parent: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-parent/ParentZoneNavigator').then(m => m.ParentZoneNavigator),
    ),
    orientationLock: 'portrait',
    idleType: PARENTS_ACTIVITY,
  },
  TracesListScreen: {
    component: lazyScreen(() => import('#/modules/cabinet-traces/game').then(m => m.TracesListScreen)),
    idleType: traceIdleType,
  },
  GladesScreen: {
    component: lazyScreen(() => import('#/modules/glade/game').then(m => m.GladesScreen)),
    idleType: 'game:glade',
  },
  GladeScreen: {
    component: lazyScreen(() => import('#/modules/glade/game').then(m => m.GladeScreen)),
    idleType: 'game:glade',
    fades: true,
  },
  ElementaryMathListScreen: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-elementary-math/ElementaryMathListScreen').then(m => m.ElementaryMathListScreen),
    ),
  },
  CountInOrder: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-elementary-math/CountInOrderScreen').then(m => m.CountInOrderScreen),
    ),
    idleType: 'game:countInOrder',
  },
  CountAndSelect: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-elementary-math/CountAndSelectScreen').then(m => m.CountAndSelectScreen),
    ),
    idleType: 'game:countAndSelect',
  },
  FindTheNumber: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-elementary-math/FindTheNumberScreen').then(m => m.FindTheNumberScreen),
    ),
  },
  Memory: {
    component: lazyScreen(() => import('#/modules/memory/MemoryScreen').then(m => m.MemoryScreen)),
    idleType: 'game:memory',
  },
  Music: {
    component: lazyScreen(() => import('#/modules/music/MusicScreen').then(m => m.MusicScreen)),
    idleType: 'game:music',
  },
  Draw: {
    component: lazyScreen(() => import('#/modules/cabinet-art/DrawScreen').then(m => m.DrawScreen)),
    idleType: 'game:art',
  },
  Trace: {
    component: lazyScreen(() => import('#/modules/cabinet-traces/game').then(m => m.TraceScreen)),
    idleType: traceIdleType,
  },
  SpellWord: {
    component: lazyScreen(() => import('#/modules/cabinet-traces/game').then(m => m.SpellWordScreen)),
    idleType: 'game:trace:spellWords',
  },
  DressUp: {
    component: lazyScreen(() => import('#/modules/dress-up/DressUpStackScreen').then(m => m.DressUpStackScreen)),
  },
  Tamagotchi: { component: lazyScreen(() => import('#/modules/tamagotchi').then(m => m.TamagotchiStackScreen)) },
  Collections: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-collections/CollectionsNavigator').then(m => m.CollectionsNavigator),
    ),
  },
  EventResult: {
    component: lazyScreen(() => import('#/modules/cabinet-training/results').then(m => m.EventResultScreen)),
  },
  Training: {
    component: TrainingScreen,
    idleType: trainingIdleType,
  },
  QuizResult: { component: lazyScreen(() => import('#/modules/cabinet-training/results').then(m => m.QuizResult)) },
  BlockResult: {
    component: lazyScreen(() => import('#/modules/cabinet-training/results').then(m => m.BlockResult)),
  },
  Profile: {
    component: lazyScreen(() => import('#/modules/cabinet-settings/profile/ProfileScreen').then(m => m.ProfileScreen)),
  },
};

/** Screens that lie over the child's stack. */
export const OUTER_ROUTES: AppRoutes = {
  // It opens over whatever the child is doing, also over the screens below.
  TimeLimitBlockScreen: {
    component: lazyScreen(() => import('./time-limit/TimeLimitBlockScreen').then(m => m.TimeLimitBlockScreen)),
    idleType: PARENTS_ACTIVITY,
  },
  Settings: { component: lazyScreen(() => import('./SettingsScreen').then(m => m.SettingsScreen)) },
  InviteModal: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-parent/settings/invitation/InviteModal').then(m => m.InviteModal),
    ),
    idleType: PARENTS_ACTIVITY,
  },
  OneLineListScreen: {
    component: lazyScreen(() => import('#/modules/cabinet-one-line/game').then(m => m.OneLineListScreen)),
  },
  OneLineGame: {
    component: lazyScreen(() => import('#/modules/cabinet-one-line/game').then(m => m.OneLineGame)),
    idleType: 'game:oneLine',
  },
  VideoScreen: {
    component: lazyScreen(() => import('#/modules/video/VideoScreen').then(m => m.VideoScreen)),
    idleType: ({ videoId }) => `video:${videoId}`,
  },
  ChangeRegion: { component: lazyScreen(() => import('./update/ChangeRegion').then(m => m.ChangeRegion)) },
  RuRegistration: {
    component: lazyScreen(() =>
      import('#/modules/login/ru-registration/RuRegistrationScreen').then(m => m.RuRegistrationScreen),
    ),
    idleType: PARENTS_ACTIVITY,
  },
  WhoAreYou: { component: lazyScreen(() => import('#/modules/onboarding/WhoAreYou').then(m => m.WhoAreYou)) },
};

/** Screens for everybody, signed in or not. "Content" and "Update" depend on the moment: the root stack adds them. */
export const ROOT_ROUTES: AppRoutes = {
  SaveAccountScreen: {
    component: lazyScreen(() =>
      import('#/modules/cabinet-settings/account/SaveAccountScreen').then(m => m.SaveAccountScreen),
    ),
    orientationLock: 'landscape',
    idleType: PARENTS_ACTIVITY,
  },
  Login: { component: lazyScreen(() => import('#/modules/login/LoginStack').then(m => m.LoginStack)) },
  Developer: {
    component: lazyScreen(() => import('./developer/DeveloperStackScreen').then(m => m.DeveloperStackScreen)),
  },
};

export const OnboardingStackScreen = lazyScreen(() =>
  import('#/modules/onboarding/OnboardingStackScreen').then(m => m.OnboardingStackScreen),
);
