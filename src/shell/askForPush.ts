import { Analytics } from '#/core/analytics/Analytics';
import type { OtherTriggers } from '#/core/enums';
import { OneSignal } from './OneSignal';

/** Shows the system's question whether the app may notify, reports the answer and then calls `onAnswer`. */
export function askForPush(trigger: OtherTriggers, onAnswer?: () => void) {
  return OneSignal.registerUserForPushNotifications(isAllowed => {
    Analytics.reportEvent('notification_alert_showed', { trigger });
    Analytics.reportEvent('notification_alert_pressed', { trigger, answer: isAllowed ? 'enable' : 'disable' });
    onAnswer?.();
  });
}
