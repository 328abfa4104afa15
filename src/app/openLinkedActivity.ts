import { findFocusedRoute } from '@react-navigation/native';
import { bansQuery } from '#/core/account/bansQuery';
import { ActivityService } from '#/core/analytics/ActivityService';
import { queryClient } from '#/core/http/queryClient';
import { stopAtDailyLimit } from '#/core/launchers/stopAtDailyLimit';
import type { RouteParams } from '#/core/navigation/routeParams';
import { appStore } from '#/core/store/appStore';
import { waitAtMost } from '#/core/utilities/waitAtMost';
import type { LinkedState } from './linking';

const PATIENCE_MS = 3000;

/** The id under which a parent can switch off the game or course of a linked screen. */
const ACTIVITIES: { [Name in keyof RouteParams]?: (params: NonNullable<RouteParams[Name]>) => string } = {
  Memory: () => 'game:memory',
  Music: () => 'game:music',
  GladesScreen: () => 'game:glade',
  Tamagotchi: () => 'game:tamagotchi',
  DressUp: () => 'game:dressUp',
  // The switch for the English letters holds for those of all languages.
  TracesListScreen: ({ type }) => (type.endsWith('Letters') ? `game:trace:${type}:en` : `game:trace:${type}`),
  Training: ({ tenant, threadId }) => `${tenant ? 'course' : 'thread'}:${threadId}`,
};

/** The id of the game or course that a link leads to. Undefined for other screens, which may always open. */
export function getLinkedActivity(state: LinkedState): string | undefined {
  const { name, params = {} } = findFocusedRoute(state) ?? {};
  return ACTIVITIES[name as keyof RouteParams]?.(params as never);
}

/**
 * Opens a linked game or course only if a press on its card would: not once the daily limit is used up, and not when
 * the parent has switched it off. If the server doesn't answer in time, nothing opens, and the child can press the
 * card.
 */
export async function openLinkedActivity(id: string, open: () => void): Promise<void> {
  // A family that is still at the welcome has no games yet.
  if (!appStore.getState().auth.user) return;
  let isAllowed = false;
  const ask = async () => {
    // Just after a start the limit's state may still be on its way.
    const isLimitKnown = appStore.getState().global.activityState !== '';
    const [bans] = await Promise.all([
      queryClient.fetchQuery(bansQuery),
      !isLimitKnown && ActivityService.sendActivity(),
    ]);
    isAllowed = Object.values(bans).every(ids => !ids.has(id));
  };
  await waitAtMost(PATIENCE_MS, ask());
  if (isAllowed && !stopAtDailyLimit()) open();
}
