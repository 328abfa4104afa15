import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import type { RouteParams } from '#/core/navigation/routeParams';
import { TRAINING_PARAM_READERS } from '#/core/navigation/trainingParams';

/** Which path opens which screen. Below a linked screen lies the first one of its stack, so going back leads there. */
export const LINKING_CONFIG: NonNullable<LinkingOptions<RouteParams>['config']> = {
  initialRouteName: 'Content',
  screens: {
    Content: {
      initialRouteName: 'Main',
      screens: {
        Main: {
          initialRouteName: 'Dashboard',
          screens: {
            TracesListScreen: 'traces/:type(capitalLetters|smallLetters|spellWords|digits|shapes)',
            GladesScreen: 'glades',
            Memory: 'memory',
            Music: 'music/:mode/:instrument/',
            Tamagotchi: 'tamagotchi',
            DressUp: 'dress-up',
            Collections: 'collections',
            Training: { path: 'training', parse: TRAINING_PARAM_READERS },
            Dashboard: { path: 'topic/:activeTopicId', parse: { activeTopicId: Number } },
            Parent: {
              path: 'parent',
              screens: {
                Statistics: 'statistics',
                Program: 'program',
                Certificates: 'certificates',
                Rating: 'rating',
                AccountSettings: 'settings',
              },
            },
          },
        },
        InviteModal: 'invite',
        TimeLimitBlockScreen: 'time-limit-block-screen',
      },
    },
    Login: { screens: { Webview: 'social/:social' } },
    Developer: { screens: { Experiments: 'experiments-settings-screen', Kit: 'kit' } },
    Update: 'update-app-screen',
  },
} as never;

export type LinkedState = NonNullable<ReturnType<typeof getStateFromPath>>;

export function getLinkedState(path: string): LinkedState | undefined {
  return getStateFromPath(path, LINKING_CONFIG);
}

const ROUTES_OF_PARENTS = ['Parent', 'Developer', 'Login'];

/** Whether the linked screen, or one that contains it, is for parents only. */
export function isForParents({ routes }: Pick<LinkedState, 'routes'>): boolean {
  return routes.some(({ name, state }) => ROUTES_OF_PARENTS.includes(name) || (state ? isForParents(state) : false));
}
