import { appStore } from '#/core/store/appStore';
import { NavigationService } from '../navigation/NavigationService';
import type { RouteParams } from '../navigation/routeParams';

/**
 * When the parent's daily limit is used up, opens the screen that says so and answers true. The caller then opens
 * nothing.
 */
export function stopAtDailyLimit(params?: RouteParams['TimeLimitBlockScreen']): boolean {
  const isUsedUp = appStore.getState().global.activityState === 'cooldown';
  if (isUsedUp) NavigationService.navigate('TimeLimitBlockScreen', params);
  return isUsedUp;
}
