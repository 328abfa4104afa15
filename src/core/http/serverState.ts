import { showAlert } from '#/platform/alert';
import { i18n } from '../language/i18n';
import { NetInfoWatcher } from './NetInfoWatcher';

let isOutageTold = false;

/** One alert an outage, however many requests meet it. */
export function noteServerDown(): void {
  NetInfoWatcher.setIsServerReachable(false);
  if (isOutageTold) return;
  isOutageTold = true;
  showAlert(i18n.t('shared:serverError'), undefined, [{ text: i18n.t('shared:gotIt') }]);
}

export function noteServerUp(): void {
  if (NetInfoWatcher.getIsServerReachable()) return;
  NetInfoWatcher.setIsServerReachable(true);
  isOutageTold = false;
}
