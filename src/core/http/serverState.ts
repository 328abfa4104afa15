import { showAlert } from '#/platform/alert';
import { i18n } from '../language/i18n';
import { NetInfoWatcher } from './NetInfoWatcher';

let isOutageTold = false;
let isAlertOpen = false;

/**
 * Called for each answer with the status 503. Shows one alert for an outage, however many requests fail. If only one
 * service is down, every answer of another one ends the outage (`noteServerUp`). So no second alert waits behind an
 * open one.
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
