import { showAlert } from '#/platform/alert';
import { i18n } from '../language/i18n';
import { NetInfoWatcher } from './NetInfoWatcher';

let isOutageTold = false;
let isAlertOpen = false;

/**
 * One alert an outage, however many requests meet it. Where one service alone is down, each answer of another ends the
 * outage: no second alert waits behind one that nobody has read.
 */
export function noteServerDown(): void {
  NetInfoWatcher.setIsServerReachable(false);
  if (isOutageTold || isAlertOpen) return;
  isOutageTold = true;
  isAlertOpen = true;
  const close = () => {
    isAlertOpen = false;
  };
  showAlert(i18n.t('shared:serverError'), undefined, [{ text: i18n.t('shared:gotIt'), onPress: close }]);
}

export function noteServerUp(): void {
  if (NetInfoWatcher.getIsServerReachable()) return;
  NetInfoWatcher.setIsServerReachable(true);
  isOutageTold = false;
}
