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

/** What the parent's switches call the game or course behind a screen that links open. */
const ACTIVITIES: { [Name in keyof RouteParams]?: (params: NonNullable<RouteParams[Name]>) => string } = {
  Memory: () => 'game:memory',
  Music: () => 'game:music',
  GladesScreen: () => 'game:glade',
  Tamagotchi: () => 'game:tamagotchi',
  DressUp: () => 'game:dressUp',
  // The English letters stand for those of all languages.
  TracesListScreen: ({ type }) => (type.endsWith('Letters') ? `game:trace:${type}:en` : `game:trace:${type}`),
  Training: ({ tenant, threadId }) => `${tenant ? 'course' : 'thread'}:${threadId}`,
};

/** The game or course that a link leads into; other screens are open at any time. */
export function getLinkedActivity(state: LinkedState): string | undefined {
  const { name, params = {} } = findFocusedRoute(state) ?? {};
  return ACTIVITIES[name as keyof RouteParams]?.(params as never);
}

/**
 * A link opens what a press at home would: nothing after the daily limit, and nothing that the parent has switched off.
 * When the server doesn't say in time, the child stays at home and presses there.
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
