import { appStore } from '#/core/store/appStore';
import { NavigationService } from '../navigation/NavigationService';
import type { RouteParams } from '../navigation/routeParams';

/**
 * The parent's daily limit comes before everything: once it is used up, the child is told so in place of what was
 * pressed, and the answer is true.
 */
export function stopAtDailyLimit(params?: RouteParams['TimeLimitBlockScreen']): boolean {
  const isUsedUp = appStore.getState().global.activityState === 'cooldown';
  if (isUsedUp) NavigationService.navigate('TimeLimitBlockScreen', params);
  return isUsedUp;
}
